import type { SCRATCH_CARDS, VARIABLE_REWARDS } from '@/core/actionTypes';

export interface AllocatedReward {
  rewardType?: number;
  /** Rupees, or what a ticket is called. */
  reward: number | string;
  rewardId: number | string;
  /** Days from the claim on. */
  rewardValidity?: number;
}

/** One scratch card or one spin of the wheel. */
export interface VariableReward {
  allocationId: number | string;
  configId: number | string;
  state: number;
  allocationType: number;
  expiresAt?: string;
  unlocksAt?: string;
  claimedAt?: string;
  rewardId?: number | string;
  allocatedReward?: AllocatedReward;
}

export interface VariableRewardList {
  variableRewards: VariableReward[];
  /** The segments of each wheel, by its configuration. */
  rewardPool: Record<string, { reward?: AllocatedReward }[]>;
}

export interface InfoContent {
  title: string;
  /** HTML */
  content: string;
}

/** What opening a reward has brought. */
export interface VariableRewardClaim {
  /** Sent back with the decision about a prize that was held back. */
  claimId?: string;
  rewardId?: number | string;
  /** One of `VARIABLE_REWARD_STATUS`. */
  rewardState: number;
  allocatedReward?: AllocatedReward;
}

export interface VariableRewardQuestion {
  id: number | string;
  question?: string;
  /** The texts to choose from, by their keys. */
  answers?: Record<string, string>;
  /** The key of the right answer. */
  correctAnswer: string;
}

/** Scratch cards and spins have lists of one form. */
export type RewardListName = (typeof VARIABLE_REWARDS)[
  | 'all'
  | `${'active' | 'claimed' | 'upcoming' | 'disbursed'}${'ScratchCards' | 'SpinTheWheel'}`];

declare module '@/core/api/replies' {
  interface Replies extends Record<RewardListName, { 'GET /variableRewards': VariableRewardList }> {
    [VARIABLE_REWARDS.allocated]: {
      'GET /variableRewards/allocated': Partial<Pick<VariableRewardList, 'variableRewards'>>;
    };
    [VARIABLE_REWARDS.claim]: {
      'POST /variableReward/claim': { variableReward?: VariableRewardClaim };
    };
    [VARIABLE_REWARDS.disburse]: {
      'POST /variableReward/disburse': { variableReward?: VariableRewardClaim };
    };
    [VARIABLE_REWARDS.variableRewardsQuestions]: {
      'GET /variableRewards/questions': { questions?: VariableRewardQuestion[] };
    };
    [SCRATCH_CARDS.infoContent]: { file: InfoContent };
    [VARIABLE_REWARDS.spinTheWheelModalInfo]: { file: InfoContent };
  }
}
