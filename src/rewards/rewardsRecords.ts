export interface UserBonus {
  id: number;
  /** 1 cashback bonus, 2 bonus that games release step by step. */
  bonusType: number;
  totalAmount: number;
  releasedAmount: number;
  expiry: string;
  isActive: boolean;
  /** How much of it playing has released. */
  releasePercent?: number;
  /** Of the deposit that brought it. */
  promotionCode?: string;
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
  promotionCode?: string;
}

export interface UserTicketsData {
  tickets: UserTicket[];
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
  /** Epoch milliseconds. Only extra free games have a time, and are announced before it begins. */
  preStartTime?: number;
  startTime?: number;
  endTime?: number;
}

export interface FreeVariantsData {
  extraRaraZaraGame: FreeVariant[];
  raraZaraGame: FreeVariant[];
}
