/*
 * Runs the referral programme: rewards for a player and the friends they invited, and a recurring
 * leaderboard of those who invite. The ledger holds the progress. rewardReferral books a payment
 * for each milestone reached, and reachedBy counts those bookings, so the routes have to reward
 * first and describe afterwards. Leaderboards are not stored either; number, times, points and
 * ranks follow from the clock, the accounts and the ledger at each request.
 */
import { toPaise, toRupees } from '@money';
import { forEverybody, type Route, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { purseOf } from '../world/ledger';
import { requirePermission } from '../world/permissions';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { payReward } from './rewards';

/**
 * Counted from the moment the friend's account was created.
 */
const timeToFinish = 30 * day;

interface Milestone {
  /** What the friend must have added in all, in rupees. */
  deposits: number;
  /**
   * For the player who invited; friendReward is for the friend. Both are in rupees and become
   * paise when paid.
   */
  reward: RewardAmount;
  friendReward: RewardAmount;
  text: string;
  /** In the practice app, where nobody adds cash, and rewards are chips. */
  games: number;
}

/** They add up to what the app promises: 6000 for the player, 2000 for the friend. */
const milestones: readonly Milestone[] = [
  {
    deposits: 1,
    reward: { icAmount: 50, bonusAmount: 100 },
    friendReward: { icAmount: 0, bonusAmount: 100 },
    text: 'First deposit',
    games: 1,
  },
  {
    deposits: 1000,
    reward: { icAmount: 150, bonusAmount: 200 },
    friendReward: { icAmount: 0, bonusAmount: 300 },
    text: '₹1,000 added in all',
    games: 10,
  },
  {
    deposits: 5000,
    reward: { icAmount: 500, bonusAmount: 1000 },
    friendReward: { icAmount: 0, bonusAmount: 600 },
    text: '₹5,000 added in all',
    games: 50,
  },
  {
    deposits: 20_000,
    reward: { icAmount: 1500, bonusAmount: 2500 },
    friendReward: { icAmount: 0, bonusAmount: 1000 },
    text: '₹20,000 added in all',
    games: 200,
  },
];

interface RewardAmount {
  icAmount: number;
  bonusAmount: number;
}

const none: RewardAmount = { icAmount: 0, bonusAmount: 0 };
const scoring = { registration: 50, addCash: 500 };
/**
 * In rupees, by rank: the index is the rank minus one, so ranks below third find undefined.
 */
export const leaderboardPrizes = [1000, 500, 250];

// The numbers by which the app knows these states.
const inviteStates = { pending: 1, completed: 2, invalid: 3, partiallyEarned: 4 };
/**
 * These are milestone numbers, not invitation numbers: the two sets agree on 1 and 2 and differ
 * after that.
 */
const milestoneStates = { pending: 1, completed: 2, missed: 4, locked: 5 };
const ways = { addCash: 1, games: 13 };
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
 * Lies a week in the past when it is worked out, so leaderboard 1 is then halfway through its two
 * weeks.
 */
const firstLeaderboardIn = keep(({ clock }) => clock.now() - 7 * day);

/**
 * Every four weeks there is a leaderboard. It is announced, runs for two weeks, and pays for one more; a
 * tester moves the clock to see one end.
 */
export function leaderboardIn(world: World) {
  const first = firstLeaderboardIn(world);
  // Adding the three days switches to the next leaderboard before it starts. On day 24 after the
  // first start, 27 / 28 rounds down to 0 and the number is 1; on day 25, 28 / 28 gives number 2,
  // which starts on day 28.
  const lbid = 1 + Math.floor((world.clock.now() + announcedBefore - first) / leaderboardEvery);
  const startTime = first + (lbid - 1) * leaderboardEvery;
  return {
    lbid,
    startTime,
    endTime: startTime + 14 * day,
    endClaimTime: startTime + 21 * day,
  };
}

export const referralRoutes: Route[] = [
  // A new player types the code before there is a session.
  ...forEverybody({
    'GET /user/referral/validate': ({ world, input }) => {
      if (!world.accounts.findByReferralCode(input.text('referral', { max: 20 }))) {
        throw new Refusal('1101', 'Invalid referral code');
      }
      return {};
    },
  }),

  ...signedIn({
    'GET /user/referral': ({ world, player }) => {
      const friends = friendsOf(world, player);
      // Games are counted when somebody asks.
      for (const friend of friends) rewardReferral(world, friend);
      // Must come after the rewards above, or a milestone reached just now would still count as
      // open.
      const open = friends.filter((friend) => isOpen(world, friend));
      // Milestones are reached in order, so the count is also the index of the next one. A friend
      // with two reached leaves the last two: 500 + 1500 in cash and 1000 + 2500 in bonus.
      const left = open.flatMap((friend) => milestones.slice(reachedBy(world, friend)));
      const sumOf = (field: keyof RewardAmount) =>
        left.reduce((sum, { reward }) => sum + reward[field], 0);
      return {
        referrals: friends.map((friend) => inviteOf(world, friend, 'reward')),
        stats: {
          validReferred: open.length,
          potentialRewardAmount: {
            icAmount: sumOf('icAmount'),
            bonusAmount: sumOf('bonusAmount'),
          },
        },
      };
    },

    'GET /user/myReferralProgress': ({ world, player }) => {
      // Empty both for a player whom nobody invited and for one whose referrer is no longer found.
      const referrer = player.referredBy && world.accounts.find(player.referredBy);
      if (!referrer) return {};
      rewardReferral(world, player);
      // The invitation describes the friend, who is the player here. Their id is dropped, and the
      // mobile number is replaced by the referrer's because it comes after the spread.
      const { id, ...journey } = inviteOf(world, player, 'friendReward');
      return { referralJourney: { ...journey, mobile: `+91${referrer.mobile}` } };
    },

    'GET /user/referral/leaderboard': ({ world, player }) => ({
      referralLeaderBoardProgressData: leaderboardFor(world, player),
    }),

    'POST /user/referral/leaderboard/claim': ({ world, player, input }) => {
      requirePermission(world, player, 'claimReward');
      const { lbid } = leaderboardIn(world);
      // A player without a rank has 0, which looks up index -1 and finds undefined, so the check
      // below refuses them.
      const prize = leaderboardPrizes[rankOf(world, player) - 1];
      // The number has to be the current one, so a request left over from an earlier leaderboard
      // cannot claim a prize of this one.
      if (input.number('lbid') !== lbid || !isClaimOpen(world) || prize === undefined) {
        throw new Refusal('1102', 'There is no prize for you to claim');
      }
      // leaderboardStatusOf looks up the same reference to show the prize as claimed.
      payReward(world, player, leaderboardPayment(world, player), {
        title: 'Referral leaderboard',
        cash: toPaise(prize),
      });
      return { isClaimed: 'true' };
    },
  }),
];

const friendsOf = (world: World, { userId }: Account): Account[] =>
  world.accounts.all().filter(({ referredBy }) => referredBy === userId);

const deadlineOf = ({ createdAt }: Account): number => createdAt + timeToFinish;

/**
 * The key to a milestone's payment in the ledger; the friend's own payment has the word friend
 * added. For friend 7 and the first milestone that is "referral of 7, 0 friend". Changing the
 * wording would make paid milestones look unreached.
 */
const paidFor = (friend: Account, index: number) => `referral of ${friend.userId}, ${index}`;

/** How many milestones a friend has reached; each was paid at once. */
const reachedBy = (world: World, friend: Account): number =>
  milestones.filter((_, index) => world.ledger.find(`${paidFor(friend, index)} friend`)).length;

/**
 * Closed by either end: all milestones reached, or the deadline come.
 */
const isOpen = (world: World, friend: Account): boolean =>
  reachedBy(world, friend) < milestones.length && world.clock.now() < deadlineOf(friend);

/** An invitation as one of the two sees it, with their own rewards. */
function inviteOf(world: World, friend: Account, side: 'reward' | 'friendReward') {
  const reached = reachedBy(world, friend);
  // The deadline itself is already late, as it is in rewardReferral.
  const isLate = deadlineOf(friend) <= world.clock.now();
  const status = overallStatusOf(reached, isLate);
  // Undefined once all milestones are reached, which leaves the nudge text empty.
  const next = milestones[reached];
  const isPractice = world.flavour === 'practice';
  const amountText = (amount: number) =>
    isPractice
      ? `${amount.toLocaleString('en-IN')} DuverAredu`
      : `₹${amount.toLocaleString('en-IN')}`;
  // Practice worlds count games, so the text about deposits is replaced there.
  const textOf = ({ text, games }: Milestone) => (isPractice ? `Games played: ${games}` : text);
  return {
    id: friend.userId,
    mobile: `+91${friend.mobile}`,
    createdAt: new Date(friend.createdAt).toISOString(),
    referralStatus: { status },
    overallStatus: status,
    invalidReason: 0,
    nudgeText: next
      ? `${amountText(next.friendReward.bonusAmount)} of bonus is waiting for you at Velquaron. Your next step: ${textOf(next)}.`
      : '',
    action: milestones.map((milestone, index) => ({
      status: index < reached ? milestoneStates.completed : milestoneStates.pending,
      endTime: new Date(deadlineOf(friend)).toISOString(),
      amount: milestone[side],
      releasedAmount: index < reached ? milestone[side] : none,
      referredUserRewardLimit: milestone.friendReward,
      isCtaActive: true,
      ctaType: isPractice ? ways.games : ways.addCash,
      milestone: {
        text: textOf(milestone),
        subText: `Brings ${amountText(milestone[side].icAmount + milestone[side].bonusAmount)}`,
        status: milestoneStatusOf(index, reached, isLate),
      },
    })),
  };
}

/**
 * Completion is tested before lateness, so a friend who finished in time stays completed after the
 * deadline. One who did not becomes invalid, even with some milestones reached.
 */
function overallStatusOf(reached: number, isLate: boolean): number {
  if (reached === milestones.length) return inviteStates.completed;
  if (isLate) return inviteStates.invalid;
  return reached > 0 ? inviteStates.partiallyEarned : inviteStates.pending;
}

/**
 * With one milestone reached, the second is pending and the others are locked; after the deadline
 * all three are missed.
 */
function milestoneStatusOf(index: number, reached: number, isLate: boolean): number {
  const { completed, missed, pending, locked } = milestoneStates;
  if (index < reached) return completed;
  if (isLate) return missed;
  return index === reached ? pending : locked;
}

/** Pays both for each milestone that the friend has reached, once and in time. */
export function rewardReferral(world: World, friend: Account) {
  const referrer = friend.referredBy && world.accounts.find(friend.referredBy);
  // After the deadline nothing more is paid, even if a milestone was met in time but nobody asked
  // until later.
  if (!referrer || deadlineOf(friend) <= world.clock.now()) return;
  const hasReached = milestoneCheck(world, friend);
  for (const [index, milestone] of milestones.entries()) {
    // Stops at the first milestone not reached. This keeps the paid ones in an unbroken row from
    // the start, which reachedBy and the callers that use its count as an index depend on.
    if (!hasReached(milestone)) return;
    // Milestones paid earlier pass through here again on each call, with the same reference as
    // before.
    const reference = paidFor(friend, index);
    pay(world, referrer, reference, milestone.reward);
    pay(world, friend, `${reference} friend`, milestone.friendReward);
  }
}

/**
 * Reads the bookings once and returns a test that the caller applies to each milestone.
 */
function milestoneCheck(world: World, friend: Account): (milestone: Milestone) => boolean {
  const bookings = world.ledger.bookingsOf(friend.userId);
  if (world.flavour === 'practice') {
    // Counts bookings for joining a table, so a game counts from the join and not from its end.
    const played = bookings.filter(
      ({ about }) => about?.kind === 'table' && about.step === 'join',
    ).length;
    return ({ games }) => played >= games;
  }
  // Adds up the moves of all deposits. The ledger keeps paise, so the milestone's rupees are
  // converted before comparing.
  const added = bookings
    .filter(({ about }) => about?.kind === 'deposit')
    .flatMap(({ moves }) => moves)
    .reduce((sum, { amount }) => sum + amount, 0);
  return ({ deposits }) => added >= toPaise(deposits);
}

function pay(
  world: World,
  player: Account,
  reference: string,
  { icAmount, bonusAmount }: RewardAmount,
) {
  const title = 'Referral reward';
  // A cash world keeps cash and bonus apart. Elsewhere both become one sum in chips: the first
  // milestone brings the referrer 50 + 100 = 150.
  if (world.flavour === 'cash') {
    payReward(world, player, reference, {
      title,
      cash: toPaise(icAmount),
      bonus: toPaise(bonusAmount),
      source: 'referral',
    });
    return;
  }
  const to = purseOf(player.userId, 'chips');
  world.ledger.book({
    reference,
    reason: title,
    moves: [{ from: 'house/rewards', to, amount: toPaise(icAmount + bonusAmount) }],
    about: { kind: 'reward', title },
  });
}

/**
 * Players without points are left out and so have no rank. Those with equal points keep the order
 * of the accounts, and each gets a rank of their own.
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
  // The start belongs to the leaderboard, the end does not.
  const isDuring = (moment: number) => startTime <= moment && moment < endTime;
  const hasDeposited = ({ userId }: Account) =>
    world.ledger
      .bookingsOf(userId)
      .some(({ about, at }) => about?.kind === 'deposit' && isDuring(at));
  // Signing up and depositing are judged apart. A friend who does both within the time brings 50 +
  // 500 = 550, one who signed up earlier but deposits now brings 500, and further deposits add
  // nothing.
  return friendsOf(world, player).reduce(
    (sum, friend) =>
      sum +
      (isDuring(friend.createdAt) ? scoring.registration : 0) +
      (hasDeposited(friend) ? scoring.addCash : 0),
    0,
  );
}

function isClaimOpen(world: World): boolean {
  const { endTime, endClaimTime } = leaderboardIn(world);
  const now = world.clock.now();
  // Claims open at the very moment the leaderboard ends, so the ranks can no longer change through
  // new sign-ups or deposits.
  return endTime <= now && now < endClaimTime;
}

/**
 * findIndex gives -1 for a player not in the ranking, so 0 means no rank.
 */
const rankOf = (world: World, player: Account): number =>
  ranking(world).findIndex((row) => row.player === player) + 1;

/**
 * The number in the reference gives each leaderboard a payment of its own for the same player.
 */
const leaderboardPayment = (world: World, { userId }: Account) =>
  `referral leaderboard ${leaderboardIn(world).lbid} ${userId}`;

/**
 * The order of the tests matters: each relies on the earlier ones having failed, and a claimed
 * prize is found before the rank is asked for.
 */
function leaderboardStatusOf(world: World, player: Account): number {
  const now = world.clock.now();
  const { startTime, endTime, endClaimTime } = leaderboardIn(world);
  if (now < startTime) return leaderboardStates.announced;
  if (now < endTime) return leaderboardStates.running;
  if (endClaimTime <= now) return leaderboardStates.none;
  if (world.ledger.find(leaderboardPayment(world, player))) return leaderboardStates.claimed;
  const hasWon = leaderboardPrizes[rankOf(world, player) - 1] !== undefined;
  return hasWon ? leaderboardStates.unclaimed : leaderboardStates.lost;
}

function leaderboardFor(world: World, player: Account) {
  const { lbid, startTime, endTime, endClaimTime } = leaderboardIn(world);
  const userRank = rankOf(world, player);
  const prize = leaderboardPrizes[userRank - 1];
  // Everybody with points gets a row; from the fourth rank on, the prize is shown as 0.
  const rows = ranking(world).map((row, index) => ({
    rank: index + 1,
    player: row.player.displayName,
    points: String(row.points),
    prize: String(leaderboardPrizes[index] ?? 0),
  }));
  // Points and prizes go out as text, while the rank stays a number and is 0 for a player without
  // points. The total comes to 1000 + 500 + 250 = 1750 rupees.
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
    scoringMechanism: { 'Signs up': scoring.registration, 'Adds cash': scoring.addCash },
    userRank,
    isRewarded: String(world.ledger.find(leaderboardPayment(world, player)) !== undefined),
    playerName: player.displayName,
    playerPoints: String(pointsOf(world, player)),
    playerPrize: String(prize ?? 0),
    totalPrizeMoney: toRupees(leaderboardPrizes.reduce((sum, each) => sum + toPaise(each), 0)),
  };
}

/**
 * Turns a list into an object with keys from 1, so the first row stands under 1. An empty list
 * gives an empty object.
 */
const byPosition = <Row>(rows: Row[]): Record<string, Row> =>
  Object.fromEntries(rows.map((row, index) => [index + 1, row]));
