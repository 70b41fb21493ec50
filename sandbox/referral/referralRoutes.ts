/*
 * Answers the app's requests about referrals: checking a code, listing invited friends, showing a
 * friend their own progress, and the leaderboard with its claim. The rules lie in the milestone
 * and leaderboard modules. Both progress routes pay what is due before they read, so a GET here
 * can book rewards.
 */
import { forEverybody, signedIn } from '../http/routes';
import { requirePermission } from '../world/permissions';
import { Refusal } from '../world/refusal';
import { inviteOf } from './invites';
import { claimPrize, leaderboardFor } from './leaderboard';
import {
  friendsOf,
  isOpen,
  milestones,
  type RewardAmount,
  reachedBy,
  rewardReferral,
} from './milestones';

/** A new player types the code before there is a session. */
export const invitationRoutes = forEverybody({
  'GET /user/referral/validate': ({ world, input }) => {
    if (!world.accounts.findByReferralCode(input.text('referral', { max: 20 }))) {
      throw new Refusal('1101', 'Invalid referral code');
    }
    return {};
  },
});

export const referralRoutes = signedIn({
  'GET /user/referral': ({ world, player }) => {
    const friends = friendsOf(world, player);
    // Games are counted when somebody asks.
    for (const friend of friends) rewardReferral(world, friend);
    // Must follow the payments above: a friend who has just reached the last milestone is no
    // longer open.
    const open = friends.filter((friend) => isOpen(world, friend));
    // Milestones are paid in order, so the count reached is where the rest begins. A friend with
    // two behind them leaves 500 + 1500 = 2000 of `icAmount` to earn.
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
    const referrer = player.referredBy && world.accounts.find(player.referredBy);
    // Also the answer when `referredBy` names no account that can be found.
    if (!referrer) return {};
    rewardReferral(world, player);
    // Here the player is the invited friend, so `inviteOf` fills in their own id and number. The
    // id is dropped, and the referrer's number, written after the spread, replaces theirs.
    const { id, ...journey } = inviteOf(world, player, 'friendReward');
    return { referralJourney: { ...journey, mobile: `+91${referrer.mobile}` } };
  },

  'GET /user/referral/leaderboard': ({ world, player }) => ({
    referralLeaderBoardProgressData: leaderboardFor(world, player),
  }),

  'POST /user/referral/leaderboard/claim': ({ world, player, input }) => {
    requirePermission(world, player, 'claimReward');
    claimPrize(world, player, input.number('lbid'));
    return { isClaimed: 'true' };
  },
});
