/*
 * Ties each kind of news that a table can receive to the shape of its data, borrowing the shapes
 * from the connection's messages. Answers to requests and pushes from the server end up in one
 * list, so the engine can handle both as a TableReply. That type swaps the server's type and state
 * for the kind's own name and an engine state, and lets any news carry a running sub-state or a
 * previous table.
 */
import type {
  GamePushes,
  GameRequests,
  RoundCompletionRecord,
  ScoreBoardRecord,
  TableData,
  TableSnapshot,
  TournamentStandingRecord,
} from '../connection/messages';
import type { GameTableRunningState } from '../protocol/enums';
import { CUSTOM_REQUEST_RESPONSE_TYPE } from '../protocol/names';
import type { TableCommon } from './tableState';

/**
 * Looked up by request name, so a request renamed or dropped in the connection's messages shows up
 * here as a compile error.
 */
type Reply<Name extends keyof GameRequests> = GameRequests[Name]['reply'];

export type ReallocationState = TableCommon['reallocationState'];

/** What a table can hear, by the kind of the news. */
interface TableReplies {
  join_game_response: TableData;
  take_seat_response: TableData;
  leaveb_response: TableData;
  start_game_response: TableData;
  start_game_tournament_response: TableData;
  table_data_response: TableSnapshot;
  table_data_tournament_response: TableSnapshot;
  sync_cards_response: Reply<'groupMyCards'>;
  /**
   * Narrowed to one member of the push union. Otherwise the Omit in TableReply would keep only the
   * fields that all members share.
   */
  user_table_config: Extract<GamePushes['updateTable'], { type: 'user_table_config' }>;

  moveb_response: GamePushes['startMoveTimer'];
  pick_card_response: Reply<'pickCard'>;
  pickb_response: GamePushes['pickCard'];
  discard_card_response: Reply<'discardCard'>;
  discardb_response: GamePushes['discardCard'];
  finish_response: Reply<'show'>;
  finishb_response: GamePushes['show'];
  declare_response: Reply<'declare'>;
  declareb_response: GamePushes['declare'];
  dropb_response: GamePushes['drop'];
  auto_drop_response: Reply<'enableAutoDrop'>;
  player_meta_data_response: GamePushes['updatePlayerMeta'];
  nextplayer_meta_broadcast_response: GamePushes['updateNextPlayerMeta'];

  game_settlement_response: GamePushes['updateResultWindow'];
  table_settlement_response: GamePushes['showGameResult'];
  update_table_balance_response: GamePushes['updateTableBalance'];
  tie_breaker_indication: GamePushes['tieBreakerIndication'];
  bonus_release_response: GamePushes['showBonusReleaseMessage'];
  best_declaration_response: Reply<'getBestDeclaration'>;

  rebuy_response: GamePushes['askForRebuy'];
  game_rebuy_response: Reply<'rebuy'>;
  rejoin_response: GamePushes['askForRejoin'];
  game_rejoin_response: Reply<'rejoin'>;
  /**
   * The pushed value is wrapped under a name of its own, because a reply is an object that also
   * carries type and state.
   */
  players_eligible_to_rejoin: { playersEligible: GamePushes['playersEligibleToRejoin'] };
  /**
   * Takes just those members of the push whose timerType is a string.
   */
  rematch_response: Extract<GamePushes['askForRematch'], { timerType: string }>;
  game_rematch_response: Reply<'rematch'>;

  round_wait_time_response: Reply<'getRoundStartWaitTime'>;
  round_completion_response: RoundCompletionRecord & { playerTournamentStatus: string };

  get_discards_response: Reply<'getDiscardedCards'>;
  game_info_response: Reply<'getGameDetails'>;
  game_info_tournament_response: Reply<'getGameDetails'>;
  get_table_history_response: Reply<'getTableHistory'>;
  get_score_board_response: ScoreBoardRecord;
  get_score_board_tournament_response: TournamentStandingRecord;

  leave_game_response: Reply<'leaveTable'>;
  mark_as_last_game_response: Reply<'markAsLastGame'>;
  table_close_response: GamePushes['closeTable'];
  social_event_response: GamePushes['handleSocialEventResponse'];
  show_reallocation_start_message: GamePushes['showReallocationStartMessage'];
  show_reallocation_end_message: ReallocationState;
  [CUSTOM_REQUEST_RESPONSE_TYPE.showReallocationMessage]: ReallocationState;
}

export type TableReplyType = keyof TableReplies;

/**
 * One piece of news as the engine takes it. The state is one of the engine's own states, and news
 * without a state leave the table where it is.
 */
export type TableReply<Type extends TableReplyType = TableReplyType> = {
  /**
   * Builds one object type for each kind and then joins them through the index at the end.
   * Checking type therefore narrows the other fields to that kind, and TableReply without an
   * argument covers every kind. The server's state is omitted first because its numbering differs:
   * server 5 is a deal, engine 5 is running.
   */
  [Each in Type]: Omit<TableReplies[Each], 'type' | 'state'> & {
    type: Each;
    state?: number;
    runningSubState?: GameTableRunningState;
    /** The table that this one follows. */
    prevTableId?: number;
  };
}[Type];
