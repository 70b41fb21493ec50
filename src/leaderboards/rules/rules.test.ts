/*
 * Checks the leaderboard rules on data built in memory: which list a board lands in and in what
 * order, what the icon reports, how prizes are read and summed, and how ranks are paged. Small
 * builders make boards, groups and prize bands with times relative to the moment of the call, so
 * the results do not depend on the date. The first test also writes claim times to the app's
 * store, because the sorting reads them from there and not from the board.
 */
import { store } from '@/store';
import { setGameplayLeaderboardClaimTime } from '../leaderboardsApi';
import type { GameplayLb, GameplayLbGroup, LbPrizeRange } from '../leaderboardsRecords';
import { getPrizeAmount, getPrizeList, getTotalLbEarnings, getWinningAmount } from './prizes';
import { getUserRankDetails } from './ranks';
import { getRankTableData } from './rankTable';
import { getCurrentLbData, getStructuredLeaderboards } from './sorting';

const minute = 60_000;
const fromNow = (minutes: number) => Date.now() + minutes * minute;

/**
 * The times are the same for each status, because the sorting into lists goes by status and reward
 * and reads none of them.
 */
const board = (id: number, status: string, reward?: string): GameplayLb => ({
  id,
  status,
  startTime: fromNow(-60),
  endTime: fromNow(-30),
  claimStartTime: fromNow(-30),
  claimEndTime: fromNow(30),
  totalParticipants: 20,
  reward: reward ? { id, status: reward } : undefined,
  scoreBoard: {},
  cohorts: `cohort ${id}`,
});

/**
 * The changes are spread last, so a test can override the parent's times or its joined value.
 */
const group = (id: number, boards: GameplayLb[], changes: object = {}): GameplayLbGroup => ({
  parentLeaderboard: {
    id,
    name: 'Evening boards',
    imageUrl: '',
    joined: 'JOINED',
    startTime: fromNow(-60),
    endTime: fromNow(60),
    ...changes,
  },
  leaderboards: Object.fromEntries(boards.map((each) => [each.id, each])),
  prizeStructure: [],
});

const cash = (start: number, end: number, amount: number, bonus = 0): LbPrizeRange => ({
  start,
  end,
  reward: { instantCashList: [{ amount }], bonusList: [{ bonusAmountLimit: bonus }] },
});

const ids = (boards: { id: number }[]) => boards.map(({ id }) => id);

test('what can be played or claimed stands before what is past', async () => {
  // It is the status EXPIRED that keeps this board from being claimable; isClaimable does not read
  // claimEndTime.
  const missed = { ...board(2, 'EXPIRED', 'UNCLAIMED'), claimEndTime: fromNow(-1) };
  const groups = [
    group(1, [
      board(1, 'COMPLETED', 'NA'),
      missed,
      board(3, 'COMPLETED', 'CLAIMED'),
      board(4, 'COMPLETED', 'CLAIMED'),
      board(5, 'COMPLETED', 'UNCLAIMED'),
      board(6, 'RUNNING'),
      board(7, 'UPCOMING'),
    ]),
    group(2, [board(8, 'UPCOMING'), board(9, 'UPCOMING'), board(10, 'PAUSED')]),
  ];
  // A claim four minutes old still counts as just made; one of five minutes does not, because the
  // comparison is strict.
  await store.dispatch(setGameplayLeaderboardClaimTime(3, fromNow(-4)));
  await store.dispatch(setGameplayLeaderboardClaimTime(4, fromNow(-5)));
  const sorted = getStructuredLeaderboards(groups);
  // 8, 6 and 5 are open or claimable, in reverse, and 3 follows as just claimed. 7 and 9 are
  // upcoming but not first in their group, and 10 is neither open nor ended.
  expect(ids(sorted.leaderboardsList)).toEqual([8, 6, 5, 3]);
  expect(ids(sorted.completedOrExpiredLeaderboards)).toEqual([2, 1, 4]);
  expect(ids(sorted.allPastLeaderboards)).toEqual([5, 4, 3, 2, 1]);
  expect(sorted.cohortList).toEqual(['cohort 6', 'cohort 8']);
  expect(sorted.leaderboardsList[0]?.parentLeaderboard.id).toBe(2);
});

test.each([
  ['a running group', { startTime: fromNow(-5) }, [true, true, false, false]],
  ['one that is not joined', { joined: 'NOT_JOINED' }, [true, false, false, false]],
  ['one that is to come', { startTime: fromNow(5) }, [true, true, true, true]],
  ['one that is over', { endTime: fromNow(-5) }, [false, false, false, false]],
])('the icon tells of %s', (_what, changes, expected) => {
  // The board has yet to start although its status is RUNNING: the icon goes by the group's times,
  // and the board is found by its endTime.
  const ahead = { ...board(1, 'RUNNING'), startTime: fromNow(5), endTime: fromNow(50) };
  const current = getCurrentLbData([group(1, [ahead], changes)]);
  const { isRunning, isRunningJoined, isUpcoming, isUpcomingJoined } = current;
  expect([isRunning, isRunningJoined, isUpcoming, isUpcomingJoined]).toEqual(expected);
  expect(current.runningLeaderboard?.id).toBe(isRunning ? 1 : undefined);
});

test('prizes follow the bands', () => {
  const bands = [cash(1, 1, 1000, 500), cash(2, 5, 100.1), { start: 6, end: 9 }];
  expect([0, 1, 5, 6, 10].map((rank) => getPrizeAmount(bands, rank))).toEqual([
    0, 1000, 100.1, 0, 0,
  ]);
  // 1000 + 500 for the first rank and 4 × 100.1 for ranks 2 to 5; the band without a reward adds
  // nothing.
  expect(getWinningAmount(bands)).toBe('₹1,900.40');
  // Puts the amounts in quotes, bonusAmountLimit included, to show that amounts sent as text are
  // added and not joined.
  const asText = JSON.parse(JSON.stringify(bands).replace(/("\w*mount\w*":)([\d.]+)/g, '$1"$2"'));
  expect(getWinningAmount(asText)).toBe('₹1,900.40');
  const first = { rank: 1, score: 12.5, playerName: 'Asha' };
  expect(getPrizeList({ 1: first }, bands)).toEqual({
    1: { name: 'Asha', amount: '₹1,000', pnts: 12.5 },
    2: { name: '2nd Prize', amount: '₹100.10' },
    3: { name: '3rd Prize', amount: '₹100.10' },
  });
});

test('claimed prizes add up to whole paise', () => {
  const won = (id: number, rank: number, reward = 'CLAIMED') => ({
    ...board(id, 'COMPLETED', reward),
    scoreBoard: { [rank]: { rank, score: 1, playerName: 'Asha', self: true } },
  });
  const played = group(4, [won(1, 1), won(2, 2), won(3, 1, 'UNCLAIMED')]);
  // In floating point 0.1 + 0.2 is 0.30000000000000004, so the exact check below passes only if
  // the sum is rounded. The unclaimed board would have made it 0.4.
  played.prizeStructure = [cash(1, 1, 0.1), cash(2, 2, 0.2)];
  expect(getTotalLbEarnings([played], 4)).toBe(0.3);
  expect(getTotalLbEarnings([played], 5)).toBe(0);
});

test('the rank table has seven rows on a page, after the podium', () => {
  const scores = Object.fromEntries(
    Array.from({ length: 20 }, (_, place) => {
      const rank = place + 1;
      return [rank, { rank, score: 100 - rank, playerName: `P${rank}`, self: rank === 12 }];
    }),
  );
  const ranksOn = (page: number) =>
    getRankTableData(scores, page, []).listItems.map(([cell]) => cell?.textDisplay);
  // Pages count from 0 and begin at rank 4 + 7 × page: 18 on page 2, where three ranks are left,
  // and 25 on page 3, past the last of 20.
  expect([0, 2, 3].map(ranksOn)).toEqual([[4, 5, 6, 7, 8, 9, 10], [18, 19, 20], []]);
  expect(getUserRankDetails(scores)).toMatchObject({ rank: 12, playerName: 'P12' });
  expect(getUserRankDetails({}).rank).toBe(0);
});
