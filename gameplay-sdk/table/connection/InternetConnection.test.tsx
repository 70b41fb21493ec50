/*
 * Plays a line that fails and returns, and an app that pauses and wakes, against a mocked games
 * controller. The tests look at what the player reads, whether the table is read again, and
 * whether leaving it is offered. Line changes go through the store, app changes through the
 * captured listener.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { type AppActivity, onAppStateChange } from '@/platform/appState';
import { GamesController } from '../../engine/GamesController';
import { initialRoomState } from '../../engine/records/roomState';
import { updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore } from '../../testing/store';
import { EM_UI_EVENTS, uiBus } from '../events';
import { InternetConnection } from './InternetConnection';

jest.mock('@/platform/appState');
jest.mock('../../engine/GamesController', () => ({
  GamesController: {
    getJoinedGames: jest.fn(),
    getinitializedRoom: jest.fn(),
    getRoomController: jest.fn(),
  },
}));
jest.mock('../../lobby/lobbyFeed', () => ({ NodeWsSdkController: { init: jest.fn() } }));

const tableId = 12;
const url = 'ws://table';
const games = jest.mocked(GamesController);
const updateTable = jest.fn();
const handleConnectionError = jest.fn();
const reconnected = jest.fn();

let store: ReturnType<typeof startStore>;
let moveApp: (to: AppActivity) => void;

/**
 * Starts from a fresh room state each time, so no earlier error lingers. The async act also lets
 * promises that are already due settle before the test looks.
 */
const line = (isConnected: boolean, hasConnectionError = false) =>
  act(async () =>
    updateGamePlay('updateRoom', {
      ...initialRoomState(url),
      networkState: { [url]: isConnected },
      connectionError: { hasConnectionError, message: '' },
    }),
  );
const leaveDialog = () => store.getState().uiGamePlayReducer.tables[tableId]?.leaveTableDialog;

beforeEach(async () => {
  // Resets implementations as well as counts, so each answer must be given again below.
  jest.resetAllMocks();
  store = startStore();
  openTable({ common: { tableId } });
  const joined = { [tableId]: { sdkParams: { url } } };
  store.dispatch({ type: 'GET_JOINED_GAMES_SUCCEEDED', payload: { games: joined } });
  // The server's list agrees with the store here, so the table is still the player's unless a test
  // says otherwise.
  games.getJoinedGames.mockResolvedValue({ data: { games: joined } } as never);
  games.getinitializedRoom.mockReturnValue({ updateTable } as never);
  games.getRoomController.mockReturnValue({ handleConnectionError } as never);
  // Catches the listener, so that a test can move the app between background and active by calling
  // moveApp.
  jest.mocked(onAppStateChange).mockImplementation((listener) => {
    moveApp = listener;
    return () => {};
  });
  uiBus.on(EM_UI_EVENTS.networkReconnection, reconnected);
  // The line is up before the first render, so that a later drop is a change and not the starting
  // point.
  await line(true);
  render(
    <Provider store={store}>
      <InternetConnection />
    </Provider>,
  );
});
// The bus outlives a test, so the listener is taken off before the next test adds it again.
afterEach(() => uiBus.removeListener(EM_UI_EVENTS.networkReconnection, reconnected));

it.each([
  ['nothing while all is well', true, false, null],
  ['that the line is weak', true, true, 'Weak network! We are trying to reconnect'],
  ['that it is down', false, false, 'Reconnecting...'],
  ['only that it is down when it was weak before', false, true, 'Reconnecting...'],
])('says %s', async (_what, isConnected, isWeak, text) => {
  await line(isConnected, isWeak);
  // Matches any text at all, and throws if two elements match, so it also proves that no second
  // message shows.
  const words = screen.queryByText(/./);
  if (text) expect(words).toHaveTextContent(text);
  else expect(words).toBeNull();
});

it('reads the table again once the line is back, and only then', async () => {
  await line(false);
  expect(updateTable).not.toHaveBeenCalled();
  await line(true);
  expect(updateTable).toHaveBeenCalledTimes(1);
  // Comparing the whole list of calls checks the number of events together with their content.
  expect(reconnected.mock.calls).toEqual([[{ status: true }]]);
  expect(leaveDialog()?.showLeaveTableDialog).toBe(false);
});

it('reads a table again of which the list tells nothing but its number', async () => {
  // The key remains though its value is null: being listed is enough to keep the seat, unlike the
  // empty list further down.
  games.getJoinedGames.mockResolvedValue({ data: { games: { [tableId]: null } } } as never);
  await act(async () => moveApp('active'));
  expect(updateTable).toHaveBeenCalledTimes(1);
  expect(leaveDialog()?.showLeaveTableDialog).toBe(false);
});

it('counts the line as weak after a pause of the app, and reads the table again', async () => {
  moveApp('background');
  expect(handleConnectionError.mock.calls).toEqual([
    [expect.objectContaining({ name: 'NOT_CONNECTED' })],
  ]);
  // Returning asks for the joined games first, a promise, so the act must be awaited before the
  // reading can be counted.
  await act(async () => moveApp('active'));
  expect(updateTable).toHaveBeenCalledTimes(1);
});

it.each<[string, () => void]>([
  [
    'the player no longer sits there',
    () => games.getJoinedGames.mockResolvedValue({ data: { games: {} } }),
  ],
  [
    'the server does not know it any more',
    () => updateTable.mockImplementation((_table, answer) => answer({ message: '', tableId: -1 })),
  ],
])('offers to leave a table when %s', async (_why, lose) => {
  // Replaces the good answers from beforeEach before the app wakes, since waking is what sets off
  // the check.
  lose();
  await act(async () => moveApp('active'));
  expect(leaveDialog()).toMatchObject({
    showLeaveTableDialog: true,
    leaveTableMessage: 'Please join another table',
  });
});
