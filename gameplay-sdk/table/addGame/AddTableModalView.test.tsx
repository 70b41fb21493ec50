import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ConfigController } from '../../foundation/config/ConfigController';
import { setSDKCallbacks } from '../../foundation/hostCallbacks';
import { httpRequest } from '../../foundation/http/httpRequest';
import { joinGame } from '../../host/joinGames';
import { startStore } from '../../testing/store';
import { AddTableModalView } from './AddTableModalView';

jest.mock('../../foundation/http/httpRequest');
jest.mock('../../host/joinGames');
jest.mock('../../host/polls');

const navigate = jest.fn();
let store: ReturnType<typeof startStore>;

const stakes = (values: number[], firstVariant: number) => ({
  values: { 2: values },
  sdkParams: { 2: values.map((_, i) => ({ variantId: firstVariant + i, url: 'ws://game' })) },
});
const entry = (displayName: string, options: object) => ({
  displayName,
  options: { ...options, playersPerTable: { values: ['2'], selectedIndex: 0 } },
});
const succeed = (name: string, payload: object) =>
  act(() => void store.dispatch({ type: `${name}_SUCCEEDED`, payload }));

async function openSheet() {
  const real = {
    1001: entry('Points', { pointValue: stakes([0.5, 1, 10], 1) }),
    1004: entry('Deals', { entryFee: stakes([40, 50], 11) }),
  };
  succeed('GET_REAL_GAMES', { games: real, order: ['1001', '1004'] });
  succeed('GET_PRACTICE_GAMES', {
    games: { 2001: entry('Points', { pointValue: stakes([1], 21) }) },
    order: ['2001'],
  });
  const sheet = render(
    <Provider store={store}>
      <AddTableModalView />
    </Provider>,
  );
  await settle();
  return sheet;
}

/** The pages come one by one. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(200));

const buttons = () => screen.getAllByTestId('stake').map((row) => within(row).getByRole('button'));
const press = (place: number, finger?: object) =>
  fireEvent.press(buttons()[place] ?? screen.root, finger);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(httpRequest).mockRejectedValue(new Error('No line'));
  store = startStore();
  setSDKCallbacks({ navigate });
  ConfigController.init({ additionalParams: { isCashApp: true, isAddCashSupported: true } });
  store.dispatch({
    type: 'GET_USER_SUMMARY_SUCCEEDED',
    payload: { effectiveBalance: 40, realChips: { withdrawable: 0, added: 40, addCashCount: 1 } },
  });
});

it('offers each stake as the lobby does, and asks for the cash that is missing', async () => {
  succeed('GET_FREE_VARIANTS', { raraZaraGame: [{ variantId: 3 }], extraRaraZaraGame: [] });
  await openSheet();
  // 0.5 a point takes the whole balance to the table, 1 a point twice as much; 10 is free.
  const offers = buttons().map(({ props }) => props.accessibilityLabel);
  expect(offers.slice(0, 4)).toEqual([
    'Play, Points, Point Value ₹0.50, Players 2, Buy-In ₹40',
    'Add Cash, Points, Point Value ₹1, Players 2, Buy-In ₹80',
    'Play, Points, Point Value ₹10, Players 2, Buy-In Free',
    'Play, Points, Point Value 1 Chips, Players 2, Buy-In 80',
  ]);
  press(1);
  expect(navigate).toHaveBeenCalledWith('ADD_CASH', {
    minAmount: 40,
    isPrevScreenGamePlay: true,
    variantDetails: expect.not.objectContaining({ wsUrl: expect.anything() }),
  });
});

it.each([
  ['a free game in place of those for chips', 3, 'Play, Points, Point Value 10'],
  ['games for chips while only another size of table is free', 9, 'Play, Points, Point Value 1 '],
])('the practice app offers %s', async (_which, variantId, first) => {
  ConfigController.init({ additionalParams: { isCashApp: false } });
  succeed('GET_FREE_VARIANTS', { raraZaraGame: [{ variantId }], extraRaraZaraGame: [] });
  await openSheet();
  const offers = buttons().map(({ props }) => props.accessibilityLabel);
  expect(offers).toEqual([expect.stringContaining(first)]);
});

it('opens again at the game that was looked at last', async () => {
  const sheet = await openSheet();
  fireEvent(screen.getByRole('tab', { name: 'Deals' }), 'pressIn');
  await settle();
  sheet.unmount();
  await openSheet();
  expect(screen.getByRole('tab', { name: 'Deals', selected: true })).toBeTruthy();
});

it('closes at the tap, and joins, but not by the second one of a slow double tap', async () => {
  await openSheet();
  store.dispatch({ type: '@ADD_TABLE_MODAL_ACTIONS/showAddTableModal' });
  const finger = { nativeEvent: { pageX: 100, pageY: 100 } };
  fireEvent(screen.getByRole('tab', { name: 'Points' }), 'pressIn', finger);
  act(() => jest.advanceTimersByTime(950));
  press(0, finger);
  expect(joinGame).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(50));
  press(0, finger);
  expect(store.getState().addTableModalReducer.isAddTableModalVisible).toBe(false);
  expect(jest.mocked(joinGame).mock.lastCall?.[1]).toBe(1);
});

it('says above the games that no further one is allowed, for as long as that is so', async () => {
  const sitAt = (...tables: number[]) => {
    const joinedGames = Object.fromEntries(tables.map((tableId) => [tableId, { tableId }]));
    succeed('GET_JOINED_GAMES_VIA_WS', { joinedGames });
  };
  await openSheet();
  sitAt(7, 8, 9);
  expect(screen.getByText('Maximum 3 games are allowed at same time')).toBeTruthy();
  sitAt(7, 8);
  expect(screen.queryByText(/^Maximum/)).toBeNull();
});

it('shows tournaments as the lobby does, and all about one for as long as it is listed', async () => {
  const additionalParams = {
    isCashApp: true,
    tournamentsEnabled: true,
    isExclusiveFreeTrnHiddenInAddTableModal: true,
  };
  ConfigController.init({ additionalParams });
  const tournament = (displayName: string, facts: object = {}) => ({
    displayName,
    status: 3,
    entryFee: 0,
    entryFeeType: 1,
    filters: ['ALL'],
    userStatus: { waitlistPosition: -1 },
    ...facts,
  });
  const list = (tournaments: object) =>
    succeed('GET_TOURNAMENTS', {
      tournaments,
      order: Object.keys(tournaments).map(Number),
      availableFilters: [{ filterType: 'ALL', filterDisplayName: 'All' }],
    });
  await openSheet();
  fireEvent(screen.getByRole('tab', { name: 'Tournaments' }), 'pressIn');
  await settle();
  // That none could be read does not mean that there are none.
  expect(screen.getByText('Reload Tournaments')).toBeTruthy();
  list({
    7: tournament('Sunday_Cup'),
    8: tournament('For Others', { isEntryRestrictedDueToExclusiveFreeTrn: true }),
  });
  expect(screen.queryByText('For Others')).toBeNull();
  expect(screen.queryByTestId('hasty-tap-shield')).toBeNull();
  fireEvent.press(screen.getByText('Sunday Cup'));
  expect(screen.getByRole('header', { name: 'Sunday Cup' })).toBeTruthy();
  list({ 9: tournament('Night Owls') });
  expect(screen.queryByRole('header', { name: 'Sunday Cup' })).toBeNull();
  expect(screen.getByText('Night Owls')).toBeTruthy();
  // It has come under the thumb.
  expect(screen.getByTestId('hasty-tap-shield')).toBeTruthy();
  list({ 7: tournament('Sunday_Cup') });
  expect(screen.queryByRole('header', { name: 'Sunday Cup' })).toBeNull();

  // However many countdowns end together, the list is asked for once.
  const ending = { registrationStartsAt: 0, registrationEndsAt: Date.now() + 4000 };
  list({ 7: tournament('Sunday_Cup', ending), 9: tournament('Night Owls', ending) });
  jest.mocked(httpRequest).mockClear();
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(httpRequest).toHaveBeenCalledTimes(1);
});
