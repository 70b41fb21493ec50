/*
 * Renders the widget on the real store with the HTTP request mocked and the clock faked. `answer`
 * decides what the leaderboard address returns and `fetches` counts the calls to it, while `pass`
 * moves the clock inside `act` so that timers and promises settle. `show` renders the widget and
 * hands back a function that renders it again with other props. Boards stay in the store between
 * tests, so the failure at the start has to be tested first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { unknownUser } from '@/store/slices/userDefaults';
import { GameplayLeaderboard } from './GameplayLeaderboard';

jest.mock('@/core/http/httpRequest');

const now = Date.now();
/**
 * Runs for an hour and can be claimed for another. The tests move the clock by 100 seconds at
 * most, so the board stays running.
 */
const board = {
  id: 7,
  status: 'RUNNING',
  startTime: now,
  endTime: now + 3_600_000,
  claimStartTime: now + 3_600_000,
  claimEndTime: now + 7_200_000,
  totalParticipants: 13,
  scoreBoard: { 1: { rank: 1, score: 25, playerName: 'Meera' } },
  cohorts: '',
};
const parentLeaderboard = { id: 1, name: 'Rush', imageUrl: '', startTime: now, endTime: now + 1 };
/**
 * Ranks 1 to 5 win 100 each, which makes the 500 that the test before the first deposit looks for.
 */
const groupsWith = (boards: object) => [
  {
    parentLeaderboard: { ...parentLeaderboard, joined: 'JOINED' },
    leaderboards: boards,
    prizeStructure: [{ start: 1, end: 5, reward: { instantCashList: [{ amount: 100 }] } }],
  },
];

let answer: () => Promise<unknown>;
let fetches = 0;
beforeEach(() => {
  jest.useFakeTimers();
  fetches = 0;
  // `answer` is looked up at each call, so a test can change it between two polls. Other
  // addresses, such as that of the KYC record, get an empty success and are not counted.
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    if (url !== '/leaderboard/getGameplayLeaderboards') return { data: {} };
    fetches++;
    return answer();
  }) as never);
});
afterEach(() => jest.useRealTimers());

/**
 * Replaces the whole user summary, with only the deposit count differing from the defaults.
 */
const deposit = (addCashCount: number) =>
  store.dispatch({
    type: 'GET_USER_SUMMARY_SUCCEEDED',
    payload: { ...unknownUser, realChips: { ...unknownUser.realChips, addCashCount } },
  });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
async function show(props: object = {}) {
  const view = (more: object = {}) => (
    <Provider store={store}>
      <GameplayLeaderboard isShown {...props} {...more} />
    </Provider>
  );
  const { rerender } = render(view());
  await pass(0);
  return (more: object) => rerender(view(more));
}

// The store keeps what it has heard, so these follow one another.
test('a failure at the start waits for the player, and one after an answer shows nothing', async () => {
  deposit(1);
  answer = () => Promise.reject([{ code: '500', message: '' }]);
  await show();
  expect(screen.getByText('Oops!')).toBeTruthy();
  await pass(60_000);
  // No polling goes on after a failed start, even over a minute.
  expect(fetches).toBe(1);

  answer = async () => ({ data: [] });
  fireEvent.press(screen.getByText('Retry Again'));
  await pass(0);
  expect(screen.getByText('No Active Leaderboard')).toBeTruthy();
  answer = () => Promise.reject([{ code: '500', message: '' }]);
  await pass(40_000);
  // One call at the start, one from the retry and two in 40 seconds of polling, the failed one not
  // stopping the next.
  expect(fetches).toBe(4);
  expect(screen.getByText('No Active Leaderboard')).toBeTruthy();
});

test('before the first deposit a player sees what is to be won', async () => {
  deposit(0);
  answer = async () => ({ data: groupsWith({ 7: board }) });
  await show();
  expect(screen.getByText('Unlock ₹500 prizes')).toBeTruthy();
  expect(screen.queryByText('Play Now')).toBeNull();
});

test('a link opens its board once, and the open board follows the list', async () => {
  deposit(1);
  answer = async () => ({ data: groupsWith({ 7: board }) });
  const link = { leaderboardId: '7' };
  const draw = await show({ link });
  const isSeen = (name: string) => screen.queryAllByText(name).length > 0;
  expect(isSeen('Meera')).toBe(true);
  const scoreBoard = { 1: { rank: 1, score: 30, playerName: 'Ravi' } };
  answer = async () => ({ data: groupsWith({ 7: { ...board, scoreBoard } }) });
  await pass(20_000);
  expect(isSeen('Ravi')).toBe(true);

  fireEvent.press(screen.getByLabelText('Close'));
  await pass(1000);
  // Both renders still carry the same link, so the board would open again here if a link counted
  // more than once.
  for (const isShown of [false, true]) draw({ isShown });
  await pass(1000);
  expect(isSeen('Ravi')).toBe(false);
});
