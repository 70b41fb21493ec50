import { VARIABLE_REWARD_ALLOCATION, VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { serverNow } from '@/foundation/serverClock';
import type { VariableReward } from './variableRewardsRecords';

const { ACTIVE, CLAIMED, LOCKED, MISSED } = VARIABLE_REWARD_STATE;
const { SCHEDULED, REWARD } = VARIABLE_REWARD_ALLOCATION;

/** A missing or unreadable moment counts as now. */
const momentOf = (text: string | undefined, now: number): number => Date.parse(text ?? '') || now;

/** Surprises that are decided, or are just being: a list may still offer them. */
const decided = new Set<VariableReward['allocationId']>();

export function noteDecision(id: VariableReward['allocationId'], isDecided: boolean): void {
  if (isDecided) decided.add(id);
  else decided.delete(id);
}

/** How long it can be is for the server to say. */
export const canStillBeOpened = ({ state, allocationId }: VariableReward): boolean =>
  state === ACTIVE && !decided.has(allocationId);

export const filterTimeBasedActiveRewards = (reward: VariableReward): boolean =>
  reward.allocationType === SCHEDULED && canStillBeOpened(reward);

export const filterAllocationBasedActiveRewards = (reward: VariableReward): boolean =>
  reward.allocationType === REWARD && canStillBeOpened(reward);

/** Those that can be opened now: first those that come by the clock, each kind by its end. */
export function openingOrder(rewards: readonly VariableReward[]): VariableReward[] {
  const now = serverNow();
  const byEnd = (a: VariableReward, b: VariableReward) =>
    momentOf(a.expiresAt, now) - momentOf(b.expiresAt, now);
  return [
    ...rewards.filter(filterTimeBasedActiveRewards).sort(byEnd),
    ...rewards.filter(filterAllocationBasedActiveRewards).sort(byEnd),
  ];
}

/**
 * Those that can be opened come first. Missed ones keep their places among the others, around them
 * stand the locked ones before the claimed, the latest claim first.
 */
export function arrangeRewardsInOrder(rewards: readonly VariableReward[]): VariableReward[] {
  const now = serverNow();
  const others = rewards.filter(({ state }) => state !== ACTIVE);
  const rankOf = ({ state }: VariableReward) => [LOCKED, CLAIMED].indexOf(state as never);
  const movable = others
    .filter(({ state }) => state !== MISSED)
    .sort(
      (a, b) =>
        rankOf(a) - rankOf(b) ||
        (a.state === CLAIMED ? momentOf(b.claimedAt, now) - momentOf(a.claimedAt, now) : 0),
    )
    .values();
  return [
    ...rewards.filter(({ state }) => state === ACTIVE),
    ...others.map((reward) =>
      reward.state === MISSED ? reward : (movable.next().value as VariableReward),
    ),
  ];
}

/** It was never opened in its time. One without an end has all the time. */
export const hasExpired = ({ state, expiresAt }: VariableReward): boolean =>
  state !== ACTIVE && expiresAt !== undefined && Date.parse(expiresAt) < serverNow();
