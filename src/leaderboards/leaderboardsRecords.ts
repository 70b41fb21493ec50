import type {
  CLAIM_GAMEPLAY_LEADERBOARD_REWARD,
  GET_GAMEPLAY_LEADERBOARDS,
  JOIN_GAMEPLAY_LEADERBOARD,
} from '@/core/actionTypes';

interface ParentLeaderboard {
  id: number;
  name: string;
  imageUrl: string;
  joined: string;
  startTime: number;
  endTime: number;
}

export interface LbScoreEntry {
  rank: number;
  score: number;
  playerName: string;
  /** Marks the player's own entry. */
  self?: boolean;
}

export interface LbPrizeRange {
  start: number;
  end: number;
  reward?: { instantCashList?: { amount: number }[]; bonusList?: { bonusAmountLimit: number }[] };
}

export interface GameplayLb {
  id: number;
  status: string;
  startTime: number;
  endTime: number;
  claimStartTime: number;
  claimEndTime: number;
  totalParticipants: number;
  reward?: { id: number; status: string };
  /** By rank. */
  scoreBoard: Record<string, LbScoreEntry>;
  cohorts: string;
}

/** A player joins the group once; its boards share one prize structure. */
export interface GameplayLbGroup {
  parentLeaderboard: ParentLeaderboard;
  leaderboards: Record<string, GameplayLb>;
  prizeStructure: LbPrizeRange[];
}

/** A board with what its group says for all of them, as screens get it. */
export interface Leaderboard extends GameplayLb {
  parentLeaderboard: ParentLeaderboard;
  prizeStructure: LbPrizeRange[];
}

declare module '@/core/api/replies' {
  interface Replies {
    [GET_GAMEPLAY_LEADERBOARDS]: { 'GET /leaderboard/getGameplayLeaderboards': GameplayLbGroup[] };
    [JOIN_GAMEPLAY_LEADERBOARD]: { 'POST /leaderboard/joinGameplayLeaderboard': unknown };
    [CLAIM_GAMEPLAY_LEADERBOARD_REWARD]: { 'POST /leaderboard/claim': unknown };
  }
}
