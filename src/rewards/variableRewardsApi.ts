import { VARIABLE_REWARDS } from '@/core/actionTypes';
import { apiCreator, withCatch } from '@/core/api/apiCreator';
import type { VariableRewardList } from './variableRewardsRecords';

interface ListRequest {
  interactionType: number;
  page: number;
  size: number;
  rewardPool: boolean;
}

interface ListKind {
  upcoming: boolean;
  active: boolean;
  claimed: boolean;
  allocated?: boolean;
}

const listOf = (action: string, kind: ListKind) => (request: ListRequest) =>
  apiCreator<VariableRewardList>({
    action,
    url: '/variableRewards',
    params: { ...kind, ...request },
    retry: true,
    extraParams: withCatch,
  });

const active = { upcoming: false, active: true, claimed: false, allocated: false };
const upcoming = { upcoming: true, active: false, claimed: false, allocated: false };
const claimed = { upcoming: false, active: false, claimed: true };

export const getActiveScratchCards = listOf(VARIABLE_REWARDS.activeScratchCards, active);
export const getUpcomingScratchCards = listOf(VARIABLE_REWARDS.upcomingScratchCards, upcoming);
export const getClaimedScratchCards = listOf(VARIABLE_REWARDS.claimedScratchCards, claimed);
export const getActiveSpinTheWheel = listOf(VARIABLE_REWARDS.activeSpinTheWheel, active);
export const getClaimedSpinTheWheel = listOf(VARIABLE_REWARDS.claimedSpinTheWheel, {
  ...claimed,
  allocated: false,
});

/** The rewards that belong to one event, such as a deposit. */
export const getAllocatedVariableRewards = (params: {
  interactionType: number;
  referenceId: string;
}) =>
  apiCreator<Partial<VariableRewardList>>({
    action: VARIABLE_REWARDS.allocated,
    url: '/variableRewards/allocated',
    params,
    retry: true,
    extraParams: withCatch,
  });
