/*
 * Renders the hall of fame on the real store, with the HTTP layer, the toast and the navigation
 * mocked and the clock faked. The cases cover a failing or empty answer, the retry where there is
 * no way back, and the jump from the player's best place to its list. Each case hands open() the
 * answer for the winners' request; other requests get empty data.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { UserInfo } from '@/core/identity/UserInfo';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { HOF } from './HOF';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');
/**
 * Jest lifts jest.mock above these lines and lets its factory use outer variables whose names
 * begin with mock. They are read when useNavigation runs, by which time they have their values.
 */
const mockGoBack = jest.fn();
const mockCanGoBack = jest.fn(() => true);
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ canGoBack: mockCanGoBack, goBack: mockGoBack }),
  useRoute: () => ({ name: '@ROUTES/HOF' }),
  useIsFocused: () => true,
}));

/**
 * The player holds the last of the five places, which the shortened list is expected to leave out.
 * So 'You' is on screen just while the list is open.
 */
const own = 5;
const rows = Array.from({ length: 5 }, (_, index) => ({
  rank: index + 1,
  userId: index + 1,
  name: `Player ${index + 1}`,
  amount: 1000 - index,
}));
/**
 * The sum has six digits and a half rupee, so the expected text '₹1,23,456.50' checks both the
 * Indian grouping and the two decimals.
 */
const winners = {
  metaData: { totalParticipants: 5, totalWinnings: 123_456.5 },
  cumulativeLeaderboard: { first: rows[0], second: rows[1], third: rows[2] },
  scratchCard: { data: rows },
  userTopRanksData: { data: [{ ...rows[4], key: 'scratchCard' }] },
  allWinningsLeaderboard: { data: rows },
};

async function open(answer: () => unknown) {
  jest
    .mocked(httpRequest)
    .mockImplementation((async ({ url }: { url: string }) =>
      url === '/wow/hofData' ? answer() : { data: {} }) as never);
  render(
    <Provider store={store}>
      <HOF />
    </Provider>,
  );
  // Moves the clock on by a minute and lets promises settle on the way, so that the first request
  // has been dealt with before the test looks at the screen.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
}

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets earlier calls but keeps implementations, so mockCanGoBack goes on answering true and
  // the counts start at zero.
  jest.clearAllMocks();
  UserInfo.getInstance().setUserId(own);
});
afterEach(() => jest.useRealTimers());

it.each([
  [
    'the servers fail',
    () => {
      // Thrown within the async mock, so the caller sees a rejected promise.
      throw [{ code: '500', message: 'No' }];
    },
  ],
  ['there has been no event', () => ({ data: null })],
])('sends whoever wants to see the winners back once when %s', async (_why, answer) => {
  await open(answer);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect(showToast).toHaveBeenCalledTimes(1);
});

it('a tab of the lobby, which has no way back, offers to ask again', async () => {
  mockCanGoBack.mockReturnValueOnce(false);
  // Read anew at each request, so changing it after open() makes the retry succeed where the first
  // request found nothing.
  let reply: unknown = null;
  await open(() => ({ data: reply }));
  reply = winners;
  fireEvent.press(screen.getByRole('button', { name: /retry/i }));
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.getByText('₹1,23,456.50')).toBeTruthy();
  expect(mockGoBack).not.toHaveBeenCalled();
});

it('a tap on the own best place opens the list in which it was won', async () => {
  await open(() => ({ data: winners }));
  expect(screen.getByText('₹1,23,456.50')).toBeTruthy();
  expect(screen.queryByText('You')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Scratch Card' }));
  // More than the 100 ms that LeaderboardContainer waits before it scrolls, so the delayed jump
  // also runs inside act.
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.getByText('You')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'View Less' }));
  expect(screen.queryByText('You')).toBeNull();
});
