import type { GET_NON_ADD_CASH_USER_DLC_DETAILS, GET_USER_DLC_QUEST } from '@/core/actionTypes';
import type { QuestCondition } from './questsRecords';

export interface RewardAmount {
  /** Extra cash. */
  icAmount?: number;
  bonusAmount?: number;
}

interface DlcPrimaryAction {
  id: string | number;
  status: number;
  amount: RewardAmount;
  activationTime: string;
  expiryTime: string;
}

interface DlcSecondaryAction {
  id: string | number;
  status: number;
  taskStatus: number;
  amount: RewardAmount;
  actionType: number;
  /** 1 counts in `count`, 2 adds up the field of `data` that `aggregatorField` names. */
  aggregatorType: number;
  aggregatorValue: number;
  aggregatorField: string;
  count: number;
  data: Record<string, number>;
  ctaLink: number;
  ctaText: string;
  expiryTime: string;
  conditions: QuestCondition[];
}

export interface DlcDay {
  /** The day that the server counts as today. */
  isActive: boolean;
  primaryAction?: DlcPrimaryAction;
  secondaryAction?: DlcSecondaryAction;
}

export interface DlcQuest {
  id: string | number;
  title: string;
  name: string;
  overallStatus: number;
  offerText: string;
  /** HTML */
  tnc: string;
  isDlcActive: boolean;
  actionRewardsData: DlcDay[];
}

/** The offer for players who have never deposited. */
export interface NonAddCashDlcDetails {
  addCashCount: number;
  title: string;
  days: readonly string[];
  ctaLink: number;
  ctaText: string;
  /** HTML */
  tnc: string;
}

declare module '@/core/api/replies' {
  interface Replies {
    [GET_USER_DLC_QUEST]: { 'GET /quests/user': DlcQuest[] };
    [GET_NON_ADD_CASH_USER_DLC_DETAILS]: { file: NonAddCashDlcDetails };
  }
}
