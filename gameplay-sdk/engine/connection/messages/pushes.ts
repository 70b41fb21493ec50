import type { OfTable, OutcomeRecord, TypedRecord } from './common';
import type {
  AutoDropReply,
  DeclareRecord,
  DiscardRecord,
  DropRecord,
  FinishRecord,
  HandRecord,
  PickRecord,
  TurnRecord,
} from './moves';
import type { RejoinOfferRecord, RematchOfferRecord, SplitRecord } from './offers';
import type { GameResultRecord, SettlementRecord } from './results';
import type { PlayerMetaRecord, TableConfigRecord, TableData, TableSnapshot } from './tables';
import type { RoundCompletionRecord } from './tournaments';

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
    /** `amount` is what a rebuy takes from the purse. */
    data: { insufficientBalance: boolean; isAutoRebuyEnabled: boolean; amount?: number };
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
