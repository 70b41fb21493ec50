/*
 * Runs the referral leaderboard without storing any standings. Dates follow from the clock, and
 * points from friends' sign-ups, deposits or games, so each request ranks the players anew. The
 * one lasting trace is the ledger entry of a paid prize, which also tells that it was claimed.
 * Claiming, status and the board shown to the player share the same dates and ranking.
 */
import { toPaise, toRupees } from '@money';
import { payReward } from '../api/rewards';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { gamesOf } from '../world/playedGames';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { friendsOf } from './milestones';

const scoring = { registration: 50, deed: 500 };

/** For what friends do after signing up there are more points. Nobody adds cash in the practice app. */
const deeds = {
  cash: {
    text: 'Adds cash',
    timesOf: (world: World, { userId }: Account) =>
      world.ledger
        .bookingsOf(userId)
        .filter(({ about }) => about?.kind === 'deposit')
        .map(({ at }) => at),
  },
  practice: {
    text: 'Plays a game',
    timesOf: (world: World, { userId }: Account) =>
      gamesOf(world, userId).map(({ endedAt }) => endedAt),
  },
};

/**
 * In rupees, by position: the index is the rank minus 1.
 */
export const leaderboardPrizes = [1000, 500, 250];

// The numbers by which the app knows these states.
const leaderboardStates = {
  none: 0,
  announced: 1,
  running: 2,
  unclaimed: 3,
  claimed: 4,
  lost: 5,
};

const leaderboardEvery = 28 * day;
const announcedBefore = 3 * day;

/**
 * Leaderboard 1 is thus halfway through its 14 days at the moment this is computed. The start must
 * stay fixed afterwards: taken from the moving clock each time, it would keep `lbid` at 1 for
 * good.
 */
const firstLeaderboardIn = keep(({ clock }) => clock.now() - 7 * day);

/**
 * Every four weeks there is a leaderboard. It is announced, runs for two weeks, and pays for one more; a
 * tester moves the clock to see one end.
 */
export function leaderboardIn(world: World) {
  const first = firstLeaderboardIn(world);
  // The number changes when the next leaderboard is announced, not when it starts. 24 days after
  // the first start, (24 + 3) / 28 rounds down to 0 and gives 1; after 25 days it gives 2. From
  // day 21, when claiming ends, until day 25 the old one is still current, with status none.
  const lbid = 1 + Math.floor((world.clock.now() + announcedBefore - first) / leaderboardEvery);
  const startTime = first + (lbid - 1) * leaderboardEvery;
  return {
    lbid,
    startTime,
    endTime: startTime + 14 * day,
    endClaimTime: startTime + 21 * day,
  };
}

/**
 * Players without points are left out. Equal points still get different ranks, in the order in
 * which `all()` lists the accounts, since the sort is stable.
 */
function ranking(world: World) {
  return world.accounts
    .all()
    .map((player) => ({ player, points: pointsOf(world, player) }))
    .filter(({ points }) => points > 0)
    .sort((a, b) => b.points - a.points);
}

/** Whatever friends do before the leaderboard's start or after its end does not count. */
function pointsOf(world: World, player: Account): number {
  const { startTime, endTime } = leaderboardIn(world);
  // The start counts and the end does not, so the moment at which claiming opens earns no more
  // points.
  const isDuring = (moment: number) => startTime <= moment && moment < endTime;
  const { timesOf } = deeds[world.flavour];
  // A friend brings at most 550 points: 50 for signing up and 500 once, however many deposits or
  // games follow. One who signed up before the start can still bring the 500.
  return friendsOf(world, player).reduce(
    (sum, friend) =>
      sum +
      (isDuring(friend.createdAt) ? scoring.registration : 0) +
      (timesOf(world, friend).some(isDuring) ? scoring.deed : 0),
    0,
  );
}

function isClaimOpen(world: World): boolean {
  const { endTime, endClaimTime } = leaderboardIn(world);
  const now = world.clock.now();
  return endTime <= now && now < endClaimTime;
}

/**
 * Gives 0 for a player who is not ranked. Looking up the prize at index -1 then finds undefined,
 * which the callers take as no prize.
 */
const rankOf = (world: World, player: Account): number =>
  ranking(world).findIndex((row) => row.player === player) + 1;

/**
 * Names the payment by leaderboard and player. Paying and looking up must use the same text, or a
 * claimed prize would show as unclaimed.
 */
const leaderboardPayment = (world: World, { userId }: Account) =>
  `referral leaderboard ${leaderboardIn(world).lbid} ${userId}`;

function leaderboardStatusOf(world: World, player: Account): number {
  const now = world.clock.now();
  const { startTime, endTime, endClaimTime } = leaderboardIn(world);
  if (now < startTime) return leaderboardStates.announced;
  if (now < endTime) return leaderboardStates.running;
  // Asked before the ledger, so even a claimed prize shows as none once the claim time is over.
  if (endClaimTime <= now) return leaderboardStates.none;
  if (world.ledger.find(leaderboardPayment(world, player))) return leaderboardStates.claimed;
  const hasWon = leaderboardPrizes[rankOf(world, player) - 1] !== undefined;
  return hasWon ? leaderboardStates.unclaimed : leaderboardStates.lost;
}

/** Whether there is something to look at: a leaderboard to come, or a prize to claim. */
export const isLeaderboardWaiting = (world: World, player: Account): boolean => {
  const { announced, unclaimed } = leaderboardStates;
  return [announced, unclaimed].includes(leaderboardStatusOf(world, player));
};

/** Pays the prize of a leaderboard that has ended, once and in time. */
export function claimPrize(world: World, player: Account, lbid: number) {
  const prize = leaderboardPrizes[rankOf(world, player) - 1];
  // Rank and prize are those of the current leaderboard, so a request that names another `lbid` is
  // refused.
  if (lbid !== leaderboardIn(world).lbid || !isClaimOpen(world) || prize === undefined) {
    throw new Refusal('1102', 'There is no prize for you to claim');
  }
  payReward(world, player, leaderboardPayment(world, player), {
    title: 'Referral leaderboard',
    cash: toPaise(prize),
  });
}

export function leaderboardFor(world: World, player: Account) {
  const { lbid, startTime, endTime, endClaimTime } = leaderboardIn(world);
  const userRank = rankOf(world, player);
  const prize = leaderboardPrizes[userRank - 1];
  // Everyone with points gets a row; from the fourth place on the prize is 0.
  const rows = ranking(world).map((row, index) => ({
    rank: index + 1,
    player: row.player.displayName,
    points: String(row.points),
    prize: String(leaderboardPrizes[index] ?? 0),
  }));
  return {
    lbid,
    status: leaderboardStatusOf(world, player),
    startTime: new Date(startTime).toISOString(),
    endTime: new Date(endTime).toISOString(),
    endClaimTime: new Date(endClaimTime).toISOString(),
    scoreBoard: byPosition(rows),
    prizeStructure: byPosition(
      leaderboardPrizes.map((amount, index) => ({
        position: String(index + 1),
        amount: String(amount),
      })),
    ),
    scoringMechanism: {
      'Signs up': scoring.registration,
      [deeds[world.flavour].text]: scoring.deed,
    },
    userRank,
    isRewarded: String(world.ledger.find(leaderboardPayment(world, player)) !== undefined),
    playerName: player.displayName,
    playerPoints: String(pointsOf(world, player)),
    playerPrize: String(prize ?? 0),
    totalPrizeMoney: toRupees(leaderboardPrizes.reduce((sum, each) => sum + toPaise(each), 0)),
  };
}

/**
 * Keys count from 1, so the first row is found under 1, as its rank says.
 */
const byPosition = <Row>(rows: Row[]): Record<string, Row> =>
  Object.fromEntries(rows.map((row, index) => [index + 1, row]));
