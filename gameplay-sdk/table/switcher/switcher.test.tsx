/*
 * Renders the row of joined tables against a real store and checks what the player sees, hears and
 * reaches by touch. Tables 9 and 12 are open in the store, while 105 is only in the list of joined
 * games and so must be fetched. The stubbed room collects the callbacks of such requests, and a
 * test decides when and how each is answered. Rendering itself makes the first request, so the
 * first touch on table 105 is answered through index 1.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { announce } from '@/platform/announcer';
import { showToast } from '@/platform/toast';
import type { Failure } from '../../engine/connection/failures';
import { GamesController } from '../../engine/GamesController';
import { initialTableState, type TableStateData } from '../../engine/records/tableState';
import { ConfigController } from '../../foundation/config/ConfigController';
import { GET_JOINED_GAMES_VIA_WS } from '../../foundation/constants/actionTypes';
import { UserInfo } from '../../foundation/UserInfo';
import { setHidingInfoBeforeTossTableUiProperty } from '../../store/hidingInfoBeforeTossActions';
import { updateCurrentTableId, updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore } from '../../testing/store';
import { TurnCalls } from '../operations/TurnCalls';
import { JoinedGames } from './JoinedGames';
import { useCallingTables } from './useTablesOnTurn';

// Both modules are replaced so that the tests can check the spoken call and the failure message as
// plain function calls.
jest.mock('@/platform/announcer');
jest.mock('@/platform/toast');

let store: ReturnType<typeof startStore>;
/**
 * Callbacks in the order of the requests. Null reports success, anything else a failure.
 */
let answers: ((failure: Failure | null) => void)[];
const onScreen = () => store.getState().gamePlayReducer.currentTableId;
/**
 * Sends pressIn and not a full press, so switching has to happen as soon as the finger is down.
 */
const touch = (name: string | RegExp) => fireEvent(screen.getByRole('tab', { name }), 'pressIn');

/**
 * The defaults describe a table with an entry fee of 10. The fields of a test come last and win.
 */
const game = (shortName: string, fields: object = {}) => ({
  gameId: 1001,
  shortName,
  entryFee: 10,
  pointValue: 0,
  wsUrl: 'ws://games',
  tableType: '',
  ...fields,
});

beforeEach(() => {
  store = startStore();
  ConfigController.init({ additionalParams: { isCashApp: true } });
  UserInfo.getInstance().setUserId(1);
  const seat = { id: 1, displayName: 'Me', state: 'playing', amount: 80, position: 1 } as const;
  const common = { variantType: 100, maxPlayers: 2, playerList: [seat] };
  openTable({ currentState: 'toss', common: { ...common, tableId: 12 } });
  // It is player 1's turn here, with 20.9 seconds left. The odd 900 ms leave room for the test to
  // run before the shown second changes from 20 to 19.
  openTable({
    currentState: 'running',
    common: { ...common, tableId: 9 },
    running: {
      currentPlayer: 1,
      currentTimer: { timerType: 'PLAYER_MOVE' },
      currentTimerExpiry: Date.now() + 20_900,
    },
  });
  // While this flag is undefined, Status draws nothing, and the labels that the tests look for
  // would be missing.
  for (const tableId of [9, 12]) {
    setHidingInfoBeforeTossTableUiProperty(tableId, { isEnabledForThisTable: false, state: null });
  }
  // JavaScript walks through whole-number keys in ascending order whatever the order of writing,
  // so the list starts with 9. Sorted as strings, 105 would come first.
  const joinedGames = {
    105: game('Pool 101'),
    12: game('Deals', { tableType: 'PRIVATE' }),
    9: game('Points', { entryFee: 0, pointValue: 0.5, gameId: 2001 }),
  };
  store.dispatch({ type: `${GET_JOINED_GAMES_VIA_WS}_SUCCEEDED`, payload: { joinedGames } });
  answers = [];
  // Only records the callback. A request stays open until a test calls it, which lets answers
  // arrive late or fail.
  const updateTable = (_tableId: number, answer: (failure: Failure | null) => void) =>
    answers.push(answer);
  // Every address gets the same stub, so the order in answers is the order of requests across all
  // rooms.
  jest.spyOn(GamesController, 'getinitializedRoom').mockReturnValue({ updateTable } as never);
  render(
    <Provider store={store}>
      <JoinedGames />
    </Provider>,
  );
});

it('tells of each table in the order of their numbers', () => {
  const bubbles = screen.getAllByRole('tab').map((bubble) => bubble.props.accessibilityLabel);
  // The Points table has no entry fee, so its name falls back to the point value of 0.5, and its
  // game id makes it a practice table priced in chips. The other two show their fee of 10 in
  // rupees.
  expect(bubbles).toEqual(['Table Points 0.50 Chips', 'Table Deals ₹10', 'Table Pool 101 ₹10']);
  expect(screen.getByText('Your Turn')).toBeTruthy();
  expect(screen.getByText('20 Sec')).toBeTruthy();
  expect(screen.getByText('TOSS')).toBeTruthy();
  expect(screen.getByText('Deals- PT')).toBeTruthy();
});

it('names the table whose turn it calls out', () => {
  // Table 12 has to be on screen, so that the turn to call out is at a table the player isn't
  // looking at.
  act(() => void updateCurrentTableId(12));
  render(
    <Provider store={store}>
      <TurnCalls />
    </Provider>,
  );
  const call = expect.stringMatching(/^Points 0.50 Chips: Your Turn \d+ seconds/);
  expect(announce).toHaveBeenCalledWith(call);
});

it('tells of a question at another table, and how long it is asked, and leads to it', () => {
  const { rebuyResponse } = initialTableState('').common;
  // With auto rebuy off, the player has to answer in person, which makes the state rebuyIn.
  const asked = { ...rebuyResponse, isAutoRebuyEnabled: false };
  // The copied common part still holds the table id 12, so openTable below replaces that table and
  // adds no new one.
  const { common } = store.getState().gamePlayReducer.tables[12] as TableStateData;
  act(() => {
    openTable({
      currentState: 'timerRunning',
      common: { ...common, isPracticeGame: true, showRebuy: true, rebuyResponse: asked },
      timerRunning: { currentTimerExpiry: Date.now() + 8900 },
    });
    // Puts the question at a table that is off screen, so the first touch has to switch and only
    // the second can open the results.
    updateCurrentTableId(9);
  });
  expect(screen.getByText('Rebuy')).toBeTruthy();
  expect(screen.getByText('8 Sec')).toBeTruthy();
  // A table has no entry here until something sets its UI state, which counts as closed.
  const areResultsOpen = () =>
    store.getState().uiGamePlayReducer.tables[12]?.scoreWindowVisibility ?? false;
  touch(/Deals/);
  // After the first touch the table is on screen with its results still closed. showTable opens
  // them only when the touched table is already the current one.
  expect([onScreen(), areResultsOpen()]).toEqual([12, false]);
  touch(/Deals/);
  expect(areResultsOpen()).toBe(true);
  // It comes before the turn, which has more time.
  const { result } = renderHook(useCallingTables, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Table 12 has 8.9 seconds left and table 9 has 20.9, so the order follows the deadline and not
  // the table number.
  expect(result.current).toEqual([12, 9]);
});

it('leads to the results while the prize can be shared, also after an answer', () => {
  const share = { userId: 1, displayName: '', totalScore: 30, noOfDropsLeft: 1, amount: 50 };
  const splitData = [{ ...share, splitStatus: 1 as const }];
  const data = { splitRejected: false, splitRejectedMessage: '', splitData };
  act(() => {
    updateGamePlay('updateSplit', { tableId: 9, data });
    // askSplit alone is enough for showTable to open the results. It doesn't ask whether the table
    // still calls for an answer, so the player can come back to see what the others chose.
    openTable({ currentState: 'timerRunning', common: { tableId: 9, askSplit: 1 } });
  });
  // One touch is enough, because table 9 is already on screen.
  touch(/Points/);
  expect(store.getState().uiGamePlayReducer.tables[9]?.scoreWindowVisibility).toBe(true);
});

it('switches at once to a table that it knows', async () => {
  expect(onScreen()).toBe(9);
  // No callback is answered here: a table that the store knows must not wait for its server.
  touch('Table Deals ₹10');
  expect(onScreen()).toBe(12);
});

it('reads the list anew when the player has no seat at a table that it names, and asks again if it still does', async () => {
  // The fake clock has to be in place before the failure is answered, so that the wait it sets off
  // runs on that clock.
  jest.useFakeTimers();
  const read = jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue({ data: {} });
  act(() => answers[0]?.({ message: 'You do not sit at this table', tableId: 0 }));
  // Counted after the failure, so the one further request below can only come from the new
  // attempt.
  const asked = answers.length;
  // The async form also lets promises settle between timers, which the mocked reading of the list
  // needs.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(read).toHaveBeenCalledTimes(1);
  expect(answers).toHaveLength(asked + 1);
  jest.useRealTimers();
});

it('stays at the table touched last when one touched before arrives late', () => {
  touch('Table Pool 101 ₹10');
  touch('Table Deals ₹10');
  // This answers the request for table 105 after table 12 was touched. showTable compares the
  // answer with the table wanted last and drops it, although it reports success.
  act(() => answers[1]?.(null));
  expect(onScreen()).toBe(12);
});

it('fetches an unknown table first, and stays where it is when that fails', async () => {
  touch('Table Pool 101 ₹10');
  // False is a failure too, since showTable takes null alone for success. A check for truthy
  // values would switch to a table that never arrived.
  act(() => answers[1]?.(false));
  expect(showToast).toHaveBeenCalled();
  expect(onScreen()).toBe(9);
  touch('Table Pool 101 ₹10');
  // The second touch sends a request of its own, so a failure before doesn't block another try.
  act(() => answers[2]?.(null));
  expect(onScreen()).toBe(105);
});
