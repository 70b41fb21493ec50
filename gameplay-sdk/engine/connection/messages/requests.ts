import type { PickCardSource } from '../../protocol/enums';
import type { CardGroups, OfTable, OutcomeRecord, TypedRecord } from './common';
import type {
  AutoDropReply,
  DeclareReply,
  DiscardReply,
  DropRecord,
  FinishReply,
  HandRecord,
  PickReply,
} from './moves';
import type { SplitRecord } from './offers';
import type {
  BestGroupingRecord,
  HistoryRecord,
  MeldsResult,
  ScoreBoardRecord,
  SettlementRecord,
} from './results';
import type { GameSettings, SettingsRecord } from './settings';
import type { GameInfoRecord, TableSnapshot } from './tables';
import type { RoundWaitRecord, TournamentStandingRecord } from './tournaments';

interface Exchange<Fields, Reply> {
  fields: Fields;
  reply: Reply;
}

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
  /** The scores of all deals of this game so far or, in a tournament, how the players stand. */
  getScoreBoard: Exchange<OfTable, ScoreBoardRecord | TournamentStandingRecord>;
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

/** `groupId` is not used; a private table is opened by its token. */
interface PrivateTableKey extends OfTable {
  groupId: number;
  tableToken: string;
}
