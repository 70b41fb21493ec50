import type { TournamentFilterType } from '../../foundation/constants/tournaments';

/** A tournament as the list gives it. Times are milliseconds since 1970. */
export interface TournamentRecord {
  displayName: string;
  /** See `TOURNAMENT_STATUS_MAP`. */
  status: number;
  prize: number;
  prizeString: string;
  prizeType: number;
  entryFee: number;
  entryFeeString: string;
  entryFeeType: number;
  maxDealsPerRound: number;
  totalPlayers: number;
  registeredPlayers: number;
  waitlistedPlayers: number;
  registrationStartsAt: number;
  registrationEndsAt: number;
  startsAt: number;
  /** Starts when it is full rather than at a time. */
  isSitAndGo: boolean;
  ticketPresent: boolean;
  image?: string;
  tagDetails?: { type: string; text: string };
  filters: TournamentFilterType[];
  userStatus: {
    /** -1 not registered, 0 joined, above 0 the place on the waiting list. */
    waitlistPosition: number;
    isEliminated?: boolean;
  };
  userJoiningDetails?: TournamentJoiningDetails;
  userWinnerDetails?: TournamentWin;
  metadata?: { footerMessage?: string; bannerImage?: string; winnerCount?: number };
  groupId?: number;
  tournamentGroupTypeId?: number;
  groupCommission?: number;
  isPrizePoolUpdated?: boolean;
  isPrizePoolGuaranteed?: boolean;
  isEntryRestrictedDueToExclusiveFreeTrn?: boolean;
}

/** What the player has won. */
export interface TournamentWin {
  prizeType: number;
  amount: number;
  amountString: string;
}

interface TournamentJoiningDetails {
  ticketUsed?: boolean;
}

export interface TournamentFilter {
  filterType: TournamentFilterType;
  filterDisplayName: string;
}

export interface TournamentList {
  tournaments?: Record<string, TournamentRecord>;
  order?: number[];
  availableFilters?: TournamentFilter[];
}

export interface TournamentWithdrawal {
  filters?: TournamentFilterType[];
  userJoiningDetails?: TournamentJoiningDetails;
}

export interface TournamentJoin extends TournamentWithdrawal {
  /** The record spells it `waitlistPosition`. */
  waitListPosition: number;
}

interface TournamentPrize {
  amount: number;
  amountString: string;
}

/** Winners and prizes, by position and by round. */
export interface TournamentDetailsRecord {
  winners?: Record<string, TournamentPrize & { displayName: string }>;
  prizes?: Record<string, Record<string, TournamentPrize & { totalPlayers: number }>>;
  metadata?: { addWinningsToDeposit?: boolean };
}

/** The reminders that the player asked for, by tournament. */
export type TournamentReminders = Record<string, { isRemindMeClicked: boolean; expiry: number }>;

/** By the kind of tournament. */
export type TournamentFAQs = Record<
  string,
  {
    question: string;
    answer: string;
    /** The tournament's commission stands in for `identifier` in the answer. */
    shouldUpdateAnswer?: boolean;
    identifier?: string;
  }[]
>;
