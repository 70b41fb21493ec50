/*
 * Describes what the server tells about a player: balance, personal data, status, analytics,
 * recommended games and login replies. The shapes are merged into the shared Replies interface
 * under action type, then method and path, and that pair decides how a reply is typed. Where a
 * reply or field is typed unknown, a reader must narrow it before use.
 */
import type {
  CHECK_PERMISSION,
  GENERATE_OTP,
  GET_SESSION,
  GET_USER_ANALYTICS_DATA,
  GET_USER_DETAILS,
  GET_USER_FIRST_CASH_LOGIN_STATUS,
  GET_USER_GAMES_RECOMMENDATION,
  GET_USER_STATUS,
  GET_USER_SUMMARY,
  LOGOUT_SESSION,
  SUBMIT_LOCATION,
  UPDATE_USER,
  VALIDATE_OTP,
  VALIDATE_TRUE_PROFILE,
} from '../actionTypes';

/** Amounts are rupees unless the name says otherwise; a reply may carry further fields. */
export interface UserSummary {
  userId: number;
  displayName: string;
  practiceChips: number;
  isPromotionAvailable: boolean;
  location: unknown;
  floatingIcons: unknown;
  realChips: {
    /** Winnings, which can be taken out. */
    withdrawable: number;
    /** Deposits. */
    added: number;
    addCashCount: number;
  };
  club: unknown;
  /**
   * Null has to be ruled out before totalAmount is read, and releasedAmount can be absent even
   * then.
   */
  bonus: { totalAmount: number; releasedAmount?: number } | null;
  referral: unknown;
  effectiveBalance: number;
  tickets: { active: number; used: number };
  userType?: number;
}

export interface UserDetails {
  userId: number;
  status: number;
  referralCode: string;
  displayName: string;
  firstName: string;
  lastName: string;
  email: string;
  /** Empty until it is known. */
  emailStatus: number | '';
  mobile: string;
  /**
   * Compare with '' to find out whether it is known; a plain truth test would take a status of 0
   * for unknown too.
   */
  mobileStatus: number | '';
}

export interface UserAnalyticsData {
  cumulativeBonusAdded: number;
  cumulativeIcAdded: number;
  instantCashAmt: number;
  bonusReleaseAmt: number;
  bonusAwardedAmt: number;
  bonusYetToExpireAmt: number;
  bonusExpiredAmt: number;
  withdrawalProcessedCount: number;
}

export interface LocationCheckResult {
  isAllowed: boolean;
  state?: string;
}

/**
 * Also the type of the built-in list in the remote defaults, so a new required field has to be
 * added to the entries there as well.
 */
export interface RecommendedGame {
  variantId: number;
  rank: number;
  maxPlayers: number;
  label: string;
  pointsValue: number;
  entryFee: number;
}

/** What the caller-identity service has told the server. */
export interface VerifiedProfile {
  /** With the country's prefix. */
  phoneNumber: string;
  firstName?: string;
}

declare module '@/core/api/replies' {
  interface Replies {
    [GET_USER_SUMMARY]: { 'GET /user/summary': UserSummary };
    [GET_USER_DETAILS]: { 'GET /user/personal': UserDetails };
    [UPDATE_USER]: { 'POST /user/personal': unknown };
    /**
     * A number, not a boolean: a comparison with true by === never holds.
     */
    [GET_USER_STATUS]: { 'POST /user/checkStatus': { isUserBlocked: number } };
    [GET_SESSION]: { 'GET /user/session': Record<string, unknown> };
    [SUBMIT_LOCATION]: { 'POST /user/location': LocationCheckResult };
    [CHECK_PERMISSION]: { 'GET /user/checkPermission': { isAllowedAnyBankWithdrawal?: boolean } };
    [GET_USER_FIRST_CASH_LOGIN_STATUS]: {
      'GET /user/firstCashAppLoginStatus': { isFirstCashLogin?: boolean };
    };
    [GET_USER_ANALYTICS_DATA]: { 'GET /user/analyticsData': UserAnalyticsData };
    [GET_USER_GAMES_RECOMMENDATION]: { 'GET /user/recommendation': RecommendedGame[] };
    [GENERATE_OTP]: { 'POST /auth/generateOtp': unknown };
    [VALIDATE_OTP]: { 'POST /auth/otpLogin': { userId: number } };
    /**
     * One action with two routes: only the first answers with the profile, so the action alone
     * does not settle the type.
     */
    [VALIDATE_TRUE_PROFILE]: {
      'POST /auth/validateTrueProfile': VerifiedProfile;
      'POST /auth/loginTrueProfile': unknown;
    };
    [LOGOUT_SESSION]: { 'POST /auth/logout': unknown };
  }
}
