/*
 * Checks which table is on screen after a way to another one has been answered, and how further
 * taps fare meanwhile. Each case hands `goToAnotherTable` a way of its own, which changes the
 * store and then gives the answer, at once or when the case wants it. The store is started anew
 * for each case, but the flags of `goToAnotherTable` live in its module and pass from one case to
 * the next.
 */
import { HASTY_TAPS_MS } from '@/foundation/hastyTaps';
import { showToast } from '@/platform/toast';
import { GamesController } from '../../engine/GamesController';
import { UserInfo } from '../../foundation/UserInfo';
import type { Answer } from '../../host/answers';
import { getCurrentTableId } from '../../store/selectors/tables';
import { openTable, startStore } from '../../testing/store';
import { goToAnotherTable } from './goToAnotherTable';

jest.mock('@/platform/toast');

const me = 5;
const end = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  startStore();
  UserInfo.getInstance().setUserId(me);
  jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue({ data: {} });
});

afterEach(() => {
  // Ends the pause that follows a success. Otherwise the next case would start within it and its
  // way would never be called.
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
});

const playAt = (tableId: number, currentPlayer: number) =>
  openTable({ common: { tableId }, currentState: 'running', running: { currentPlayer } });

it.each([
  ['brings the new table on screen', 9, 2],
  ['leaves the old one there while it waits for a move', me, 1],
])('%s', (_what, currentPlayer, shown) => {
  playAt(1, currentPlayer);
  goToAnotherTable(
    'Loader.Message.PreparingGame',
    (answer) => {
      openTable({ common: { tableId: 2 } });
      answer(true, null);
    },
    end,
  );
  expect(getCurrentTableId()).toBe(shown);
  expect(end).toHaveBeenCalledWith(true, null);
});

it('leaves a player at the table to which they have gone meanwhile, while it waits for a move', () => {
  playAt(3, me);
  GamesController.setCurrentTableId(3);
  playAt(1, me);
  goToAnotherTable(
    '',
    (answer) => {
      // The player goes to table 3 during the way, and the move at table 1 passes to player 2.
      // What counts is the table present when the answer comes, so 3 stays in front of the new
      // table 2.
      GamesController.setCurrentTableId(3);
      playAt(1, 2);
      openTable({ common: { tableId: 2 } });
      answer(true, null);
    },
    end,
  );
  expect(getCurrentTableId()).toBe(3);
});

// The third way is left without an answer, so a case added after this one would find a way still
// open.
it('goes one way at a time, and the next one after a refusal', () => {
  const answers: Answer[] = [];
  const go = () => goToAnotherTable('', (answer) => void answers.push(answer), end);
  go();
  go();
  expect(answers).toHaveLength(1);
  expect(jest.mocked(showToast).mock.lastCall?.[0]).toMatch(/still being joined/);
  answers[0]?.(false, { code: 400 });
  expect(end).toHaveBeenCalledWith(false, { code: 400 });
  go();
  expect(answers).toHaveLength(2);

  // However quick the answer, the second tap of a double tap buys no second seat.
  answers[1]?.(true, null);
  go();
  expect(answers).toHaveLength(2);
  jest.advanceTimersByTime(HASTY_TAPS_MS);
  go();
  expect(answers).toHaveLength(3);
});
