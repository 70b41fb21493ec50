/*
 * Describes the reward records that the server sends and ties each reward request to the type of
 * its reply. The records are plain data; rewardHistory.ts sorts the bonuses and tickets by their
 * amounts, flags and dates, and rewardsReducer.ts keeps the replies.
 */
import type {
  CLAIM_FREE_VARIANTS,
  CLAIM_TOKENIZATION_REWARD,
  CLAIM_USER_GIFT,
  CLAIM_USER_REWARDS,
  GET_FREE_VARIANTS,
  GET_USER_BONUS,
  GET_USER_GIFT,
  GET_USER_TICKETS,
} from '@/core/actionTypes';

export interface UserBonus {
  id: number;
  /** 1 cashback bonus, 2 bonus that games release step by step. */
  bonusType: number;
  totalAmount: number;
  /**
   * Once this equals totalAmount and the bonus is no longer active, the history lists it as
   * claimed.
   */
  releasedAmount: number;
  expiry: string;
  /**
   * Not enough to tell that a bonus can be used: the history still lists an active one as missed
   * when it expired with nothing released.
   */
  isActive: boolean;
  /** How much of it playing has released. */
  releasePercent?: number;
  /** Of the deposit that brought it. */
  promotionCode?: string;
}

export interface InstantCash {
  id: number;
  amount?: number;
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
  /**
   * Outweighs an active status: a ticket past this date is no longer offered for use.
   */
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
  /** Epoch milliseconds. Extra free games are announced before their time begins. */
  preStartTime?: number;
  startTime?: number;
  endTime?: number;
}

/**
 * Only the extra games carry times; the others come with nothing but their id.
 */
export interface FreeVariantsData {
  extraRaraZaraGame: FreeVariant[];
  raraZaraGame: Pick<FreeVariant, 'variantId'>[];
}

/**
 * Adds to the shared Replies interface by declaration merging. Each inner key is the method and
 * path of the request, so it has to match the one used in rewardsApi.ts.
 */
declare module '@/core/api/replies' {
  interface Replies {
    [GET_USER_BONUS]: { 'GET /user/bonus': UserBonusData };
    [GET_USER_TICKETS]: { 'GET /user/ticket': UserTicketsData };
    [GET_USER_GIFT]: { 'GET /user/gifts': UserGift[] };
    [CLAIM_USER_GIFT]: { 'POST /user/gifts': unknown };
    [GET_FREE_VARIANTS]: { 'GET /v2/user/gifts/getFreeVariants': FreeVariantsData };
    [CLAIM_FREE_VARIANTS]: { 'POST /user/gifts/claimFreeVariant': unknown };
    [CLAIM_USER_REWARDS]: { 'POST /claimReward': unknown };
    [CLAIM_TOKENIZATION_REWARD]: {
      'GET /user/claimTokenizationReward': {
        /**
         * Both the result and its fields may be absent, so a reader has to allow for a reply
         * without an amount.
         */
        result?: { bonusAmount?: number; userBonusList?: object[] };
      };
    };
  }
}
