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
