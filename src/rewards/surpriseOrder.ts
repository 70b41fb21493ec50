import { VARIABLE_REWARD_ALLOCATION, VARIABLE_REWARD_STATE } from '@/constants/rewards';
import type { VariableReward } from './variableRewardsRecords';

const { ACTIVE, CLAIMED, LOCKED, MISSED } = VARIABLE_REWARD_STATE;
const { SCHEDULED, REWARD } = VARIABLE_REWARD_ALLOCATION;

/** A missing or unreadable moment counts as now. */
const momentOf = (text: string | undefined, now: number): number => Date.parse(text ?? '') || now;

export const filterTimeBasedActiveRewards = ({ allocationType, state }: VariableReward): boolean =>
  allocationType === SCHEDULED && state === ACTIVE;

export const filterAllocationBasedActiveRewards = ({
  allocationType,
  state,
}: VariableReward): boolean => allocationType === REWARD && state === ACTIVE;

/** Those that can be opened now: first those that come by the clock, each kind by its end. */
export function openingOrder(rewards: readonly VariableReward[]): VariableReward[] {
  const now = Date.now();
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
  const now = Date.now();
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

/** Its time is over. One without an end has all the time. */
export const hasExpired = ({ expiresAt }: VariableReward): boolean =>
  expiresAt !== undefined && Date.parse(expiresAt) < Date.now();

export const canStillBeOpened = ({ state, expiresAt }: VariableReward): boolean =>
  state === ACTIVE && Date.parse(expiresAt ?? '') > Date.now();
