/*
 * Drives the dialog through a real store and a real event bus, with fake timers and stubbed server
 * calls. A test puts the player at table 9, fills the list of joined games, then pushes a new
 * table state and lets the timers run past the delay before the news. What counts is the text on
 * screen, the requests on the bus and the id of the current table afterwards. Answers from the
 * server are played by calling the callback that came with the request.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { sdkUserApi } from '../../../api/sdkUserApi';
import { EM_EVENTS, engineBus } from '../../../engine/eventBus';
import { GamesController } from '../../../engine/GamesController';
import { GET_JOINED_GAMES } from '../../../foundation/constants/actionTypes';
import { setSDKCallbacks } from '../../../foundation/hostCallbacks';
import { UserInfo } from '../../../foundation/UserInfo';
import { getCurrentTableId } from '../../../store/selectors/tables';
import { setScoreWindowVisibility } from '../../../store/uiGamePlayActions';
import { updateCurrentTableId, updateGamePlay } from '../../../store/updateGamePlay';
import { openTable, startStore, tableWith } from '../../../testing/store';
import { LeaveTableDialog } from './LeaveTableDialog';

const navigate = jest.fn();
const request = jest.fn();
const readBalance = jest.spyOn(sdkUserApi, 'getStoreUserSummary').mockResolvedValue({} as never);
const playerList = [{ id: 1, state: 'playing' as const }];

let store: ReturnType<typeof startStore>;

/**
 * Replaces the list of joined games in the store, as a successful fetch would. The ids become
 * object keys, so joined(9, 12) gives the games { 9: {}, 12: {} }.
 */
function joined(...tableIds: number[]) {
  const games = Object.fromEntries(tableIds.map((id) => [id, {}]));
  const action = { type: `${GET_JOINED_GAMES}_SUCCEEDED`, payload: { games }, extraParams: {} };
  act(() => void store.dispatch(action));
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears recorded calls but keeps implementations, so the balance stub made once at the top goes
  // on working.
  jest.clearAllMocks();
  // Resolves without touching the store: the list stays what joined() put there unless a test
  // dispatches a new one.
  jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue({ data: {} });
  store = startStore();
  setSDKCallbacks({ navigate });
  // The same id as in playerList. Without a seat there, the table would count as over for the
  // player from the start.
  UserInfo.getInstance().setUserId(1);
  engineBus.on(EM_EVENTS.processUIRequest, request);
  // Table 9 is opened last, which makes it the current one.
  for (const tableId of [12, 30, 9]) openTable({ common: { tableId, playerList } });
  render(
    <Provider store={store}>
      <LeaveTableDialog />
    </Provider>,
  );
});

afterEach(() => {
  // The bus outlives a single test, so the shared listener has to come off before the next one
  // adds it again.
  engineBus.removeListener(EM_EVENTS.processUIRequest, request);
  jest.useRealTimers();
});

async function closeTable(common = {}) {
  const table = tableWith({ common: { tableId: 9, isTableClosed: true, playerList, ...common } });
  act(() => updateGamePlay('tableClosed', table));
  // The async variant also lets promises settle between timers, which the awaited refresh of the
  // list needs before the dialog can be set.
  await act(() => jest.advanceTimersByTimeAsync(500));
}

it('takes the player from a closed table to their next one, in the order of the ids as texts', async () => {
  joined(9, 12, 30);
  expect(screen.queryByText('Leave Table')).toBeNull();
  await closeTable();
  expect(screen.getByText('Please join another table')).toBeTruthy();
  fireEvent.press(screen.getByText('Ok'));
  // Nobody has answered this request yet, and still the current table is 12 below: moving on does
  // not wait for the server.
  expect(request.mock.calls).toEqual([
    [expect.objectContaining({ requestType: 'requestLeaveTable', tableId: 9 })],
  ]);
  expect(getCurrentTableId()).toBe(12);
  // Drops earlier reads, so that the one counted next can come only from the callback.
  readBalance.mockClear();
  request.mock.lastCall?.[0].callback(null);
  expect(readBalance).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
});

it('shows whoever was moved on their next table, though the news of it got lost', async () => {
  joined(9, 12);
  // The refreshed list has lost 9 and gained 50, which is how the dialog learns that the player
  // was moved on. It then holds its message back and waits for table 50 to appear.
  jest.mocked(GamesController.getJoinedGames).mockImplementation(async () => {
    joined(12, 50);
    return { data: {} };
  });
  await closeTable();
  expect(screen.queryByText('Leave Table')).toBeNull();
  // Table 50 has not shown up in all this time, so the message comes after all.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByText('Leave Table')).toBeTruthy();
  // The late state of table 50 still takes the player there, and the dialog of table 9 goes with
  // the change of table.
  act(() => updateGamePlay('', tableWith({ common: { tableId: 50, playerList } })));
  expect(getCurrentTableId()).toBe(50);
  expect(screen.queryByText('Leave Table')).toBeNull();

  // That one ends as well, and nothing follows.
  jest.mocked(GamesController.getJoinedGames).mockResolvedValue({ data: {} });
  await closeTable({ tableId: 50 });
  expect(screen.getByText('Leave Table')).toBeTruthy();
});

it('lets a player read the results before it sends them away', async () => {
  joined(9);
  // An open score window only hides the dialog. Its flag is set in the store meanwhile, so closing
  // the window shows it at once, with no timer to run.
  act(() => setScoreWindowVisibility(9, true));
  await closeTable();
  expect(screen.queryByText('Leave Table')).toBeNull();
  act(() => setScoreWindowVisibility(9, false));
  expect(screen.getByText('Leave Table')).toBeTruthy();
});

it('takes a player without another table to the lobby', async () => {
  joined(9);
  // The marked last game selects the other heading and message, and with 9 as the sole joined
  // table there is nowhere to go but the lobby.
  await closeTable({ isLastGame: true });
  expect(screen.getByText("You've left the table")).toBeTruthy();
  fireEvent.press(screen.getByText('Ok'));
  expect(navigate.mock.calls).toEqual([['LOBBY', undefined]]);
});

it('lets whoever was dropped by the server play on at another table, but not in a Deals game', () => {
  joined(9, 12);
  const drop = (tableId: number, variantType: number) =>
    act(() => {
      updateCurrentTableId(tableId);
      const common = { tableId, variantType, playerList };
      updateGamePlay('drop', tableWith({ isDroppedByAutoDrop: true, common }));
    });
  // Two tables are joined both times, so the variant alone decides: 300 keeps the player at 9,
  // while 100 changes isDeals, runs the effect again and moves them to 12.
  drop(9, 300);
  expect(getCurrentTableId()).toBe(9);
  drop(9, 100);
  expect(getCurrentTableId()).toBe(12);
});
