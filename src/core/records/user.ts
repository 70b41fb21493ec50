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
  emailStatus: string;
  mobile: string;
  mobileStatus: string;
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

export interface RecommendedGame {
  variantId: number;
  rank: number;
  maxPlayers: number;
  label: string;
  pointsValue: number;
  entryFee: number;
}
