import type { ACTIVATE_QUEST, CLAIM_QUEST } from '@/core/actionTypes';

export interface QuestCondition {
  field: string;
  /** 1 less than, 2 greater than, 3 equal, 4 at least, 5 at most, 6 not equal. */
  operator: number;
  value: number | string;
}

/** The first of bonus, instant cash and tickets that pays something is the reward shown. */
export interface QuestReward {
  bonus?: number;
  instantCash?: number;
  tickets?: { code: string; numOfTickets: number }[];
}

export interface Quest {
  questId: number;
  title: string;
  offerText: string;
  /** 1 upcoming, 2 to activate, 3 in progress, 4 to claim, 5 claimed, 6 missed. */
  status: number;
  activationTime: string;
  expiryTime: string;
  claimTime: string;
  actionRewardId: number | string;
  reward: QuestReward;
  progress: { value: number; total: number; text: string; isVisible: boolean; updatedAt: string };
  cta: { text: string; link: number };
  claimText: string;
  additionalCtaInfo?: string;
  /** HTML; empty for a quest without terms. */
  tnc: string;
  conditions: QuestCondition[];
  metadata?: { applicableOnGameVariants?: Record<string, boolean> };
}

export interface UserQuestsData {
  quests: Quest[];
}

declare module '@/core/api/replies' {
  interface Replies {
    GET_USER_QUESTS_EarnMoney: { 'GET /v2/quests': UserQuestsData };
    GET_USER_QUESTS_GamePlay: { 'GET /v2/quests': UserQuestsData };
    GET_USER_QUESTS_BonusHour: { 'GET /v2/quests': UserQuestsData };
    [CLAIM_QUEST]: { 'POST /quests/claim': unknown };
    [ACTIVATE_QUEST]: { 'POST /quests/activate': unknown };
  }
}
