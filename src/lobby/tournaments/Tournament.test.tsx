/*
 * Runs the tournaments tab on the app's real store, with the SDK and the navigation mocked. Lists
 * reach the screen through dispatched actions, as the SDK mocks deliver nothing themselves, and
 * the tests then look at what is rendered. Nothing here resets the store between tests, so the
 * list and filter of one test are still there when the next begins; several tests therefore start
 * with an answer of their own. Fake timers let the tests step over delays.
 */
import { beginErrand } from '@gameplay-sdk';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { setCurrentGamesTab } from '../lobbyActions';
import { Tournament } from './Tournament';

/**
 * One object serves the whole file, so a test names a link by setting params before it renders.
 * Jest lets a hoisted mock factory refer to outer variables whose names begin with "mock".
 */
const mockRoute = { params: {} };
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useNavigation: () => ({ dispatch: jest.fn() }),
  useRoute: () => mockRoute,
}));
jest.mock('@/sdk-host/SdkInitializer');

const Tab = withStore(Tournament);
const sdk = {
  startPollTournaments: jest.fn(),
  disposePollTournaments: jest.fn(),
  getTournamentDetails: jest.fn(),
};

/**
 * The order counts: the store holds the current filter as an index into this list, so REG_OPEN is
 * 2.
 */
const filters = ['ALL', 'MY_JOINED', 'REG_OPEN'].map((filterType) => ({
  filterType,
  filterDisplayName: filterType,
}));
/**
 * Belongs to ALL and REG_OPEN but not to MY_JOINED, which leaves that filter empty. The waitlist
 * position of -1 marks a player who has not joined.
 */
const tournament = (displayName: string) => ({
  displayName,
  status: 3,
  entryFee: 0,
  entryFeeType: 1,
  filters: ['ALL', 'REG_OPEN'],
  userStatus: { waitlistPosition: -1 },
});
/**
 * Delivers a list as a finished request does, first in progress, then succeeded. Whole-number keys
 * come out of an object in ascending order, so 7 stands before 8 however the argument is written.
 */
function answer(tournaments: Record<number, object>) {
  const order = Object.keys(tournaments).map(Number);
  const payload = { tournaments, order, availableFilters: filters };
  act(() => void store.dispatch({ type: 'GET_TOURNAMENTS_IN_PROGRESS' }));
  act(() => void store.dispatch({ type: 'GET_TOURNAMENTS_SUCCEEDED', payload }));
}

beforeAll(() => {
  addGameSlices();
  void store.dispatch(setCurrentGamesTab(GAMES_TAB_INDEXES.tournament));
});
beforeEach(() => {
  jest.useFakeTimers();
  // Forgets recorded calls, so that toHaveBeenCalledTimes counts within a single test.
  jest.clearAllMocks();
  jest.mocked(getRummyGameSDKInstance).mockResolvedValue(sdk as never);
  mockRoute.params = {};
});

it('asks for tournaments while the player looks at them, and leads on from an empty filter', async () => {
  render(<Tab />);
  await waitFor(() => expect(sdk.startPollTournaments).toHaveBeenCalledTimes(1));
  answer({});
  expect(screen.getByText('No Tournaments for now')).toBeTruthy();
  answer({ 7: tournament('Sunday_Cup'), 8: tournament('Quick-Fire') });
  expect(screen.getByText('Sunday Cup')).toBeTruthy();

  // Neither tournament is in this filter, so its empty view takes the list's place, and the button
  // there leads back to a filter that has some.
  fireEvent.press(screen.getByRole('tab', { name: 'MY_JOINED', selected: false }));
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('MY_JOINED');
  expect(screen.queryByText('Sunday Cup')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Join Now' }));
  expect(screen.getByText('Sunday Cup')).toBeTruthy();

  act(() => void store.dispatch(setCurrentGamesTab(GAMES_TAB_INDEXES.games)));
  expect(sdk.disposePollTournaments).toHaveBeenCalledTimes(1);
  // Puts the shared store back on the tournament tab for the tests that follow.
  act(() => void store.dispatch(setCurrentGamesTab(GAMES_TAB_INDEXES.tournament)));
});

it('offers another try after a failure, also while it is asking again by itself', async () => {
  // Empties the list left by the test before; the failure notice is shown only while no
  // tournaments are held.
  answer({});
  render(<Tab />);
  const ask = () => act(() => void store.dispatch({ type: 'GET_TOURNAMENTS_IN_PROGRESS' }));
  const reload = { name: 'Reload Tournaments' };
  await waitFor(() => expect(sdk.startPollTournaments).toHaveBeenCalledTimes(1));
  ask();
  act(() => void store.dispatch({ type: 'GET_TOURNAMENTS_FAILED', errors: [] }));
  // A new request after the failure must not take the button away before the player has pressed
  // it.
  ask();
  fireEvent.press(screen.getByRole('button', reload));
  // Once pressed, the tab waits again: neither the notice nor the empty message may show.
  expect(screen.queryByRole('button', reload)).toBeNull();
  expect(screen.queryByText('No Tournaments for now')).toBeNull();
  await waitFor(() => expect(sdk.startPollTournaments).toHaveBeenCalledTimes(2));
});

it('opens the tournament that a link names, until a list lacks it', () => {
  const both = { 7: tournament('Sunday_Cup'), 8: tournament('Quick-Fire') };
  const quickFire = () => {
    act(() => jest.advanceTimersByTime(1000));
    return screen.queryByRole('header', { name: 'Quick Fire' });
  };
  // Clears the list first, so that the one sent after rendering is the first that the link can be
  // checked against.
  answer({});
  mockRoute.params = { tournamentId: '8', tournamentFilterType: 'REG_OPEN' };
  const { unmount } = render(<Tab />);
  answer(both);
  expect(quickFire()).toBeTruthy();
  // 2 is the place of REG_OPEN among the filters, so the link has switched the filter as well.
  expect(store.getState().lobbyReducer.currentTournamentFilter).toBe(2);
  // A list without 8 closes the sheet, and 8 coming back does not open it again: the link is used
  // up.
  answer({ 7: tournament('Sunday_Cup') });
  expect(quickFire()).toBeNull();
  answer(both);
  expect(quickFire()).toBeNull();
  unmount();

  // The first list after a link decides.
  answer({ 7: tournament('Sunday_Cup') });
  // The copy has the same values but is a new object, as when the same link is followed once more.
  mockRoute.params = { ...mockRoute.params };
  render(<Tab />);
  for (const list of [{ 7: tournament('Sunday_Cup') }, both]) answer(list);
  expect(quickFire()).toBeNull();
});

it('scrolls to the tournament that a link names, also where its card has told its place before', () => {
  // A view reports its layout again only if it changes, so a card that has been placed stays
  // silent. The place of 8 must therefore be remembered from the first round: it is second, index
  // 1, hence y is 100.
  const placed = new Set<unknown>();
  const placeNewCards = () => {
    for (const [index, card] of screen.getAllByTestId('tournament').entries()) {
      const layout = { y: 100 * index, height: 100 };
      if (!placed.has(card)) fireEvent(card, 'layout', { nativeEvent: { layout } });
      placed.add(card);
    }
  };
  const { rerender } = render(<Tab />);
  answer({ 7: tournament('Sunday_Cup'), 8: tournament('Quick-Fire') });
  placeNewCards();
  mockRoute.params = { tournamentId: '8', tournamentFilterType: 'REG_OPEN' };
  rerender(<Tab />);
  placeNewCards();
  expect(ScrollView.prototype.scrollTo).toHaveBeenCalledWith({ y: 100, animated: false });
});

it('takes no tap for a moment after its rows have changed places, but all as it opens', () => {
  const isResting = () => screen.queryByTestId('hasty-tap-shield') !== null;
  const both = { 7: tournament('Sunday_Cup'), 8: tournament('Quick-Fire') };
  answer(both);
  render(<Tab />);
  // The same order again moves nothing, so no shield appears; neither does it for the list present
  // at opening.
  answer(both);
  expect(isResting()).toBe(false);
  // Without 7, the card of 8 moves up from second to first place, where a finger may already be on
  // its way down.
  answer({ 8: both[8] });
  expect(isResting()).toBe(true);
  // Choosing a filter is the player's own doing, so the shield goes at once; after the next change
  // it goes by time.
  fireEvent.press(screen.getByRole('tab', { name: 'ALL' }));
  expect(isResting()).toBe(false);
  answer(both);
  act(() => jest.advanceTimersByTime(500));
  expect(isResting()).toBe(false);
});

it('opens a tournament by its card, but not by a second tap on the button', () => {
  // An errand under way for 9 keeps its card from opening on a tap. It opens once the errand has
  // ended and half a second has passed.
  const end = beginErrand(9, 'join');
  render(<Tab />);
  answer({ 9: tournament('Night_Owls') });
  const press = () => fireEvent.press(screen.getByText('Night Owls'));
  const details = () => screen.queryByRole('header', { name: 'Night Owls' });
  press();
  expect(details()).toBeNull();
  end?.();
  act(() => jest.advanceTimersByTime(500));
  press();
  expect(details()).toBeTruthy();
});
