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

/** Statuses count pending 1, in process 2 and 3, verified 4, rejected 5. */
export interface UserKycStatus {
  panStatus: number;
  bankStatus: number;
  upiStatus: number;
  voterIdStatus: number;
  aadharStatus: number;
  panUpdatedAt: string;
  panNumber: string;
  panUserName: string;
  panStatusReason: number;
  panError: unknown;
  panDob: string;
  bankUpdatedAt: string;
  bankAccountNumber: string;
  bankIFSC: string;
  bankUserName: string;
  bankStatusReason: number;
  bankError: unknown;
  upiId: string;
  upiName: string;
  upiRejectionReason: string;
  upiError: unknown;
  upiUpdatedAt: string;
  voterIdName: string;
  voterId: string;
  voterIdGeoState: string;
  voterIdError: unknown;
  voterIdRejectionReason: string;
  voterIdUpdatedAt: string;
  aadharName: string;
  aadharId: string;
  aadharGeoState: string;
  aadharError: unknown;
  aadharRejectionReason: string;
  aadharUpdatedAt: string;
  addressData: { status?: number; geoState?: string; [field: string]: unknown } | null;
}

export interface UserBonus {
  id: number;
  /** 1 cashback bonus, 2 bonus that games release step by step. */
  bonusType: number;
  totalAmount: number;
  releasedAmount: number;
  expiry: string;
  isActive: boolean;
}

export interface InstantCash {
  id: number;
  amount: number;
  expiry: string;
}

export interface UserBonusData {
  instantCashes: InstantCash[];
  bonuses: UserBonus[];
  miniStatement: unknown[];
  status: object;
}

export interface UserTicket {
  id: number;
  ticketCode: string;
  /** 1 cash, 2 tournament. */
  type: number;
  /** 0 deallocated, 1 active, 2 used, 3 missed. */
  status: number;
  expiryDate: string;
  usedDate: string | null;
  tournamentName: string;
  tournamentPrize: string;
  tournamentStartTimeDesc: string;
  ticketDescription: string;
  ticketWorth: number;
  filterType: string;
}

export interface UserTicketsData {
  tickets: UserTicket[];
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

export interface UserGift {
  giftType: string;
  rewardCode: string;
  ecAmount: number;
  bonusAmount: number;
  expiresAt: string;
  title: string;
  imageCdnPath: string;
  claimedCdnPath: string;
}

export interface FreeVariant {
  variantId: number;
  /** Epoch milliseconds; only extra free games start at a time. */
  startTime?: number;
}

export interface FreeVariantsData {
  extraRaraZaraGame: FreeVariant[];
  raraZaraGame: FreeVariant[];
}

export interface RecommendedGame {
  variantId: number;
  rank: number;
  maxPlayers: number;
  label: string;
  pointsValue: number;
  entryFee: number;
}

/** A bank account, or a UPI id, which is told by the "@" in its number. */
export interface SavedPayoutAccount {
  accountNumber: string;
  ifsc?: string;
  name?: string;
  kycStatus?: number;
}

export interface ExtractedDocument {
  name: string;
  panNumber?: string;
  dob?: string;
  errorDetails?: { code: string; message: string; beErrorCode: string } | null;
  [field: string]: unknown;
}

export interface PlayerLastGame {
  variantName: string;
  maxPlayers: number;
  entryFee: number;
  gameWon: boolean;
}

export interface PlayerProfileRecord {
  userName: string;
  isPanVerified: boolean;
  isBankVerified: boolean;
  /** Years since the player joined, while that is being celebrated. */
  mileStoneYear?: number;
  gamesWon: number;
  lastGames: PlayerLastGame[];
}
