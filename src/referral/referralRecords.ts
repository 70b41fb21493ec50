/*
 * Gives the shapes of the referral data and ties them to the requests that bring them. The
 * interfaces describe invites with their milestones, the player's own progress and the
 * leaderboard; the module declaration at the end adds them to Replies under action type and
 * request. All of it is types, so nothing here runs or checks a reply.
 */
import type {
  CLAIM_REFERRAL_LEADERBOARD_REWARD,
  GET_MY_REFERRAL_INVITES,
  GET_MY_REFERRAL_PROGRESS,
  GET_PRACTICE_REFERRAL_TNC,
  GET_REDIRECTION_LINK,
  GET_REFERRAL_LEADERBOARD,
  VALIDATE_REFERRAL_CODE,
} from '@/core/actionTypes';
import type { RewardAmount } from '@/quests/dailyLoginCashRecords';

export interface ReferralMilestone {
  /** 1 is still to be reached. */
  status: number;
  endTime: string;
  amount: RewardAmount;
  /**
   * Counts as 0 in getTotalEarned when missing.
   */
  releasedAmount?: RewardAmount;
  referredUserRewardLimit?: RewardAmount;
  milestone: { text: string; subText: string; status: number };
  text?: string;
  isCtaActive?: boolean;
  ctaType?: number;
}

export interface ReferralInvite {
  id: number | string;
  /** With the country's "+91" in front. */
  mobile: string;
  createdAt: string;
  referralStatus: { status: number };
  invalidReason?: number;
  action: ReferralMilestone[];
  nudgeText?: string;
}

export interface ReferralInvitesData {
  referrals: ReferralInvite[];
  stats: { validReferred: number; potentialRewardAmount: RewardAmount };
}

/** How far the player is who was referred by somebody else. */
export interface ReferralJourney {
  action: ReferralMilestone[];
  createdAt: string;
  mobile: string;
  overallStatus: number;
  invalidReason?: number;
}

export interface ReferralProgressData {
  referralJourney?: ReferralJourney;
}

/** Rows are keyed by position, "1" first. */
export interface ReferralLeaderBoardProgress {
  /**
   * Names the leaderboard in a claim; useClaim also compares it to tell one leaderboard from the
   * next.
   */
  lbid: number;
  status: number;
  startTime: string;
  endTime: string;
  endClaimTime: string;
  totalPrizeMoney: number;
  /**
   * With 0 the player's own row is left out.
   */
  userRank: number;
  playerName: string;
  playerPoints: number | string;
  playerPrize: number | string;
  prizeStructure: Record<string, { position: string; amount: string }>;
  /**
   * May be missing; ranksOf then yields an empty podium and no rows.
   */
  scoreBoard?: Record<
    string,
    { rank: number; player: string; points: number | string; prize: number | string }
  >;
  scoringMechanism: Record<string, number>;
  isRewarded: string;
}

/**
 * TypeScript merges this into the Replies interface of that module. For requests, the inner keys
 * join method and URL and have to follow the ones in referralApi.
 */
declare module '@/core/api/replies' {
  interface Replies {
    [GET_MY_REFERRAL_INVITES]: { 'GET /user/referral': ReferralInvitesData };
    [GET_MY_REFERRAL_PROGRESS]: { 'GET /user/myReferralProgress': ReferralProgressData };
    [GET_REFERRAL_LEADERBOARD]: {
      'GET /user/referral/leaderboard': {
        referralLeaderBoardProgressData?: ReferralLeaderBoardProgress;
      };
    };
    [CLAIM_REFERRAL_LEADERBOARD_REWARD]: { 'POST /user/referral/leaderboard/claim': unknown };
    [VALIDATE_REFERRAL_CODE]: { 'GET /user/referral/validate': unknown };
    [GET_REDIRECTION_LINK]: { file: { redirectionLink: string } };
    [GET_PRACTICE_REFERRAL_TNC]: { file: { tnc: string; title: string } };
  }
}
