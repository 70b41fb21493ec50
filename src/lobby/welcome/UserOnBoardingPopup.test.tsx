/*
 * Takes the welcome through offer, choice and closing on the app's real store, while the turn, the
 * gift and the free games are mocked. The tests share that store, and the first one leaves the
 * promotions empty, so openLobby requests them again before it renders.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showLoading } from '@/core/actions/loadingActions';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { useTurn } from '@/overlays/useTurn';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { getVqPromotions } from '../promotionsApi';
import { Welcome } from './Welcome';

jest.mock('@/core/remoteConfig', () => ({
  ...jest.requireActual('@/core/remoteConfig'),
  readRemoteBoolean: jest.fn(),
}));
jest.mock('@/overlays/useTurn');
jest.mock('./RegistrationGift', () => ({ RegistrationGift: () => null }));
jest.mock('./FreeGames', () => ({ FreeGames: () => null }));
// The popup asks only whether there is a list, so one empty object will do; 7 is the number the
// first test reads on the screen.
jest.mock('./useGamesFreeNow', () => ({ useGamesFreeNow: () => ({ lists: [{}], online: 7 }) }));

const openLobby = (isEnabled = true) => {
  jest.mocked(readRemoteBoolean).mockReturnValue(isEnabled);
  void store.dispatch(getVqPromotions());
  // A function, because each redraw needs a new element: React may skip one it has already drawn,
  // and a changed mock of the turn would go unread.
  const lobby = () => (
    <Provider store={store}>
      <Welcome />
    </Provider>
  );
  const { rerender } = render(lobby());
  return () => rerender(lobby());
};
const has = (text: string) => screen.queryByText(text) !== null;
const load = (isLoading: boolean) => act(async () => void store.dispatch(showLoading(isLoading)));

beforeAll(addGameSlices);
beforeEach(() => jest.mocked(useTurn).mockReturnValue(true));

it('leads from the welcome to the free games, until one of them is joined', async () => {
  openLobby();
  expect(has('7 players playing free cash game right now')).toBe(true);
  fireEvent.press(screen.getByText('Claim'));
  expect(has('Play Unlimited free cash games')).toBe(true);
  // A loader that starts while the sheet is shown counts as a game being joined, and drops the
  // promotions.
  await load(true);
  expect(has('Play Unlimited free cash games')).toBe(false);
  await load(false);
  expect(store.getState().vqPromotionsReducer.vqPromotionsData).toEqual([]);
});

it('stays open when the claim is tapped twice in haste', () => {
  openLobby();
  // Both presses carry the same point, as a hasty second tap would after the sheet has changed
  // under the finger.
  const finger = { nativeEvent: { pageX: 180, pageY: 600 } };
  fireEvent.press(screen.getByText('Claim'), finger);
  fireEvent.press(screen.getByText('CLOSE'), finger);
  expect(has('Play Unlimited free cash games')).toBe(true);
});

it('is still there after a loader that was up before anybody saw it', async () => {
  // Without a turn the popup is not shown, so the loader that comes and goes here must leave its
  // promotion alone.
  jest.mocked(useTurn).mockReturnValue(false);
  await load(true);
  const drawAgain = openLobby();
  await load(false);
  jest.mocked(useTurn).mockReturnValue(true);
  drawAgain();
  expect(has('Welcome to Velquaron')).toBe(true);
});

it('stays away where it is switched off', () => {
  openLobby(false);
  expect(has('Welcome to Velquaron')).toBe(false);
});
