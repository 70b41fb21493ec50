/*
 * Renders LeaderboardCTA on the real store with httpRequest mocked, and checks what each standing
 * shows and what a claim sets off. boardWith supplies a claimable board, and tests override the
 * fields they care about. `asked` collects the requested URLs in order, while `answer` is looked
 * up anew at each request, so a test can change the reply halfway. Navigation is observed through
 * appNavigation events. The store outlives a single test, so state set in one has to be put back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { appEventEmitter } from '@/core/appEventEmitter';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import type { Leaderboard } from '../leaderboardsRecords';
import { LeaderboardCTA } from './LeaderboardCTA';

jest.mock('@/core/http/httpRequest');

const hour = 3_600_000;

/** Asha is the second of a board that has just ended, and wins 500 rupees. */
const boardWith = (changes: Partial<Leaderboard>, joined = 'JOINED'): Leaderboard => ({
  id: 7,
  status: 'COMPLETED',
  startTime: Date.now() - 2 * hour,
  endTime: Date.now() - hour,
  claimStartTime: Date.now() - hour,
  claimEndTime: Date.now() + hour,
  totalParticipants: 13,
  reward: { id: 70, status: 'UNCLAIMED' },
  scoreBoard: { 2: { rank: 2, score: 25, playerName: 'Asha', self: true } },
  cohorts: '',
  parentLeaderboard: { id: 1, name: 'Rush', imageUrl: '', joined, startTime: 0, endTime: 0 },
  prizeStructure: [prize(1, 3, 500)],
  ...changes,
});
/**
 * One entry for a span of ranks: prize(1, 3, 500) gives the default rank 2 its 500 rupees, while
 * rank(4) falls outside.
 */
const prize = (start: number, end: number, amount: number) => ({
  start,
  end,
  reward: { instantCashList: [{ amount }] },
});
/**
 * boardWith spreads its changes one level deep, so this replaces the whole scoreBoard and the
 * default rank 2 is gone.
 */
const rank = (own: number) => ({
  scoreBoard: { [own]: { rank: own, score: 1, playerName: 'Asha', self: true } },
});

const handleAddTable = jest.fn();
const show = (leaderboard: Leaderboard) =>
  render(
    <Provider store={store}>
      <LeaderboardCTA
        leaderboard={leaderboard}
        openCardDetails={jest.fn()}
        closeCardDetails={jest.fn()}
        handleAddTable={handleAddTable}
      />
    </Provider>,
  );
/**
 * The async act lets promises set off by the press settle before the test goes on.
 */
const tap = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

const asked: string[] = [];
let answer: () => Promise<unknown>;
beforeEach(() => {
  asked.length = 0;
  answer = async () => ({ data: [] });
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    // Recorded before answer runs, so that an answer can tell from asked.at(-1) which request it
    // is replying to.
    asked.push(url);
    return answer();
  }) as never);
});

const running = { status: 'RUNNING', endTime: Date.now() + hour };
// The status outweighs the phone's clock: a COMPLETED board whose claimEndTime passed 1 ms ago
// still offers the claim, while an EXPIRED one reads "Missed!".
it.each<[string, Leaderboard, string | RegExp]>([
  ['can be joined', boardWith(running, 'NOT_JOINED'), 'Join for free'],
  ['ended without the player', boardWith({}, 'NOT_JOINED'), 'Missed!'],
  ['is to come', boardWith({ status: 'UPCOMING', startTime: Date.now() + hour }), 'Joined'],
  ['runs', boardWith(running), '13 players have joined the leaderboard'],
  ['brought a prize', boardWith({}), 'Claim ₹500'],
  ['was claimed', boardWith({ reward: { id: 70, status: 'CLAIMED' } }), 'View Winners'],
  ['is over by the phone alone', boardWith({ claimEndTime: Date.now() - 1 }), 'Claim ₹500'],
  ['was not claimed in time', boardWith({ status: 'EXPIRED' }), 'Missed!'],
  ['brought no prize', boardWith({ ...rank(4), reward: undefined }), /rank list/],
])('a board that %s says so', (_how, board, text) => {
  show(board);
  expect(screen.getByText(text)).toBeTruthy();
});

test('a prize is claimed once, and congratulated once the list is fresh', async () => {
  // Takes the resolver of the pending claim, so the test decides when the server replies.
  let pay = (_reply: object) => {};
  answer = () => new Promise((resolve) => (pay = resolve));
  show(boardWith({}));
  // Both presses fall before the reply, so the second has to be dropped for `asked` to hold a
  // single claim.
  await act(async () => {
    fireEvent.press(screen.getByText('Claim ₹500'));
    fireEvent.press(screen.getByText('Claim ₹500'));
  });
  expect(asked).toEqual(['/leaderboard/claim']);
  // Must be changed before pay runs: the refetch that follows the claim would otherwise get a
  // pending promise as well and never finish.
  answer = async () => ({ data: [] });
  await act(async () => pay({ data: {} }));
  expect(asked).toContain('/leaderboard/getGameplayLeaderboards');
  expect(screen.getByText('Congrats! You earned')).toBeTruthy();
  expect(store.getState().gamePlayLeaderboardReducer.gamePlayLeaderboardClaimTimes[7]).toBeTruthy();
});

test('a prize that was paid is congratulated though the answer was lost', async () => {
  const board = boardWith({ reward: { id: 70, status: 'CLAIMED' } });
  const { parentLeaderboard } = board;
  // The claim itself fails, but the list fetched afterwards says CLAIMED, and that decides.
  answer = async () => {
    if (asked.at(-1) === '/leaderboard/claim') throw new Error('Network Error');
    return { data: [{ parentLeaderboard, leaderboards: { 7: board }, prizeStructure: [] }] };
  };
  show(boardWith({}));
  await tap('Claim ₹500');
  expect(screen.getByText('Congrats! You earned')).toBeTruthy();
});

test('above 10,000 rupees the KYC comes first, also from a game table', async () => {
  const left: unknown[] = [];
  const stop = appEventEmitter.on('appNavigation', (where) => left.push(where));
  // Half a rupee above the limit is enough to require KYC, and it also shows the two decimals in
  // the button.
  show(boardWith({ prizeStructure: [prize(1, 3, 10_000.5)] }));
  await tap('KYC & Claim ₹10,000.50');
  expect(left).toEqual([{ route: '@ROUTES/KYC', params: { source: 'Leaderboard' } }]);
  expect(asked).toEqual([]);
  stop();
});

test.each([
  ['in the lobby', false, ['@ROUTES/RummyGameLobby']],
  ['at a table, which it does not leave', true, []],
])('"Play More" after a claim %s', async (_where, isInGameplay, routes) => {
  const left: string[] = [];
  const stop = appEventEmitter.on('appNavigation', ({ route }) => left.push(route));
  // Set before rendering, so the card is at a table, or not, from its first render on.
  await store.dispatch(setIsInGameplay(isInGameplay));
  show(boardWith({}));
  await tap('Claim ₹500');
  await tap('Play More');
  expect(left).toEqual(routes);
  stop();
  // Unmounted first, so that the dispatch below does not update a mounted card outside act. The
  // flag is reset because later tests would share it.
  screen.unmount();
  await store.dispatch(setIsInGameplay(false));
});
