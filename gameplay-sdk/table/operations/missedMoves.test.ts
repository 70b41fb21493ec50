/*
 * Checks settleMissedMoves with and without a choice of missed moves, against settings where each
 * family starts at '1'.
 */
import type { GameSettings } from '../../engine/connection/messages';
import { settleMissedMoves } from './missedMoves';

const settings = (change: Partial<GameSettings>): GameSettings => ({
  autoPlayPoints: false,
  autoPlayPool: false,
  autoPlayDeal: false,
  pointsMissMoveCount: '1',
  poolMissMoveCount: '1',
  dealMissMoveCount: '1',
  gameConfig: true,
  chatConfig: true,
  ...change,
});

it('ends playing on without end where players choose how many missed moves drop them', () => {
  // The expected settings have autoPlayPoints off again, and only that family's count changes.
  expect(settleMissedMoves(settings({ autoPlayPoints: true }), true)).toEqual(
    settings({ pointsMissMoveCount: '3' }),
  );
  const chosen = settings({});
  // The very same object comes back when nothing needs settling.
  expect(settleMissedMoves(chosen, true)).toBe(chosen);
});

it('forgets that choice where there is none, except in games that are played on', () => {
  // Pool is played on and keeps its '1'; the others go to '3'.
  expect(settleMissedMoves(settings({ autoPlayPool: true }), false)).toEqual(
    settings({ autoPlayPool: true, pointsMissMoveCount: '3', dealMissMoveCount: '3' }),
  );
});
