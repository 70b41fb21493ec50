import { toRupees } from '@money';
import type { Account } from '../world/accounts';
import { variants } from '../world/variants';
import { keep, type World } from '../world/world';
import type { LoginDay } from './dailyLogin';
import type { Mission } from './missions';
import { type Quest, type QuestState, rewardAt, standingOf } from './quest';
import { doesCount, type GameRule, type Task } from './tasks';

/** As the app numbers the states of missions, and the buttons beside them. */
const missionStates: Record<QuestState, { status: number; text?: string }> = {
  upcoming: { status: 1, text: 'Upcoming' },
  waiting: { status: 2 },
  running: { status: 3 },
  done: { status: 4, text: 'Claim' },
  claimed: { status: 5, text: 'Claimed' },
  missed: { status: 6, text: 'Missed' },
};

/** Where a task is done, and the words on the way there. */
const ways: Record<Task['measure'], { link: number; text: string; unit: string; type: number }> = {
  login: { link: 13, text: 'Play Now', unit: '', type: 3 },
  games: { link: 13, text: 'Play Now', unit: 'games played', type: 3 },
  streak: { link: 13, text: 'Play Now', unit: 'games won in a row', type: 3 },
  stakes: { link: 13, text: 'Play Now', unit: 'rupees played', type: 3 },
  minutes: { link: 13, text: 'Play Now', unit: 'minutes played', type: 3 },
  deposits: { link: 1, text: 'Add Cash', unit: 'rupees added', type: 1 },
  kyc: { link: 10, text: 'Verify Now', unit: 'verified', type: 2 },
};

const families = { points: 'Points', pool: 'Pool', deals: 'Deals' };
const equalTo = 3;

export function missionRecord(world: World, player: Account, mission: Mission) {
  const { state, value } = standingOf(world, player, mission);
  const { id, kind, offerText, task, paysEachStep, tnc = '' } = mission;
  const { ticket } = mission.reward;
  const { status, text } = missionStates[state];
  const way = ways[task.measure];
  const { title, cash = 0, bonus = 0 } = rewardAt(mission, paysEachStep ? value : 1);
  return {
    questId: Number(id),
    title,
    offerText,
    status,
    activationTime: momentText(mission.opensAt),
    expiryTime: momentText(mission.endsAt),
    claimTime: momentText(mission.claimUntil),
    actionRewardId: id,
    reward: {
      bonus: toRupees(bonus),
      instantCash: toRupees(cash),
      tickets: ticket ? [{ code: ticket.code, numOfTickets: 1 }] : [],
    },
    progress: {
      value,
      total: task.target,
      text: `${value}/${task.target} ${way.unit}`,
      isVisible: task.target > 1,
      updatedAt: new Date(lastChange(world, player, id, value)).toISOString(),
    },
    cta: { text: text ?? way.text, link: way.link },
    claimText: kind === 'BonusHour' ? 'Claim' : '',
    ...(kind === 'GamePlay' && { additionalCtaInfo: `Win ₹${toRupees(bonus + cash)}` }),
    tnc,
    conditions: conditionsOf(task.games),
    metadata: { applicableOnGameVariants: variantsFor(task.games) },
  };
}

const progressIn = keep(() => new Map<string, { value: number; at: number }>());

/** When the app could first have seen this progress. */
function lastChange(world: World, { userId }: Account, missionId: string, value: number): number {
  const seen = progressIn(world);
  const key = `${userId} ${missionId}`;
  const last = seen.get(key);
  if (last?.value === value) return last.at;
  const at = world.clock.now();
  seen.set(key, { value, at });
  return at;
}

/** Missions that are open at any time have neither a beginning nor an end. */
const momentText = (moment: number): string =>
  moment > 0 && Number.isFinite(moment) ? new Date(moment).toISOString() : '';

function conditionsOf(rule?: GameRule) {
  if (!rule) return [];
  const winType = rule.currency === 'cash' ? 'Cash' : 'Practice';
  return [
    { field: 'winType', operator: equalTo, value: winType },
    ...(rule.family
      ? [{ field: 'gameVariant', operator: equalTo, value: families[rule.family] }]
      : []),
  ];
}

const variantsFor = (rule?: GameRule): Record<string, boolean> =>
  Object.fromEntries(
    variants
      .filter((variant) => rule && doesCount(variant, rule))
      .map(({ variantId }) => [variantId, true]),
  );

/** As the app numbers the states of a day's login and task. */
const dayStates: Record<QuestState, number> = {
  upcoming: 1,
  waiting: 1,
  running: 2,
  done: 3,
  claimed: 4,
  missed: 5,
};
/** A login is there to be claimed as soon as its day has begun. */
const loginStates = { ...dayStates, done: dayStates.running };
const taskProgress: Record<QuestState, number> = {
  upcoming: 1,
  waiting: 1,
  running: 1,
  done: 2,
  claimed: 2,
  missed: 3,
};
const counts = 1;
const addsUp = 2;

export function loginDayRecord(world: World, player: Account, { login, task }: LoginDay) {
  const now = world.clock.now();
  const { measure, target, games } = task.task;
  const { value, state } = standingOf(world, player, task);
  const way = ways[measure];
  const isSum = measure === 'stakes' || measure === 'deposits';
  const sums: Record<string, number> = isSum ? { amount: value } : {};
  return {
    isActive: login.opensAt <= now && now < login.endsAt,
    primaryAction: {
      id: login.id,
      status: loginStates[standingOf(world, player, login).state],
      amount: amountOf(login),
      activationTime: momentText(login.opensAt),
      expiryTime: momentText(login.endsAt),
    },
    secondaryAction: {
      id: task.id,
      status: dayStates[state],
      taskStatus: taskProgress[state],
      amount: amountOf(task),
      actionType: way.type,
      aggregatorType: isSum ? addsUp : counts,
      aggregatorValue: target,
      aggregatorField: 'amount',
      count: isSum ? 0 : value,
      data: sums,
      ctaLink: way.link,
      ctaText: way.text,
      // Only a task that has begun runs out.
      expiryTime: state === 'waiting' || state === 'upcoming' ? '' : momentText(task.endsAt),
      conditions: conditionsOf(games),
    },
  };
}

const amountOf = ({ reward: { cash = 0, bonus = 0 } }: Quest) => ({
  icAmount: toRupees(cash),
  bonusAmount: toRupees(bonus),
});
