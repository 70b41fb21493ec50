import { toPaise } from '@money';
import { payReward } from '../api/rewards';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { gamesOf } from '../world/playedGames';
import type { World } from '../world/world';

const timeToFinish = 30 * day;

export interface Milestone {
  /** What the friend must have added in all, in rupees. */
  deposits: number;
  reward: RewardAmount;
  friendReward: RewardAmount;
  text: string;
  /** In the practice app, where nobody adds cash, and rewards are DuverAredu. */
  games: number;
}

/** They add up to what the app promises: 6000 for the player, 2000 for the friend. */
export const milestones: readonly Milestone[] = [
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
    text: 'Add ₹1,000 in all',
    games: 10,
  },
  {
    deposits: 5000,
    reward: { icAmount: 500, bonusAmount: 1000 },
    friendReward: { icAmount: 0, bonusAmount: 600 },
    text: 'Add ₹5,000 in all',
    games: 50,
  },
  {
    deposits: 20_000,
    reward: { icAmount: 1500, bonusAmount: 2500 },
    friendReward: { icAmount: 0, bonusAmount: 1000 },
    text: 'Add ₹20,000 in all',
    games: 200,
  },
];

export interface RewardAmount {
  icAmount: number;
  bonusAmount: number;
}

export const friendsOf = (world: World, { userId }: Account): Account[] =>
  world.accounts.all().filter(({ referredBy }) => referredBy === userId);

export const deadlineOf = ({ createdAt }: Account): number => createdAt + timeToFinish;

const paidFor = (friend: Account, index: number) => `referral of ${friend.userId}, ${index}`;

/** How many milestones a friend has reached; each was paid at once. */
export const reachedBy = (world: World, friend: Account): number =>
  milestones.filter((_, index) => world.ledger.find(`${paidFor(friend, index)} friend`)).length;

export const isOpen = (world: World, friend: Account): boolean =>
  reachedBy(world, friend) < milestones.length && world.clock.now() < deadlineOf(friend);

/** Pays both for each milestone that the friend has reached, once and in time. */
export function rewardReferral(world: World, friend: Account) {
  const referrer = friend.referredBy && world.accounts.find(friend.referredBy);
  if (!referrer || deadlineOf(friend) <= world.clock.now()) return;
  const hasReached = milestoneCheck(world, friend);
  for (const [index, milestone] of milestones.entries()) {
    if (!hasReached(milestone)) return;
    const reference = paidFor(friend, index);
    pay(world, referrer, reference, milestone.reward);
    pay(world, friend, `${reference} friend`, milestone.friendReward);
  }
}

function milestoneCheck(world: World, friend: Account): (milestone: Milestone) => boolean {
  if (world.flavour === 'practice') {
    const played = gamesOf(world, friend.userId).length;
    return ({ games }) => played >= games;
  }
  const added = world.ledger
    .bookingsOf(friend.userId)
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
  // DuverAredu lie where cash does in the other app, and know no bonus.
  const isCash = world.flavour === 'cash';
  payReward(world, player, reference, {
    title,
    cash: toPaise(isCash ? icAmount : icAmount + bonusAmount),
    bonus: toPaise(isCash ? bonusAmount : 0),
    source: 'referral',
  });
}
