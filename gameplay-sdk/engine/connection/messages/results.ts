import type {
  HistoricalDeclareStatus,
  MeldType,
  ServerTableState,
  UserStatus,
} from '../../protocol/enums';
import type { CardGroups, OfTable, TypedRecord } from './common';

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

interface DealScore {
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
