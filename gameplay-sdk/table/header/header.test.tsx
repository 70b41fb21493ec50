/*
 * Tests the header and its sheets against a real store, with the engine bus standing in for the
 * game server: requests are collected in `asked` and go unanswered unless a test updates the table
 * itself. `beforeEach` opens a running table where it is the other player's turn; a test may open
 * it again with other fields before it renders. The last two groups check the text functions
 * directly, without rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storage } from '@/platform/storage';
import { EM_EVENTS, engineBus, type RoomRequest } from '../../engine/eventBus';
import { ConfigController } from '../../foundation/config/ConfigController';
import { UserInfo } from '../../foundation/UserInfo';
import { setPlayerMeAndRestPlayers } from '../../store/uiGamePlayActions';
import { updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore, tableWith } from '../../testing/store';
import { separateMeAndRestPlayers } from '../players/seats';
import { shownBalance } from './AddCashButton';
import { gameTitle } from './gameTitle';
import { Header } from './Header';

const me = 1;
const tableId = 12;
/**
 * With `variantName` filled in, the header has no reason to ask for the game's details.
 */
const common = { tableId, variantType: 100, variantName: 'Points', maxPlayers: 2 };

let store: ReturnType<typeof startStore>;
let asked: RoomRequest[];
/**
 * The same function must be passed to `on` and `removeListener`, hence the constant. `void` drops
 * the length that `push` returns.
 */
const take = (request: RoomRequest) => void asked.push(request);
/**
 * `flatMap` filters and unwraps in one step, and the check on `requestType` lets TypeScript know
 * which `data` it is.
 */
const updates = () =>
  asked.flatMap((request) =>
    request.requestType === 'requestUpdateMySettings' ? [request.data] : [],
  );
/**
 * Sends `pressIn` and not a full press, because these controls act as soon as the finger goes
 * down.
 */
const touch = (role: 'button' | 'switch', name: string) =>
  act(() => fireEvent(screen.getByRole(role, { name }), 'pressIn'));

beforeEach(() => {
  // Comes before rendering, so that timers started by the components are under the test's control.
  jest.useFakeTimers();
  store = startStore();
  ConfigController.init({ additionalParams: { isCashApp: true } });
  UserInfo.getInstance().setUserId(me);
  openTable({ currentState: 'running', common, running: { currentPlayer: 2 } });
  asked = [];
  engineBus.on(EM_EVENTS.processRoomRequest, take);
});
afterEach(() => {
  // Without this the listener would stay on the shared bus and pile up from test to test.
  engineBus.removeListener(EM_EVENTS.processRoomRequest, take);
  jest.useRealTimers();
});

async function open() {
  render(
    <Provider store={store}>
      <Header />
    </Provider>,
  );
  // An empty async `act` lets promises that are already pending, such as reads from storage,
  // settle and their updates render.
  await act(async () => {});
}

async function openSettings() {
  await open();
  touch('button', 'Menu');
  touch('button', 'Settings');
}

// The last column is the number of rupee signs expected: one for real money, none for practice
// chips.
it.each([
  ['rupees', false, 1],
  ['chips, when it is for practice', true, 0],
])('says what a point is worth in %s', async (_what, isPracticeGame, signs) => {
  const worth = { ...common, isPracticeGame, pointDenom: 5 };
  openTable({ currentState: 'running', common: worth });
  await open();
  expect(screen.getByText(' 5')).toBeTruthy();
  expect(screen.queryAllByText('₹')).toHaveLength(signs);
});

it('takes up how the player has set the table before', async () => {
  // Storage holds strings, so 'false' has to come back as the boolean. The other key is removed to
  // show that a setting never stored counts as on.
  await storage.setItem('soundEnabled', 'false');
  await storage.removeItem('vibrateEnabledByUser');
  await open();
  const { gameplaySystemSettings } = store.getState().uiGamePlayReducer;
  expect(gameplaySystemSettings).toEqual({ soundEnabled: false, vibrateEnabledByUser: true });
  // Comparing the whole array also proves that the server is asked for its settings exactly once.
  expect(asked).toEqual([expect.objectContaining({ requestType: 'requestGetMySettings' })]);
});

it('keeps a setting of the device at once', async () => {
  await storage.setItem('soundEnabled', 'true');
  await openSettings();
  touch('switch', 'Sound');
  expect(store.getState().uiGamePlayReducer.gameplaySystemSettings.soundEnabled).toBe(false);
  expect(await storage.getItem('soundEnabled')).toBe('false');
});

// The switch shows the opposite of the server's `autoPlayPoints`. Turning it off therefore asks
// for true, and since no answer comes, the switch stays checked.
it('leaves a setting of the game server to its answer', async () => {
  await openSettings();
  touch('switch', 'Drop me after 3 miss moves');
  expect(updates()).toEqual([expect.objectContaining({ autoPlayPoints: true })]);
  expect(screen.getByLabelText('Drop me after 3 miss moves')).toBeChecked();
});

it('closes its sheets when the turn comes to the player', async () => {
  await openSettings();
  expect(screen.getByText('Gameplay Settings')).toBeTruthy();
  // `currentPlayer` moves from 2 to the player's own id, which is what takes the sheet away.
  const myTurn = { currentState: 'running', common, running: { currentPlayer: me } } as const;
  act(() => updateGamePlay('', tableWith(myTurn)));
  // Gives the sheet time to finish closing before the test looks for its title.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Gameplay Settings')).toBeNull();
});

const friend = { id: 2, displayName: 'Ravi', state: 'playing' as const, position: 2 };

// The note is expected in the last row alone: neither an empty seat nor a friend whose name is
// known may bring it up.
it.each([
  ['alone', [], false],
  ['with a friend', [friend], false],
  ['with somebody whose name the server holds back', [{ ...friend, displayName: '' }], true],
])('says that names are hidden where they are: %s', async (_who, friends, isSaid) => {
  const playerList = [{ id: me, state: 'playing' as const, position: 1 }, ...friends];
  openTable({ currentState: 'ready', common: { ...common, tableType: 'PRIVATE', playerList } });
  const seats = separateMeAndRestPlayers(playerList, me, tableId);
  // `as never` switches off the type check for this argument, so a change to the shape of the
  // seats won't be reported here.
  setPlayerMeAndRestPlayers(tableId, seats as never);
  await open();
  expect(screen.queryByText(/hidden player names/) !== null).toBe(isSaid);
});

// Spaces are part of what is compared, including the one at the end of "Points Rummy " and the two
// in "101 Pool  - 2".
it.each([
  ['Points Rummy ', { variantType: 100, dealCount: 3 }],
  ['101 Pool  - 2', { variantType: 200, dealCount: 2 }],
  ['101 Pool - PT - 2', { variantType: 200, dealCount: 2, tableType: 'PRIVATE' }],
  ['Deals  - 2/3', { variantType: 400, dealCount: 2, totalDeals: 3 }],
  ['Express • 1 Deal ', { variantType: 300, dealCount: 1, speedVariant: 'ultra' }],
] as const)('names a game: %s', (title, fields) => {
  expect(gameTitle(tableWith({ common: fields }))).toBe(title);
});

// Below 1000 a fraction is shown with two decimals. From 1000 on it is cut off, not rounded:
// 1000.75 gives 1,000 and not 1,001. Digits are grouped the Indian way, as in 1,00,000.
it.each([
  [0, '0'],
  [999.5, '999.50'],
  [1000.75, '1,000'],
  [100000, '1,00,000'],
])('shows a balance of %d as %s', (balance, text) => {
  expect(shownBalance(balance)).toBe(text);
});
