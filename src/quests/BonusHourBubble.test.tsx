/*
 * Renders the floating bubble against the real store, with a fake clock and a mocked HTTP layer,
 * and checks when it shows, hides and asks the server again. A test sets the first answer through
 * `show`, changes `quest` for later ones, and moves time with `pass`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import { GET_APP_CONFIG } from '@/core/actionTypes';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { BonusHourBubble } from './BonusHourBubble';

jest.mock('@/core/http/httpRequest');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The bubble is rendered without a navigator, so the navigation state is stubbed.
  useNavigationState: () => undefined,
}));

const minute = 60_000;
const fromNow = (minutes: number) => new Date(Date.now() + minutes * minute).toISOString();

/**
 * An hour lasts 60 minutes and can be claimed for 120 more: with `startsIn` at -70 it ended 10
 * minutes ago and its claim time ends in 110.
 */
const hour = (status: number, startsIn: number, value = 0) => ({
  questId: 1,
  status,
  activationTime: fromNow(startsIn),
  expiryTime: fromNow(startsIn + 60),
  claimTime: fromNow(startsIn + 180),
  claimText: 'Claim',
  progress: { value },
});

/** What the server says from now on. */
let quest: object;
let requests: number;
const show = async (first: object) => {
  quest = first;
  requests = 0;
  // `quest` is read at each request, so a test that reassigns it changes the next answer without a
  // new mock.
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    if (url !== '/v2/quests') return { data: {} };
    requests += 1;
    return { data: { quests: [quest] } };
  }) as never);
  render(
    <Provider store={store}>
      <BonusHourBubble />
    </Provider>,
  );
  // An empty async act lets the first request resolve and its state updates land before the test
  // looks.
  await act(async () => {});
};
const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * minute));
const isShown = () => screen.queryByRole('button', { name: 'Bonus hour' }) !== null;

beforeAll(addGameSlices);
beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch({ type: `${GET_APP_CONFIG}_SUCCEEDED`, payload: { enableBonusHour: true } });
});
afterEach(() => jest.useRealTimers());

// These rows are built while the file loads, before the fake clock starts, so their times keep
// minutes of distance from every limit.
it.each([
  ['begins within the hour', hour(1, 50), true],
  ['begins tomorrow', hour(1, 24 * 60), false],
  ['runs', hour(3, -10), true],
  ['runs without any progress', { ...hour(3, -10), progress: undefined }, true],
  ['has earned something', hour(4, -70, 12), true],
  ['has earned nothing', hour(4, -70), false],
  ['was claimed', hour(5, -70, 12), false],
])('a bonus hour that %s', async (_which, first, expected) => {
  await show(first);
  expect(isShown()).toBe(expected);
});

// After 59 of 120 minutes the start is 61 away, just too far; two minutes later it is 59 away and
// the bubble appears.
it('comes an hour ahead, on the games tab alone', async () => {
  await show(hour(1, 120));
  await pass(59);
  expect(isShown()).toBe(false);
  await pass(2);
  expect(isShown()).toBe(true);
  await act(async () => void store.dispatch(setCurrentLobbyTab(1)));
  expect(isShown()).toBe(false);
  // The store is shared by the tests of this file, so the lobby tab is put back for those that
  // follow.
  await act(async () => void store.dispatch(setCurrentLobbyTab(0)));
});

// The hour ends in one minute, but at 1.2 minutes the server still calls it running. The bubble
// stays until a later answer names an hour 23 hours off, after which a whole hour passes without a
// request.
it('asks again when the server is a little late, and goes once tomorrow comes next', async () => {
  await show(hour(3, -59));
  await pass(1.2);
  expect(isShown()).toBe(true);
  quest = hour(1, 23 * 60);
  await pass(1);
  expect(isShown()).toBe(false);
  const soFar = requests;
  await pass(60);
  expect(requests).toBe(soFar);
});

it('comes back when a game that outlasted the hour has earned something', async () => {
  await show(hour(6, -70));
  expect(isShown()).toBe(false);
  const joined = (games: object) =>
    act(
      async () => void store.dispatch({ type: 'GET_JOINED_GAMES_SUCCEEDED', payload: { games } }),
    );
  // Joining a game causes no request. The list becoming empty does, and that answer brings the
  // earnings.
  await joined({ 905: {} });
  expect(requests).toBe(1);
  quest = hour(4, -70, 12);
  await joined({});
  expect(isShown()).toBe(true);
});
