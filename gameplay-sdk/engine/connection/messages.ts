/**
 * Everything that travels between the app and a game server.
 *
 * One socket.io connection serves all tables that a player holds on that server. Its query names
 * the session (`sessionId`, `deviceId`, `brandId`, `platform`, `appVersion`); the server takes the
 * player from the session alone. A connection that may not come in is refused with a
 * `connect_error` whose `data` is a `Refusal`; one that may hears `ready` as soon as it can ask.
 *
 * - The app asks with `request`; the acknowledgement answers exactly that request. A request that
 *   is delivered again with the same `id`, on this connection or a later one, is done once and gets
 *   the first answer again, so whoever missed an answer may simply ask again.
 * - The server tells news with `push`. Pushes of a table are numbered without a gap for each player.
 *   A number seen before is a repeat. A gap means that news was lost: ask for `getMyDetails`. Its
 *   answer names the last push that went before it, and the table it holds contains all of them.
 * - All times are durations in milliseconds, counted from the moment of sending. Pushes and answers
 *   say when that was on the server's clock, so that the app can tell how late they come.
 * - Amounts are rupees (or chips at practice tables), never with grouping commas.
 */
import type {
  GameType,
  HistoricalDeclareStatus,
  MeldType,
  PickCardSource,
  RejoinStatus,
  RematchStatus,
  ServerTableState,
  SplitStatus,
  TimerType,
  UserStatus,
  VariantType,
} from '../protocol/enums';

export * from '../protocol/enums';
export { cardsToMelds } from './melds';

export interface ClientToServerEvents {
  request: (request: GameRequest, answer: (answer: GameAnswer) => void) => void;
}

export interface ServerToClientEvents {
  /** The connection is accepted and requests are taken. Sent once for each connection. */
  ready: () => void;
  push: (push: GamePush) => void;
}

/** The query of the connection's address. */
export interface ConnectionQuery {
  sessionId: string;
  deviceId: string;
  brandId: string;
  platform: string;
  appVersion: string;
}

export type RequestName = keyof GameRequests;
export type RequestFields<Name extends RequestName> = GameRequests[Name]['fields'];
export type RequestReply<Name extends RequestName> = GameRequests[Name]['reply'];

export type GameRequest = {
  [Name in RequestName]: { id: string; name: Name; fields: RequestFields<Name> };
}[RequestName];

export type GameAnswer<Name extends RequestName = RequestName> =
  | {
      reply: RequestReply<Name>;
      sentAt: number;
      /**
       * The number of the table's last push before this answer. When the app has seen a later one,
       * the answer was overtaken and what it says about the table is old.
       */
      sequence?: number;
    }
  | { refusal: Refusal };

/** Why the server did not do what it was asked. The message may be shown to the player. */
export interface Refusal {
  code: number;
  message: string;
  /** 0 when the table that was asked for is gone. */
  tableId?: number;
}

export const REFUSAL_CODES = {
  badRequest: 1000,
  notYourTurn: 1001,
  notAtTable: 1002,
  cardNotInHand: 1003,
  discardNotAllowed: 1005,
  finishNotAllowed: 1022,
  dropNotAllowed: 1023,
  declareInvalidCardSet: 1035,
  pickNotAllowedAlreadyPicked: 1056,
  offerNotOpen: 1060,
  leaveNotAllowed: 1061,
  tableGone: 1070,
  requestInProcess: 400,
  userBlocked: 403,
  userBlockedDueToKyc: 1403,
  insufficientBalance: 5000,
  tooManyTables: 230001,
  sessionExpired: 100003,
  serverError: 500,
} as const;

export type PushName = keyof GamePushes;

export type GamePush = {
  [Name in PushName]: {
    name: Name;
    /** 0 for news about the connection itself, which is not numbered. */
    tableId: number;
    sequence: number;
    sentAt: number;
    record: GamePushes[Name];
  };
}[PushName];

interface Exchange<Fields, Reply> {
  fields: Fields;
  reply: Reply;
}

interface OfTable {
  tableId: number;
}

/** A hand as groups of card codes ("1s" to "13c", "j" for a printed joker), left to right. */
export type CardGroups = string[][];

/** What the app can ask, with the reply that says it was done. */
export interface GameRequests {
  /** Play was tapped on a game of the lobby: seats the player at a table of that game. */
  joinTable: Exchange<{ variantId: number }, TableSnapshot>;
  /** Watches a private table without taking a seat. */
  viewTable: Exchange<PrivateTableKey, TableSnapshot>;
  /** Takes a seat at a private table. */
  takeSeat: Exchange<PrivateTableKey, TableSnapshot>;
  /**
   * The table as the server knows it: after a join from elsewhere, a reconnection, a gap in the
   * pushes or any doubt. Pushes of offers that are still open (rejoin, rematch, rebuy, split) are
   * repeated right after the answer. For a table that is gone the refusal `tableGone` is given.
   */
  getMyDetails: Exchange<OfTable, TableSnapshot>;
  getMySettings: Exchange<Record<never, never>, SettingsRecord>;
  updateMySettings: Exchange<Omit<GameSettings, 'chatConfig'>, SettingsRecord>;

  /** Takes a card from the closed deck or the open pile. The hand is sent as the player holds it. */
  pickCard: Exchange<OfTable & { myCards: CardGroups; source: PickCardSource }, PickReply>;
  /** Puts a card on the open pile and ends the turn; `myCards` is the hand without it. */
  discardCard: Exchange<OfTable & { myCards: CardGroups; discardedCard: string }, DiscardReply>;
  /** Finishes with this card; `cards` are the thirteen that remain. Declaring comes next. */
  show: Exchange<OfTable & { card: string; cards: CardGroups }, FinishReply>;
  /** Lays the hand down: the finisher first, then everybody else who is still in the deal. */
  declare: Exchange<OfTable & { cards: CardGroups }, DeclareReply>;
  /** The player arranged the hand. Cards that are not theirs are ignored: the reply holds the true hand. */
  groupMyCards: Exchange<OfTable & { cards: CardGroups }, HandRecord>;
  drop: Exchange<OfTable, DropRecord>;
  /**
   * Drops and moves to another table of the same game; with `isTableSwitch` the player has dropped
   * before. The new table is announced by an `updateTable` push that names this one as `prevTableId`.
   */
  dropAndMove: Exchange<OfTable & { isTableSwitch: boolean }, DropRecord>;
  /** Drops the player when the turn comes (`accept`), or takes that wish back. */
  enableAutoDrop: Exchange<
    OfTable & { accept: boolean; stayOnCurrentGame: boolean },
    AutoDropReply
  >;
  leaveTable: Exchange<OfTable, TypedRecord<'leave_game_response'>>;
  /** The host of a private table starts the game. */
  initiateGame: Exchange<OfTable, TypedRecord<'initiate_game_response'>>;
  /** The player leaves by themselves after this game, or (`flag` false) stays after all. */
  markAsLastGame: Exchange<
    OfTable & { flag: boolean },
    TypedRecord<'mark_as_last_game_response'> & { data: 'true' | 'false' }
  >;

  /** Answers an offer to play the same opponent again. */
  rematch: Exchange<OfTable & { accept: boolean }, OutcomeRecord<'game_rematch_response'>>;
  /** Buys back into a pool game after elimination. */
  rejoin: Exchange<OfTable, OutcomeRecord<'game_rejoin_response'>>;
  /** Fills the table balance up so that the next game can be played. */
  rebuy: Exchange<OfTable, OutcomeRecord<'game_rebuy_response'>>;
  /** Looks at the offer to share the prize (`viewOnly`), or accepts or refuses it. */
  split: Exchange<OfTable & { accept: boolean; viewOnly: boolean }, SplitRecord>;

  getDiscardedCards: Exchange<
    OfTable,
    TypedRecord<'get_discards_response'> & { discardedCards: string[] }
  >;
  getGameDetails: Exchange<OfTable, GameInfoRecord>;
  /** The last deal of this table. */
  getTableHistory: Exchange<OfTable, HistoryRecord>;
  /** The scores of all deals of this game so far. */
  getScoreBoard: Exchange<OfTable, ScoreBoardRecord>;
  /** The results as they were last pushed. */
  getResultWindow: Exchange<OfTable, SettlementRecord>;
  /** The best grouping of the hand that the player holds now. */
  getBestFormation: Exchange<OfTable, BestGroupingRecord<'better_formation_response'>>;
  /** The best grouping of the hand that the player has just declared. */
  getBestDeclaration: Exchange<OfTable, BestGroupingRecord<'best_declaration_response'>>;
  /** The same for the last deal, from the table's history. */
  getBestHistoricalDeclaration: Exchange<
    OfTable,
    BestGroupingRecord<'best_historical_declaration_response'>
  >;
  /** How the groups that a player declared in the last deal were judged. */
  getInvalidCardsToMelds: Exchange<
    OfTable & { cards: CardGroups; joker: string },
    TypedRecord<'invalid_declare_reason_response'> & MeldsResult
  >;
  /** How long a qualified player waits for the next round of a tournament. */
  getRoundStartWaitTime: Exchange<OfTable, RoundWaitRecord>;
  getFeatures: Exchange<OfTable, TypedRecord<'get_user_features_response'>>;
  invokeChat: Exchange<OfTable & { chatIcon: string }, TypedRecord<'chat_invocationb_response'>>;
}

/** What the server tells without being asked. The names are those of the app's push relay. */
export interface GamePushes {
  /**
   * The table changed as a whole: a player sat down or left, the countdown to the next deal
   * started, cards were dealt, the hand was put right, or a following table has a seat for the player.
   */
  updateTable: TableData | TableSnapshot | HandRecord | TableConfigRecord;
  /** The turn passed on without a discard, or the player on turn is now on extra time. */
  startMoveTimer: TurnRecord;
  /** Another player took a card; `card` is empty when it came from the closed deck. */
  pickCard: PickRecord;
  /** A card was discarded: by another player, or by the server for a player whose time ran out. */
  discardCard: DiscardRecord;
  /** Another player finished and must now declare. */
  show: FinishRecord;
  /** A player is out of the deal, by dropping or by a wrong declaration. */
  drop: DropRecord;
  /** The finisher's declaration was right: everybody else declares now. */
  declare: DeclareRecord;
  /** Results so far, to those who have declared; to all when the deal is settled. */
  updateResultWindow: SettlementRecord;
  /** A player's balance at the table changed. */
  updateTableBalance: OfTable & { userId: number; amount: number };
  /** The whole game is over and its money is paid (pool and deals games). */
  showGameResult: GameResultRecord;

  /** What dropping would cost now and which ways out are offered. Sent whenever that changes. */
  updatePlayerMeta: PlayerMetaRecord;
  /** Whether the next player to move is connected. */
  updateNextPlayerMeta: TypedRecord<'nextplayer_meta_broadcast_response'> & {
    userId: number;
    isUserDisconnected: boolean;
  };
  /** The player's wish to drop at the next turn was set or ended by the server. */
  autoDrop: AutoDropReply;

  /** The table balance does not cover the next game. */
  askForRebuy: OfTable & {
    message: string;
    data: { insufficientBalance: boolean; isAutoRebuyEnabled: boolean };
  };
  /** An eliminated player may buy back in. */
  askForRejoin: RejoinOfferRecord;
  /** Who may buy back in, to the players who are still in the game. Ids as text. */
  playersEligibleToRejoin: string[];
  /** With `timerType`, the offer of a rematch; without, what became of it. */
  askForRematch: RematchOfferRecord | OutcomeRecord<'game_rematch_response'>;
  /** The offer to share the prize, whenever an answer changes it. */
  updateSplitWindow: SplitRecord;
  /** Two players ended level: one more deal decides. */
  tieBreakerIndication: OfTable & { success: boolean };

  /** The server looks for a table with more players. */
  showReallocationStartMessage: OfTable;
  showReallocationEndMessage: OfTable & {
    reallocationSuccess: 'true' | 'false';
    prevTableId?: number;
    newTableId?: number;
    successMessage: string;
    tableBalanceMessage: string;
  };
  /** The table is closed; everybody has to play elsewhere. */
  closeTable: TypedRecord<'table_close_response'>;
  showBonusReleaseMessage: OfTable & { bonusAmount: number };
  handleSocialEventResponse: OfTable & { message: string };
  /** The end of a tournament round for this player; `type` says what was won. */
  roundCompletionInfo: RoundCompletionRecord;
  displayMessage: OfTable & { type: string; message: string };

  /** The player's connection moved to another window or device; this one is closed right after. */
  showDoubleWindow: { type: 'change_client_connection'; message: string };
}

export interface TypedRecord<Type extends string> extends OfTable {
  type: Type;
}

/** `groupId` is not used; a private table is opened by its token. */
export interface PrivateTableKey extends OfTable {
  groupId: number;
  tableToken: string;
}

export interface TableTimer {
  baseTime: number;
  /** Empty when nothing is being waited for. */
  timerType: TimerType | '';
}

export interface Seat {
  id: number;
  displayName: string;
  state: UserStatus;
  /** Money or chips at the table; at pool tables the score. */
  amount: number;
  /** From 1. */
  position: number;
}

/** Facts about a table that every join, leave and start repeats in full. */
export interface TableData extends OfTable {
  type:
    | 'join_game_response'
    | 'take_seat_response'
    | 'leaveb_response'
    | 'start_game_response'
    | 'start_game_tournament_response'
    | 'table_data_response'
    | 'table_data_tournament_response';
  state: ServerTableState;
  currentTimer: TableTimer;
  /** The table that this one follows, for a rematch or a move. */
  prevTableId?: number;
  playerList: Seat[];
  observers: Seat[];
  /** User ids. */
  viewers: number[];
  winType: GameType;
  variantId: number;
  variantType: VariantType;
  speedVariant: 'normal' | 'turbo' | 'ultra';
  tableType: 'PRIVATE' | '';
  host: number;
  minPlayers: number;
  maxPlayers: number;
  gameId: number;
  dealId: number;
  /** Deals begun in this game; 0 before the first. */
  dealCount: number;
  totalDeals: number;
  dealer: number;
  joker: string;
  isTieBreaker: boolean;
  joiningFee: number;
  pointDenom: number;
  prizePool: number;
  winRule: string;
  fullDropPoints: number;
  askSplit: 0 | 1;
  autoDropEnabled: boolean;
  canDropBeforeTurn: boolean;
  /** A hint for the players, or an empty text. */
  message: string;
  actions: string[];
  wlMembers: number[];
  wlCount: number;
  wlPos: number;
  waitlistSize: number;
  round: number;
  totalRound: number;
  tournamentId: number;
  /** Only when cards were just dealt (`start_game_response`) and in snapshots of a deal in play. */
  playerCards?: CardGroups;
  toss?: Toss;
  closedDeckSize?: number;
  openDeckCard?: string;
  currentPlayer?: number;
}

export interface Toss {
  tossCards: { tossCard: string; userId: number; position: number }[];
  tossWinnerId: number;
}

/** A table as one player may see it, complete for the state it is in. */
export interface TableSnapshot extends TableData {
  type: 'table_data_response' | 'table_data_tournament_response';
  /** From the finish to the settlement. */
  finisher?: number;
  finishCard?: string;
  /** In settlement. */
  orderedScoreList?: ScoreRow[];
  serviceFee?: string;
  showTipsToDeclare?: '0' | '1';
  tds?: number;
  data?: string;
  /** What the player won from the whole game, once it is complete. */
  amount?: number;
}

/** Whose turn it is and how long it lasts: part of every push that passes the turn. */
export interface TurnRecord extends OfTable {
  currentPlayer: number;
  baseTime: number;
  timerType: TimerType;
}

export interface PickRecord extends OfTable {
  userId: number;
  card: string;
  /** What lies on the open pile now. */
  openDeckCard: string;
  closedDeckSize: number;
  /** 1 when the closed deck ran out and was made anew from the open pile. */
  reshuffle: 0 | 1;
}

export interface PickReply extends PickRecord {
  type: 'pick_card_response';
  success: true;
}

export interface DiscardRecord extends TurnRecord {
  userId: number;
  card: string;
}

export interface DiscardReply extends DiscardRecord {
  type: 'discard_card_response';
  success: true;
  myCards: CardGroups;
}

/** `card` lies face down at the table until the declaration is judged. */
export interface FinishRecord extends TurnRecord {
  userId: number;
  card: string;
}

export interface FinishReply extends FinishRecord {
  type: 'finish_response';
  state: ServerTableState;
  myCards: CardGroups;
}

export interface DeclareRecord extends TurnRecord {
  userId: number;
}

/**
 * A right declaration, or a loser's hand: the results so far, and `currentTimer` says how long the
 * others have. A wrong declaration that lets the others play on has `timerType` "PLAYER_MOVE" and
 * names the next player.
 */
export interface DeclareReply extends SettlementRecord, TurnRecord {
  type: 'declare_response';
  declare: boolean;
  userId: number;
  openDeckCard: string;
  currentTimer: TableTimer;
}

export interface DropRecord extends TurnRecord {
  type: 'dropb_response';
  userId: number;
  openDeckCard: string;
}

export interface HandRecord extends TypedRecord<'sync_cards_response'> {
  joker: string;
  openDeckCard: string;
  myCards: CardGroups;
}

export interface TableConfigRecord extends TypedRecord<'user_table_config'> {
  canDropBeforeTurn: boolean;
}

export interface AutoDropReply extends TypedRecord<'auto_drop_response'> {
  autoDropEnabled: boolean;
}

export interface ScoreRow {
  userId: number;
  displayName: string;
  /** Empty while the player has not declared. */
  cards: CardGroups;
  /** "Waiting" while the player has not declared. */
  result: UserStatus;
  score: number;
  totalScore: number;
  amount: number;
  declareStatus: HistoricalDeclareStatus;
}

export interface SettlementRecord extends OfTable {
  type: 'game_settlement_response' | 'declare_response';
  state: ServerTableState;
  orderedScoreList: ScoreRow[];
  serviceFee: string;
  tds: number;
  showTipsToDeclare: '0' | '1';
  /** Five pieces parted by ":"; the fourth and fifth are notes for the players. */
  data: string;
}

export interface GameResultRecord extends OfTable {
  /** What this player won from the whole game; 0 for none. */
  amount: number;
  serviceFee: string;
  tds: number;
}

export interface PlayerMetaRecord extends OfTable {
  expectedDropPoints: string;
  showDropAndMove: boolean;
  isAutoDropEnabled: 0 | 1;
}

export interface OutcomeRecord<Type extends string> extends TypedRecord<Type> {
  success: boolean;
  message: string;
}

export interface RejoinOfferRecord extends OfTable {
  rejoinStatus: RejoinStatus;
  timerType: 'REJOIN';
  baseTime: number;
  joiningFee: number;
  accountBalance: number;
  /** The player comes back with one point more. */
  maxScore: number;
  message: string;
}

export interface RematchOfferRecord extends OfTable {
  rematchStatus: RematchStatus;
  timerType: 'REMATCH';
  baseTime: number;
  message: string;
  winAmount: number;
  serviceFee: string;
  tds: number;
}

export interface SplitRecord extends TypedRecord<'split_response'> {
  success: boolean;
  splitRejected: boolean;
  splitRejectedMessage: string;
  splitData: SplitShare[];
}

export interface SplitShare {
  userId: number;
  displayName: string;
  totalScore: number;
  noOfDropsLeft: number;
  amount: number;
  splitStatus: SplitStatus;
}

export interface GameSettings {
  /** True when missed moves never drop the player. */
  autoPlayPoints: boolean;
  autoPlayPool: boolean;
  autoPlayDeal: boolean;
  /** Missed moves after which the player is dropped. */
  pointsMissMoveCount: '1' | '3';
  poolMissMoveCount: '1' | '3';
  dealMissMoveCount: '1' | '3';
  /** Hints at practice tables. */
  gameConfig: boolean;
  chatConfig: boolean;
}

export interface SettingsRecord extends GameSettings {
  type: 'sync_user_preferences' | 'update_settings';
}

export interface GameInfoRecord extends OfTable {
  type: 'game_info_response' | 'game_info_tournament_response';
  variantType: VariantType;
  variantName: string;
  round: number;
  totalRound: number;
  totalDeals: number;
  tournamentId: number;
}

export interface HistoryRecord extends TypedRecord<'get_table_history_response'> {
  joker: string;
  /** Empty when there is no earlier deal. */
  orderedScoreInfo: number[];
  orderedScoreList: ScoreRow[];
}

export interface ScoreBoardRecord extends TypedRecord<'get_score_board_response'> {
  /** Empty when there is no earlier deal. */
  orderedScoreInfo: number[];
  /** Running totals after each deal. */
  scoreBoard: { scores: DealScore[] }[];
  /** `dealCount` from 0. */
  totalDetails: { dealCount: number; scores: (DealScore & { rejoinScore: number })[] }[];
  finalTotalDetails: { userId: number; total: number }[];
}

/** How everybody stands in the tournament that is played at the table. */
export interface TournamentStandingRecord
  extends TypedRecord<'get_score_board_tournament_response'> {
  orderedScoreInfo: number[];
  scoreBoard: TournamentStanding[];
}

export interface TournamentStanding {
  userId: number;
  displayName: string;
  rank: number;
  totalScore: number;
}

export interface DealScore {
  userId: number;
  displayName: string;
  dealScore: number;
}

export interface Meld {
  cards: string[];
  valid: boolean;
  /** What the group is, as shown under it. */
  message: string;
  meld_type: MeldType;
  points: number;
}

export interface MeldsResult {
  points: number;
  /** One for each group, in order. */
  melds: Meld[];
}

export interface BestGroupingRecord<Type extends string> extends TypedRecord<Type> {
  melds: Meld[];
  myCards: CardGroups;
  bestHandPoints: string;
  bestHandText: string;
  /** Points that this grouping would have saved. */
  couldHaveSaved: string;
  couldHaveText: string;
  currentPlayer: number;
  droppedPlayers: number[];
}

export interface RoundWaitRecord extends TypedRecord<'round_wait_time_response'> {
  pollInterval: number;
  /** Milliseconds since 1970. */
  startTime: number;
  status: number;
  tableCompleted: number;
  tablesRemaining: number;
  totalTables: number;
  roundCompleted: string;
}

export interface RoundCompletionRecord extends OfTable {
  /** Cash "1", ticket "2", both "3", qualified "4", eliminated "5". */
  type: '1' | '2' | '3' | '4' | '5';
  /** "1" when the tournament is over for this player. */
  status: '0' | '1';
  message: string;
  isFinalRound: boolean;
  promo: string;
  amount: number;
  tds: number;
}
