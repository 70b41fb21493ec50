/*
 * Builds the app's view of one invitation, either for the player who invited or for the friend.
 * Everything is derived from two facts: how many milestones have been paid and whether the
 * friend's time is up. Nothing is paid here, so `rewardReferral` has to run first if new progress
 * is to show.
 */
import type { Account } from '../world/accounts';
import type { World } from '../world/world';
import { deadlineOf, type Milestone, milestones, type RewardAmount, reachedBy } from './milestones';

const none: RewardAmount = { icAmount: 0, bonusAmount: 0 };

// The numbers by which the app knows these states.
const inviteStates = { pending: 1, completed: 2, invalid: 3, partiallyEarned: 4 };
/**
 * Not interchangeable with the numbers above: 4 means partially earned for an invitation, but
 * missed for a milestone.
 */
const milestoneStates = { pending: 1, completed: 2, missed: 4, locked: 5 };
const ways = { addCash: 1, games: 13 };

/** An invitation as one of the two sees it, with their own rewards. */
export function inviteOf(world: World, friend: Account, side: 'reward' | 'friendReward') {
  const reached = reachedBy(world, friend);
  // The deadline itself is already late, as it is in `rewardReferral`.
  const isLate = deadlineOf(friend) <= world.clock.now();
  const status = overallStatusOf(reached, isLate);
  // Milestones are paid in order, so the number reached is also the index of the next one. After
  // the last it is undefined, and there is no nudge.
  const next = milestones[reached];
  const isPractice = world.flavour === 'practice';
  const amountText = (amount: number) =>
    isPractice
      ? `${amount.toLocaleString('en-IN')} DuverAredu`
      : `₹${amount.toLocaleString('en-IN')}`;
  const textOf = ({ text, games }: Milestone) =>
    isPractice ? `Play ${games} ${games === 1 ? 'game' : 'games'}` : text;
  return {
    id: friend.userId,
    mobile: `+91${friend.mobile}`,
    createdAt: new Date(friend.createdAt).toISOString(),
    referralStatus: { status },
    overallStatus: status,
    invalidReason: 0,
    nudgeText:
      next && !isLate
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

function overallStatusOf(reached: number, isLate: boolean): number {
  // Asked before lateness, so that a friend who finished in time stays completed after the
  // deadline.
  if (reached === milestones.length) return inviteStates.completed;
  if (isLate) return inviteStates.invalid;
  return reached > 0 ? inviteStates.partiallyEarned : inviteStates.pending;
}

/**
 * With 2 of 4 reached, the milestones are completed, completed, pending, locked. Once the time is
 * up, the last two are missed instead.
 */
function milestoneStatusOf(index: number, reached: number, isLate: boolean): number {
  const { completed, missed, pending, locked } = milestoneStates;
  if (index < reached) return completed;
  if (isLate) return missed;
  return index === reached ? pending : locked;
}
