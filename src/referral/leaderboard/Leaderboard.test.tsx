/*
 * Renders the leaderboard on the real store with HTTP and toasts mocked, and checks the order of
 * the ranks and the life of a claim. Each test fills `answers` with replies by URL, while `asked`
 * records the URLs requested. `open` renders the screen and waits for its first reply, so it has
 * to come before any look at the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import { LOBBY_TAB_INDEXES, REFERRAL_TAB_INDEXES } from '@/constants/lobby';
import { httpRequest } from '@/core/http/httpRequest';
import { setCurrentReferralTab } from '@/lobby/lobbyActions';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { Leaderboard } from './Leaderboard';

// Jest's Babel transform lifts these calls above the imports, so the modules imported above
// already see the mocks.
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

/**
 * One day in milliseconds: 24 × 60 × 60 × 1000.
 */
const day = 86_400_000;
const inDays = (days: number) => new Date(Date.now() + days * day).toISOString();
const row = (rank: number) => ({ rank, player: `Player ${rank}`, points: 50, prize: 10_000 });

/**
 * Ranks 2 and 3 are left out so that two places of the podium stay empty. The times put the end
 * two days in the past, and the player's own rank, 12, is not among the rows.
 */
const record = {
  lbid: 7,
  status: 3,
  startTime: inDays(-9),
  endTime: inDays(-2),
  userRank: 12,
  playerPrize: '250',
  prizeStructure: { 1: { position: '1', amount: '10000' } },
  scoreBoard: { 10: row(10), 9: row(9), 1: row(1) },
};

let answers: Record<string, () => unknown>;
const asked: string[] = [];
const open = async (changes = {}) => {
  const data = { referralLeaderBoardProgressData: { ...record, ...changes } };
  // `??=` keeps a reply that a test has set before opening.
  answers['/user/referral/leaderboard'] ??= () => ({ data });
  await render(
    <Provider store={store}>
      <Leaderboard />
    </Provider>,
  );
  // An empty async act lets pending promises settle and the resulting renders finish.
  await act(async () => {});
};

const selectTab = (tab: number) => act(async () => void store.dispatch(setCurrentReferralTab(tab)));

// The store outlives each test, so both tabs are chosen afresh; the leaderboard asks for its
// record only when both point to it. A URL without an answer gets an empty object instead of an
// error.
beforeEach(async () => {
  answers = {};
  asked.length = 0;
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    asked.push(url);
    return answers[url]?.() ?? {};
  }) as never);
  await store.dispatch(setCurrentLobbyTab(LOBBY_TAB_INDEXES.referral));
  await store.dispatch(setCurrentReferralTab(REFERRAL_TAB_INDEXES.leaderBoard));
});

it('ranks stand in order, also when places of the podium are empty', async () => {
  await open();
  const names = screen.getAllByText(/^Player \d+$/).map(({ props }) => props.children);
  expect(names).toEqual(['Player 1', 'Player 9', 'Player 10']);
  expect(screen.getByText('Congratulations! You came 12th')).toBeOnTheScreen();
});

it('a prize can be claimed until it is paid, and never again', async () => {
  await open();
  const claims = () => asked.filter((url) => url.endsWith('/claim')).length;
  // Both presses hit the same button inside one act, as a hasty double tap would. The counts below
  // show that only one request leaves per round.
  const claim = async () => {
    const button = screen.getByText(/^claim ₹250$/i);
    await act(async () => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
  };
  // The first round fails, and the button has to survive it: the second `claim` looks it up again
  // and would throw if it were gone.
  answers['/user/referral/leaderboard/claim'] = () => Promise.reject(new Error('Network Error'));
  await claim();
  expect(claims()).toBe(1);
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('did not go through'), 3000);
  answers['/user/referral/leaderboard/claim'] = () => ({ data: { isClaimed: 'true' } });
  await claim();
  // Four presses in two rounds make two requests in total.
  expect(claims()).toBe(2);
  // The red dot goes with the prize.
  expect(asked).toContain('/app/flags/highlight');
  // The next record may still be an older one.
  await selectTab(REFERRAL_TAB_INDEXES.myInvites);
  // Coming back asks for the record again, and the mocked reply still describes the prize as
  // before the claim. The button must stay away all the same.
  await selectTab(REFERRAL_TAB_INDEXES.leaderBoard);
  expect(screen.queryByText(/^claim/i)).toBeNull();
});
