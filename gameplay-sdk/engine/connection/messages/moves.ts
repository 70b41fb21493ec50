import type { ServerTableState, TimerType } from '../../protocol/enums';
import type { CardGroups, OfTable, TableTimer, TypedRecord } from './common';
import type { SettlementRecord } from './results';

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
  /** Empty for everybody else until the hand is declared. */
  card: string;
}

export interface FinishReply extends FinishRecord {
  type: 'finish_response';
  state: ServerTableState;
  myCards: CardGroups;
}

export interface DeclareRecord extends TurnRecord {
  userId: number;
  finishCard: string;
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

export interface AutoDropReply extends TypedRecord<'auto_drop_response'> {
  autoDropEnabled: boolean;
}
