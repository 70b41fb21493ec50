/** The player's balances and counters, as the API host sends them. */
export interface UserSummary {
  userId: number;
  displayName: string;
  practiceChips: number;
  isPromotionAvailable: boolean;
  location: unknown;
  floatingIcons: unknown;
  realChips: { withdrawable: number; added: number; addCashCount: number };
  club: unknown;
  bonus: unknown;
  referral: unknown;
  effectiveBalance: number;
  tickets: { active: number; used: number };
}

export interface FreeVariant {
  variantId: number;
  /** Milliseconds since 1970. Only extra free games have a time, and are announced before it begins. */
  preStartTime?: number;
  startTime?: number;
  endTime?: number;
}

export interface FreeVariants {
  /** Free games that are running now. */
  raraZaraGame: FreeVariant[];
  extraRaraZaraGame: FreeVariant[];
}

/** Whether the player may play for money where they are. */
export interface LocationCheckResult {
  isAllowed: boolean;
  state: string;
}
