import { payReward, type Reward } from '../api/rewards';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { Refusal } from '../world/refusal';
import { giveTicket } from '../world/tickets';
import { keep, type World } from '../world/world';
import { progressIn, type Task } from './tasks';

/** One task with one reward, for one player: a mission, a bonus hour, a day's login and more. */
export interface Quest {
  id: string;
  opensAt: number;
  endsAt: number;
  claimUntil: number;
  /** From here on counts what the player does; missing while a quest waits to be activated. */
  startedAt?: number;
  task: Task;
  reward: Reward & { ticket?: { code: string; tournament: string; worth: number } };
  /** Pays the reward for each step that was reached, once the quest has ended. */
  paysEachStep?: boolean;
}

export type QuestState = 'upcoming' | 'waiting' | 'running' | 'done' | 'claimed' | 'missed';

const notOpen = '1801';
const notDone = '1802';
const limitReached = '1808';

const activationsIn = keep(() => new Map<string, number>());

const referenceOf = ({ userId }: Account, questId: string) => `quest ${questId} of ${userId}`;

export const activatedAt = (world: World, player: Account, questId: string): number | undefined =>
  activationsIn(world).get(referenceOf(player, questId));

export const claimedAt = (world: World, player: Account, questId: string): number | undefined =>
  world.ledger.find(referenceOf(player, questId))?.at;

/** Nothing is counted up: how a quest stands follows from the clock and from the player's records. */
export function standingOf(
  world: World,
  player: Account,
  quest: Quest,
  now: number = world.clock.now(),
) {
  const { startedAt, endsAt, task } = quest;
  const until = Math.min(endsAt, now);
  const value =
    startedAt === undefined
      ? 0
      : Math.min(task.target, progressIn(world, player, task, { since: startedAt, until }));
  const state: QuestState =
    claimedAt(world, player, quest.id) === undefined ? stateAt(now, quest, value) : 'claimed';
  return { value, state };
}

function stateAt(now: number, quest: Quest, value: number): QuestState {
  const { opensAt, endsAt, claimUntil, startedAt, task, paysEachStep } = quest;
  if (now < opensAt) return 'upcoming';
  if (now >= claimUntil) return 'missed';
  const isOver = now >= endsAt;
  if (startedAt === undefined) return isOver ? 'missed' : 'waiting';
  const isDone = paysEachStep ? isOver && value > 0 : value >= task.target;
  if (isDone) return 'done';
  return isOver ? 'missed' : 'running';
}

/** Whoever activates a quest again loses nothing. */
export function activate(world: World, player: Account, quest: Quest) {
  const { state } = standingOf(world, player, quest);
  if (state === 'upcoming' || state === 'missed') {
    throw new Refusal(notOpen, 'This mission is not open now');
  }
  if (state === 'waiting') {
    activationsIn(world).set(referenceOf(player, quest.id), world.clock.now());
  }
}

/** A claim whose answer was lost can be repeated. */
export function claim(world: World, player: Account, quest: Quest) {
  const isDone = standingOf(world, player, quest).state === 'done';
  if (isDone && !world.limits.allows(`claims of ${player.userId}`, player.claimsADay, day)) {
    throw new Refusal(limitReached, 'You have claimed enough for today');
  }
  payQuest(world, player, quest);
}

/** Pays once. What was earned earlier counts as of then. */
export function payQuest(world: World, player: Account, quest: Quest, earnedAt?: number) {
  const { state, value } = standingOf(world, player, quest, earnedAt);
  if (state === 'claimed') return;
  if (state !== 'done') throw new Refusal(notDone, 'This reward cannot be claimed now');
  payReward(world, player, referenceOf(player, quest.id), rewardAt(quest, value));
  const { ticket } = quest.reward;
  if (ticket) giveTicket(world, player, ticket.tournament, ticket.worth);
}

export function rewardAt({ reward, paysEachStep }: Quest, value: number): Reward {
  const { title, cash = 0, bonus = 0, source, lifetime } = reward;
  const times = paysEachStep ? value : 1;
  return { title, cash: cash * times, bonus: bonus * times, source, lifetime };
}
