/*
 * Tests what the player sees after a drop or a switch of tables. A listener on the engine bus
 * plays the server and answers each request at once: null for done, otherwise a failure. The
 * outcome is then read from the current table, the toast or the table's alert.
 */
import { currentToast } from '@/platform/toast/current';
import { connectionError } from '../../engine/connection/failures';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { GamesController } from '../../engine/GamesController';
import type { TableStateData } from '../../engine/records/tableState';
import { UserInfo } from '../../foundation/UserInfo';
import { getCurrentTableId, getTableStateData } from '../../store/selectors/tables';
import { openTable, startStore } from '../../testing/store';
import { autoDrop, drop, dropAndMove, switchTable } from './dropMoves';

const me = 5;

/**
 * The turn is the player's own when `currentPlayer` is 5, as `me`; 9 stands for somebody else.
 */
const playAt = (tableId: number, currentPlayer: number) =>
  openTable({
    common: { tableId, isPracticeGame: true },
    currentState: 'running',
    running: { currentPlayer },
  });

it.each([
  ['the new table, though an earlier one waits for a move', false, 3],
  ['the table to which they have gone meanwhile and where they have to move', true, 1],
])(
  'whoever is dropped in their absence and plays on elsewhere sees %s',
  async (_what, goes, shown) => {
    startStore();
    UserInfo.getInstance().setUserId(me);
    jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue({ data: {} });
    // `autoDrop` doesn't wait for the join that it starts, so this promise tells the test when the
    // fake room has called back.
    const seated = new Promise<void>((resolve) =>
      jest.spyOn(GamesController, 'getinitializedRoom').mockReturnValue({
        joinTable({ joinTableCallback }: { joinTableCallback(...outcome: unknown[]): void }) {
          // The player leaves for table 1 after the join has begun but before it succeeds. They
          // must then stay at 1; otherwise the new table 3 is shown.
          if (goes) GamesController.setCurrentTableId(1);
          openTable({ common: { tableId: 3 } });
          joinTableCallback(true, {});
          resolve();
        },
      } as never),
    );
    playAt(1, me);
    GamesController.setCurrentTableId(1);
    // This one came on screen with its seat.
    playAt(2, 9);
    const stop = engineBus.on(EM_EVENTS.processUIRequest, ({ callback }) => callback?.(null));
    // Table 2 is dropped without staying, which is what leads on to the join.
    autoDrop(getTableStateData(2) as TableStateData, false, jest.fn());
    await seated;
    stop();
    expect(getCurrentTableId()).toBe(shown);
  },
);

it.each([
  ['a lost answer', connectionError('ANSWER_LOST'), undefined],
  ['a refusal', { message: 'No' }, expect.objectContaining({ text: expect.any(String) })],
])(
  'after %s, a switch of tables has failed only if the server says so',
  (_what, failure, toast) => {
    // After a lost answer the switch sets a timer to refresh the joined games; the fake clock
    // keeps it from firing.
    jest.useFakeTimers();
    startStore();
    playAt(2, 9);
    const stop = engineBus.on(EM_EVENTS.processUIRequest, ({ callback }) => callback?.(failure));
    // The answer comes while the request is being emitted, so the listener can be removed right
    // after the move.
    switchTable(2, jest.fn());
    stop();
    expect(currentToast()).toEqual(toast);
    jest.useRealTimers();
  },
);

// The first two moves take a table's id, `autoDrop` its record, so each row gets the record and
// uses what it needs.
it.each<[string, (table: TableStateData) => void]>([
  ['DROP', () => drop(1, jest.fn())],
  ['DROP AND MOVE', () => dropAndMove(1, jest.fn())],
  ['DROP before their turn', (table) => autoDrop(table, true, jest.fn())],
])('whoever is refused a %s is told why', (_what, move) => {
  const store = startStore();
  const message = 'Please wait for your turn.';
  const stop = engineBus.on(EM_EVENTS.processUIRequest, ({ callback }) => callback?.({ message }));
  move(playAt(1, me));
  stop();
  expect(store.getState().uiGamePlayReducer.tables[1]?.alertMessage.message).toBe(message);
});
