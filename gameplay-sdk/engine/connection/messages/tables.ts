import type { GameType, ServerTableState, UserStatus, VariantType } from '../../protocol/enums';
import type { CardGroups, OfTable, TableTimer, TypedRecord } from './common';
import type { ScoreRow } from './results';

export interface Seat {
  id: number;
  displayName: string;
  state: UserStatus;
  /** Money or chips at the table; at pool tables the score. */
  amount: number;
  /** What the house paid for the viewer's own seat, and takes back from whoever leaves. */
  given?: number;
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
  /** Whether the player has marked this game as the last one. */
  isLastGame?: boolean;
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

export interface TableConfigRecord extends TypedRecord<'user_table_config'> {
  canDropBeforeTurn: boolean;
}

export interface PlayerMetaRecord extends OfTable {
  expectedDropPoints: string;
  showDropAndMove: boolean;
  isAutoDropEnabled: 0 | 1;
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
