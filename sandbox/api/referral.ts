import { toPaise, toRupees } from '@money';
import { forEverybody, type Route, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { requirePermission } from '../world/permissions';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { payReward } from './rewards';

const timeToDeposit = 30 * day;
const reward = { icAmount: 50, bonusAmount: 100 };
const friendReward = { icAmount: 25, bonusAmount: 50 };
const none = { icAmount: 0, bonusAmount: 0 };
const scoring = { registration: 50, addCash: 500 };
export const leaderboardPrizes = [1000, 500, 250];

// The numbers by which the app knows these states.
const inviteStates = { pending: 1, completed: 2, invalid: 3 };
const missedMilestone = 4;
const leaderboardStates = { running: 2, unclaimed: 3, claimed: 4, lost: 5 };

/** Leaderboards run for two weeks; a tester moves the clock to see one end. */
export const leaderboardIn = keep(({ clock }) => ({
  lbid: 1,
  startTime: clock.now() - 7 * day,
  endTime: clock.now() + 7 * day,
  endClaimTime: clock.now() + 14 * day,
}));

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
      const referrals = friendsOf(world, player).map((friend) => inviteOf(world, friend));
      const open = referrals.filter(({ overallStatus }) => overallStatus === inviteStates.pending);
      return {
        referrals,
        stats: {
          validReferred: referrals.length,
          potentialRewardAmount: {
            icAmount: open.length * reward.icAmount,
            bonusAmount: open.length * reward.bonusAmount,
          },
        },
      };
    },

    'GET /user/myReferralProgress': ({ world, player }) => {
      const referrer = player.referredBy && world.accounts.find(player.referredBy);
      if (!referrer) return {};
      const { id, ...journey } = inviteOf(world, player);
      return { referralJourney: { ...journey, mobile: `+91${referrer.mobile}` } };
    },

    'GET /user/referral/leaderboard': ({ world, player }) => ({
      referralLeaderBoardProgressData: leaderboardFor(world, player),
    }),

    'POST /user/referral/leaderboard/claim': ({ world, player, input }) => {
      requirePermission(world, player, 'claimReward');
      const { lbid } = leaderboardIn(world);
      const prize = leaderboardPrizes[rankOf(world, player) - 1];
      if (input.number('lbid') !== lbid || !isClaimOpen(world) || prize === undefined) {
        throw new Refusal('1102', 'There is no prize for you to claim');
      }
      payReward(world, player, `referral leaderboard ${lbid} ${player.userId}`, {
        title: 'Referral leaderboard',
        cash: toPaise(prize),
      });
      return { isClaimed: 'true' };
    },
  }),
];

const friendsOf = (world: World, { userId }: Account): Account[] =>
  world.accounts.all().filter(({ referredBy }) => referredBy === userId);

/** The one milestone of an invitation is the friend's first deposit. */
function inviteOf(world: World, friend: Account) {
  const hasDeposited = friend.depositCount > 0;
  const deadline = friend.createdAt + timeToDeposit;
  const isMissed = !hasDeposited && deadline < world.clock.now();
  const { pending, completed, invalid } = inviteStates;
  const withoutDeposit = isMissed ? invalid : pending;
  const status = hasDeposited ? completed : withoutDeposit;
  return {
    id: friend.userId,
    mobile: `+91${friend.mobile}`,
    createdAt: new Date(friend.createdAt).toISOString(),
    referralStatus: { status },
    overallStatus: status,
    invalidReason: 0,
    nudgeText: 'Your welcome reward at Velquaron is waiting. Add cash and start playing!',
    action: [
      {
        status: hasDeposited ? completed : pending,
        endTime: new Date(deadline).toISOString(),
        amount: reward,
        releasedAmount: hasDeposited ? reward : none,
        referredUserRewardLimit: friendReward,
        milestone: {
          text: 'First deposit',
          subText: 'Both of you are rewarded',
          status: isMissed ? missedMilestone : status,
        },
      },
    ],
  };
}

/** Pays the player whose invitation was followed, once for each friend. */
export function rewardReferrer(world: World, friend: Account) {
  const referrer = friend.referredBy && world.accounts.find(friend.referredBy);
  if (!referrer) return;
  payReward(world, referrer, `referral of ${friend.userId}`, {
    title: 'Referral reward',
    cash: toPaise(reward.icAmount),
    bonus: toPaise(reward.bonusAmount),
  });
}

function ranking(world: World) {
  return world.accounts
    .all()
    .map((player) => ({ player, points: pointsOf(world, player) }))
    .filter(({ points }) => points > 0)
    .sort((a, b) => b.points - a.points);
}

/** Friends who sign up or add cash after the leaderboard's end no longer count. */
function pointsOf(world: World, player: Account): number {
  const { endTime } = leaderboardIn(world);
  const hasDeposited = ({ userId }: Account) =>
    world.ledger
      .bookingsOf(userId)
      .some(({ about, at }) => about?.kind === 'deposit' && at < endTime);
  return friendsOf(world, player)
    .filter(({ createdAt }) => createdAt < endTime)
    .reduce(
      (sum, friend) => sum + scoring.registration + (hasDeposited(friend) ? scoring.addCash : 0),
      0,
    );
}

function isClaimOpen(world: World): boolean {
  const { endTime, endClaimTime } = leaderboardIn(world);
  const now = world.clock.now();
  return endTime <= now && now < endClaimTime;
}

const rankOf = (world: World, player: Account): number =>
  ranking(world).findIndex((row) => row.player === player) + 1;

function leaderboardFor(world: World, player: Account) {
  const { lbid, startTime, endTime, endClaimTime } = leaderboardIn(world);
  const userRank = rankOf(world, player);
  const prize = leaderboardPrizes[userRank - 1];
  const isClaimed = world.ledger.find(`referral leaderboard ${lbid} ${player.userId}`);
  const hasEnded = endTime <= world.clock.now();
  const { running, unclaimed, claimed, lost } = leaderboardStates;
  const openStatus = prize !== undefined && isClaimOpen(world) ? unclaimed : lost;
  const endStatus = isClaimed ? claimed : openStatus;
  const rows = ranking(world).map((row, index) => ({
    rank: index + 1,
    player: row.player.displayName,
    points: String(row.points),
    prize: String(leaderboardPrizes[index] ?? 0),
  }));
  return {
    lbid,
    status: hasEnded ? endStatus : running,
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
    scoringMechanism: scoring,
    userRank,
    isRewarded: String(isClaimed !== undefined),
    playerName: player.displayName,
    playerPoints: String(pointsOf(world, player)),
    playerPrize: String(prize ?? 0),
    totalPrizeMoney: toRupees(leaderboardPrizes.reduce((sum, each) => sum + toPaise(each), 0)),
  };
}

const byPosition = <Row>(rows: Row[]): Record<string, Row> =>
  Object.fromEntries(rows.map((row, index) => [index + 1, row]));
