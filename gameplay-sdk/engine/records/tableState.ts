/*
 * Defines the record that the app keeps for one live table and builds its blank form. Data that
 * holds in every state sits in common, while most states have a slot of their own beside it, and
 * currentState tells which of them applies. Slots stay filled after their state has passed, so a
 * reader has to check the state or an expiry before relying on them. The initial record fills
 * every required field with a neutral value, which spares readers tests for a missing slot.
 */
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import type {
  BestGroupingRecord,
  PlayerMetaRecord,
  ScoreBoardRecord,
  ScoreRow,
  TableData,
  TableTimer,
  Toss,
  TournamentStanding,
} from '../connection/messages';
import {
  GAME_TABLE_RUNNING_STATES,
  type GameTableRunningState,
  type GameTableStateName,
  PICK_CARD_SOURCE,
  type PickCardSource,
  type RejoinStatus,
  type RematchStatus,
  SHOW_TIPS_TO_DECLARE,
} from '../protocol/enums';

/** An expiry is a moment of this device's clock in milliseconds since 1970; 0 means none. */
type Expiry = number;

/**
 * The blank table holds an alert with code 0, no text and expiry 0 instead of null, so its fields
 * can be read at any time.
 */
export interface TableAlert {
  alertCode: number;
  message: string;
  expiry: Expiry;
}

/** What holds for a table in every state. */
export interface TableCommon
  extends Pick<
    TableData,
    | 'actions'
    | 'autoDropEnabled'
    | 'canDropBeforeTurn'
    | 'dealCount'
    | 'dealId'
    | 'dealer'
    | 'gameId'
    | 'host'
    | 'isTieBreaker'
    | 'joiningFee'
    | 'joker'
    | 'maxPlayers'
    | 'minPlayers'
    | 'observers'
    | 'playerList'
    | 'pointDenom'
    | 'prizePool'
    | 'round'
    | 'speedVariant'
    | 'tableId'
    | 'tableType'
    | 'totalDeals'
    | 'totalRound'
    | 'tournamentId'
    | 'variantId'
    | 'viewers'
    | 'waitlistSize'
    | 'winRule'
    | 'fullDropPoints'
    | 'wlCount'
    | 'wlMembers'
    | 'wlPos'
  > {
  /**
   * Read as a flag: maySplit takes 0 as no offer and any other number as an offer, and then checks
   * the split record for an answer or a refusal.
   */
  askSplit: number;
  /** A variant type, or 0 while the table is unknown. */
  variantType: number;
  variantName: string;
  isPracticeGame: boolean;
  alertMessage: TableAlert;
  /**
   * Not enough by itself to ask the player. mustRebuy also wants automatic rebuy off and the
   * balance sufficient.
   */
  showRebuy: boolean;
  /**
   * Automatic rebuy starts as true in the blank record, so mustRebuy stays false until data with
   * that flag off has arrived.
   */
  rebuyResponse: {
    insufficientBalance: boolean;
    isAutoRebuyEnabled: boolean;
    rebuyMessage: string;
    /** 0 where the server doesn't name it. */
    rebuyAmount: number;
  };
  /**
   * The outcome of a rebuy, apart from the offer above. mustRebuy does not look at it.
   */
  gameRebuyResponse: { success: boolean };
  /**
   * Null in the status or in the success means that nothing is known yet, which differs from a
   * status of 0 (disable) and from a failure (false).
   */
  rematchResponse: {
    rematchStatus: RematchStatus | null;
    timerType: string;
    rematchSuccess: boolean | null;
    rematchMessage: string;
    rematchTimerExpiry: Expiry;
  };
  discardedCards: string[];
  /**
   * A tableId of 0 goes with an empty history, as in the blank record.
   */
  previousTableHistory: {
    joker: string;
    orderedScoreList: ScoreRow[];
    orderedScoreInfo: number[];
    tableId: number;
  };
  previousDealsHistory: Pick<
    ScoreBoardRecord,
    'orderedScoreInfo' | 'scoreBoard' | 'totalDetails'
  > & {
    /** Empty for a player without a total. */
    finalTotalDetails: Partial<ScoreBoardRecord['finalTotalDetails'][number]>[];
    tournamentScoreBoard: TournamentStanding[];
  };
  /**
   * The blank values differ in type: the points are the string '0', which is truthy, and
   * isAutoDropEnabled is the number 0, not a boolean.
   */
  playerMetaData: Pick<
    PlayerMetaRecord,
    'expectedDropPoints' | 'showDropAndMove' | 'isAutoDropEnabled'
  >;
  isReallocationInProgress: boolean;
  /**
   * Until reallocationSuccess leaves null there is no outcome, and both table ids are 0. The
   * balance message is the exception, since it starts with a default text.
   */
  reallocationState: {
    reallocationSuccess: boolean | null;
    newTableId: number;
    prevTableId: number;
    successMessage: string;
    tableBalanceMessage: string;
  };
  isTableClosed: boolean;
  isLastGame: boolean;
  /**
   * The userId is null while no next player is known, so the disconnected flag says something only
   * together with an id.
   */
  nextPlayerMeta: { userId: number | null; isUserDisconnected: boolean };
}

/**
 * The timer gives durations and the expiry gives the moment of the end, so the beginning can be
 * worked out. With an expiry of 1,030,000 and a full time of 30,000 the clock began at 1,000,000,
 * which is how isSameTurn tells a later turn from this one.
 */
interface Countdown {
  currentTimer: TableTimer;
  currentTimerExpiry: Expiry;
}

/**
 * The player, the sub-state and the clock together identify a turn. isSameTurn compares these
 * three to decide whether a waiting move still counts, so they have to be updated together.
 */
export interface TableRunning extends Countdown {
  /**
   * Compared with the user's own id to see whether it is their turn; 0 stands for nobody.
   */
  currentPlayer: number;
  playerBaseTime: number;
  closedDeckSize: number;
  openDeckCard: string;
  /** The hand itself is kept in the table's hand-deck record. */
  myCards: string[][];
  pickedCard: string;
  discardedCard: string;
  pickDiscardUserId: number;
  pickCardSource: PickCardSource;
  /**
   * Moves from pick to discard within one turn, and a pick that was still waiting is then no
   * longer due.
   */
  runningSubState: GameTableRunningState;
  isServerDiscard: boolean;
  reshuffleData: { expiry: Expiry; isVisible: boolean };
}

/**
 * Holds both the results of a deal and the offer to rejoin. The offer can outlast its deal, so its
 * expiry decides whether it still stands.
 */
interface TableSettlement {
  bestDeclaration: Pick<
    BestGroupingRecord<string>,
    | 'bestHandPoints'
    | 'bestHandText'
    | 'couldHaveSaved'
    | 'couldHaveText'
    | 'currentPlayer'
    | 'droppedPlayers'
    | 'melds'
    | 'myCards'
  >;
  gameJoker: string;
  scoreWindowHeaderData: { gameId: number };
  showScoreWindow: boolean;
  orderedScoreList: ScoreRow[];
  serviceFee: string;
  /**
   * A string of '0' or '1', to be compared with SHOW_TIPS_TO_DECLARE.
   */
  showTipsToDeclare: string;
  tds: number;
  /**
   * mayRejoin ignores this flag and judges by rejoinResponse alone.
   */
  showRejoin: boolean;
  rejoinResponse: {
    accountBalance: number;
    baseTime: number;
    joiningFee: number;
    maxScore: number;
    message: string;
    /** -1 without an offer. */
    rejoinStatus: RejoinStatus | -1;
    timerType: string;
    /**
     * Must lie in the future for mayRejoin. The initial 0 has long passed, so a blank table offers
     * nothing.
     */
    rejoinBaseTimeExpiry: Expiry;
    playersEligible: string[];
  };
  showTieBreaker: boolean;
  isTableSettled: boolean;
  settlementMessage: string[];
  bonusAmount: number;
  roundCompletionInfo: {
    tournamentCompleteStatus: string;
    roundCompletionMessage: string;
    playerTournamentStatus: string;
    isFinalRound: boolean;
    promoTicketWon: string;
    amountWon: number;
  };
  /**
   * The poll interval starts at 30000 while the other numbers start at 0, so there is a usable
   * interval before any round data has arrived.
   */
  roundStartInfo: {
    pollInterval: number;
    startTime: number;
    status: number;
    tablesCompleted: number;
    tablesRemaining: number;
    totalTables: number;
    roundCompletedMessage: string;
  };
}

/** All that the app knows of one live table. The engine replaces the record; nobody edits it in place. */
export interface TableStateData {
  /**
   * The only value in which two blank tables differ, as initialTableState takes nothing else.
   */
  WSUrl: string;
  hasLeftTable: boolean;
  isDroppedByAutoDrop: boolean;
  common: TableCommon;
  /**
   * A name, not a number. Names do not sort in the order of a game ('finish' comes before
   * 'running'), so look up their numbers in GAME_TABLE_STATES to compare them, as isDealUnderWay
   * does.
   */
  currentState: GameTableStateName;
  /**
   * This state has no data of its own, and the type forbids adding any.
   */
  ready: Record<string, never>;
  timerRunning: Countdown;
  toss: Countdown & Toss;
  running: TableRunning;
  /**
   * The userId is 0 until somebody shows. It is part of the stage that isStillDue compares, so a
   * show by anyone ends the moves that waited from before it.
   */
  finish: { finishCard: string; userId: number };
  declare: { userId: number };
  settlement: TableSettlement;
  /** The amount is -1 until it is known what the player took from the table. */
  complete: { amount: number; isNewGameAcknowledged: boolean };
}

/**
 * Makes new objects on every call, so the three slots that use it never share a timer.
 */
const countdown = (): Countdown => ({
  currentTimer: { baseTime: 0, timerType: '' },
  currentTimerExpiry: 0,
});

/** A table about which the server has said nothing yet. */
export const initialTableState = (WSUrl: string): TableStateData => ({
  WSUrl,
  hasLeftTable: false,
  isDroppedByAutoDrop: false,
  common: {
    actions: [],
    askSplit: 0,
    autoDropEnabled: false,
    canDropBeforeTurn: false,
    dealCount: 0,
    dealId: 0,
    dealer: 0,
    gameId: 0,
    isTieBreaker: false,
    joiningFee: 0,
    joker: '',
    host: 0,
    tableType: '',
    minPlayers: 0,
    maxPlayers: 0,
    alertMessage: { alertCode: 0, message: '', expiry: 0 },
    playerList: [],
    viewers: [],
    observers: [],
    wlMembers: [],
    wlCount: 0,
    wlPos: 0,
    waitlistSize: 0,
    tableId: 0,
    showRebuy: false,
    rebuyResponse: {
      insufficientBalance: false,
      isAutoRebuyEnabled: true,
      rebuyMessage: '',
      rebuyAmount: 0,
    },
    rematchResponse: {
      rematchStatus: null,
      timerType: '',
      rematchSuccess: null,
      rematchMessage: '',
      rematchTimerExpiry: 0,
    },
    gameRebuyResponse: { success: false },
    isPracticeGame: false,
    discardedCards: [],
    variantId: 0,
    variantType: 0,
    variantName: '',
    previousTableHistory: { joker: '', orderedScoreList: [], orderedScoreInfo: [], tableId: 0 },
    previousDealsHistory: {
      orderedScoreInfo: [],
      scoreBoard: [],
      tournamentScoreBoard: [],
      totalDetails: [],
      finalTotalDetails: [],
    },
    prizePool: 0,
    pointDenom: 0,
    playerMetaData: { expectedDropPoints: '0', showDropAndMove: false, isAutoDropEnabled: 0 },
    round: 0,
    totalRound: 0,
    totalDeals: 0,
    tournamentId: 0,
    isReallocationInProgress: false,
    reallocationState: {
      reallocationSuccess: null,
      newTableId: 0,
      prevTableId: 0,
      successMessage: '',
      tableBalanceMessage: GamePlayMessages.reallocationSuccessfulDefaultMessage,
    },
    winRule: '',
    fullDropPoints: 0,
    isTableClosed: false,
    isLastGame: false,
    speedVariant: 'normal',
    nextPlayerMeta: { userId: null, isUserDisconnected: false },
  },
  currentState: 'new',
  ready: {},
  timerRunning: countdown(),
  toss: { ...countdown(), tossCards: [], tossWinnerId: 0 },
  running: {
    ...countdown(),
    currentPlayer: 0,
    playerBaseTime: 0,
    closedDeckSize: 0,
    openDeckCard: '',
    myCards: [[]],
    pickedCard: '',
    discardedCard: '',
    pickDiscardUserId: 0,
    pickCardSource: PICK_CARD_SOURCE.close,
    runningSubState: GAME_TABLE_RUNNING_STATES.pick,
    isServerDiscard: false,
    reshuffleData: { expiry: 0, isVisible: false },
  },
  finish: { finishCard: '', userId: 0 },
  declare: { userId: 0 },
  settlement: {
    bestDeclaration: {
      bestHandPoints: '',
      bestHandText: '',
      couldHaveSaved: '',
      couldHaveText: '',
      currentPlayer: 0,
      droppedPlayers: [],
      melds: [],
      myCards: [[]],
    },
    gameJoker: '',
    scoreWindowHeaderData: { gameId: 0 },
    showScoreWindow: false,
    orderedScoreList: [],
    serviceFee: '',
    showTipsToDeclare: SHOW_TIPS_TO_DECLARE.hide,
    tds: 0,
    showRejoin: false,
    rejoinResponse: {
      accountBalance: 0,
      baseTime: 0,
      joiningFee: 0,
      maxScore: 0,
      message: '',
      rejoinStatus: -1,
      timerType: '',
      rejoinBaseTimeExpiry: 0,
      playersEligible: [],
    },
    showTieBreaker: false,
    isTableSettled: false,
    settlementMessage: [],
    bonusAmount: 0,
    roundCompletionInfo: {
      tournamentCompleteStatus: '',
      roundCompletionMessage: '',
      playerTournamentStatus: '',
      isFinalRound: false,
      promoTicketWon: '',
      amountWon: 0,
    },
    roundStartInfo: {
      pollInterval: 30000,
      startTime: 0,
      status: 0,
      tablesCompleted: 0,
      tablesRemaining: 0,
      totalTables: 0,
      roundCompletedMessage: '',
    },
  },
  complete: { amount: -1, isNewGameAcknowledged: false },
});
