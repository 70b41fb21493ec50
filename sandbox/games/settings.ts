/*
 * Stores each player's choices by user id and derives from them how many missed turns a table
 * tolerates. Players without an entry share one default object, so `change` builds a new object
 * instead of writing into the old one.
 */
import type { GameSettings } from '../../gameplay-sdk/engine/connection/messages';
import type { Variant } from '../world/variants';
import { keep } from '../world/world';

const atFirst: GameSettings = {
  autoPlayPoints: false,
  autoPlayPool: false,
  autoPlayDeal: false,
  pointsMissMoveCount: '3',
  poolMissMoveCount: '3',
  dealMissMoveCount: '3',
  gameConfig: true,
  chatConfig: false,
};

/** What players have chosen for their tables. */
export const settingsIn = keep(() => {
  const settings = new Map<number, GameSettings>();
  return {
    of: (userId: number): GameSettings => settings.get(userId) ?? atFirst,
    change(userId: number, changes: Partial<GameSettings>): GameSettings {
      // Relies on `this`, so it must be called as `settings.change(...)`, not as a detached
      // function.
      const changed = { ...this.of(userId), ...changes };
      settings.set(userId, changed);
      return changed;
    },
  };
});

/** After so many missed turns a player is dropped; 0 for never. */
export function missedLimit(settings: GameSettings, { game }: Variant): number {
  // The last branch covers every Pool game. With auto play off, a count of '3' gives 3.
  const [keepsPlaying, count] =
    game === 'points'
      ? [settings.autoPlayPoints, settings.pointsMissMoveCount]
      : game === 'deals'
        ? [settings.autoPlayDeal, settings.dealMissMoveCount]
        : [settings.autoPlayPool, settings.poolMissMoveCount];
  return keepsPlaying ? 0 : Number(count);
}
