import type { GET_HOF_DATA, GET_WOW_DATA, GET_WOW_STATE } from '@/core/actionTypes';

export interface WowThemeEntry {
  key: string;
  isEnabled: boolean;
  priority: number;
}

/** Times are epoch milliseconds. */
export interface WowConfig {
  wowState?: string;
  startDateTimestamp?: number;
  endDateTimestamp?: number;
  postLiveHoursTimestamp?: number;
  /** Milliseconds left of the current phase. */
  expiryTime?: number;
  meta?: {
    nextLiveStartTime?: string | number;
    cloudAnimationEnabled?: boolean;
    diwaliPatternAnimationEnabled?: boolean;
    themes?: WowThemeEntry[];
  };
}

export interface HeldEvent extends WowConfig {
  phaseEndsAt?: number;
}

export interface WowFeatureEntry {
  feature: string;
  isEnabled: boolean;
  data: Record<string, unknown> | null;
  priority: number;
}

export interface HofRankRow {
  rank: number;
  name: string;
  amount: number;
  userId: number;
}

/** In the player's own list. */
export interface TopRank extends HofRankRow {
  /** The feature in which the place was won. */
  key: string;
}

/** The winners of the event, one list for each of its features. */
export interface HofData {
  metaData?: {
    totalParticipants?: number;
    totalWinnings?: number;
    wowStartDate?: string | number;
    wowEndDate?: string | number;
    participants?: Record<string, unknown>;
  };
  cumulativeLeaderboard?: Partial<
    Record<'first' | 'second' | 'third', { userId: number; name: string; amount: number }>
  >;
  userTopRanksData?: { data: TopRank[] };
  allWinningsLeaderboard?: { data: HofRankRow[] };
  [feature: string]: unknown;
}

declare module '@/core/api/replies' {
  interface Replies {
    [GET_WOW_STATE]: { 'GET /wow/v2/config': { wowState?: WowConfig } };
    [GET_WOW_DATA]: { 'GET /wow/userData': { wowData?: WowFeatureEntry[] } };
    [GET_HOF_DATA]: { 'GET /wow/hofData': HofData };
  }
}
