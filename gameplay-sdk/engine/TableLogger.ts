import { namesOf } from '../foundation/constants/namesOf';
import { Logger } from '../foundation/logger';

/** The events that have a name in the log. */
export const EventIdToNameMapping = namesOf([
  'join_game_response',
  'leaveb_response',
  'dropb_response',
  'pickb_response',
  'discardb_response',
  'finishb_response',
  'declareb_response',
  'splitb_response',
  'chat_invocationb_response',
  'start_game_response',
  'start_game_tournament_response',
  'moveb_response',
  'game_settlement_response',
  'update_table_balance_response',
  'rebuy_response',
  'rejoin_response',
  'table_settlement_response',
  'rematch_response',
  'user_table_config',
  'tie_breaker_indication',
  'round_completion_response',
  'round_wait_time_response',
  'leave_game_response',
  'pick_card_response',
  'discard_card_response',
  'sync_cards_response',
  'finish_response',
  'declare_response',
  'table_data_response',
  'table_data_tournament_response',
  'best_declaration_response',
  'card_pick_assessment_response',
  'better_formation_response',
  'change_client_connection',
  'get_discards_response',
  'get_game_details',
  'get_table_history_response',
  'get_score_board_response',
  'get_score_board_tournament_response',
  'game_info_response',
  'game_info_tournament_response',
  'game_rebuy_response',
  'game_rematch_response',
  'game_rejoin_response',
  'split_response',
  'auto_drop_response',
  'get_user_features_response',
  'cards_to_melds_response',
  'get_settings',
  'sync_user_preferences',
  'bonus_release_response',
  'player_meta_data_response',
  'players_eligible_to_rejoin',
  'show_reallocation_start_message',
  'show_reallocation_end_message',
  'table_close_response',
  'requestJoinTable',
  'requestTournamentRoundInfo',
  'requestPickCard',
  'requestDiscardCard',
  'requestBestGroup',
  'requestDropPlayer',
  'requestDropAndMovePlayer',
  'requestSendNewCardGrouping',
  'requestShowCards',
  'requestSendDeclare',
  'requestLeaveTable',
  'requestGetDiscardedCards',
  'requestGetLastDealData',
  'requestGetGameDetails',
  'requestGetTableHistory',
  'requestGetMySettings',
  'requestUpdateMySettings',
  'requestGetResultWindow',
  'requestGetCardsToMelds',
  'requestSplit',
  'requestAutoDrop',
  'requestGetScoreCard',
  'requestRematch',
  'requestRejoin',
  'requestBestDeclaration',
  'requestInvokeChat',
  'requestGetFeatures',
  'requestRebuy',
  'connectionError',
  'clearConnectionError',
]);

/** The name under which an event is logged. */
export const nameOfEvent = (id: string | undefined): string =>
  id !== undefined && Object.hasOwn(EventIdToNameMapping, id) ? id : '(unnamed event)';

/** The trail of what happened to one table, in the SDK's log. */
export class TableLogger {
  private tableId = 0;
  private gameId = 0;
  private isEnabled = true;

  setTableId(tableId: number) {
    this.tableId = tableId;
  }

  setGameId(gameId: number) {
    this.gameId = gameId;
  }

  /** Practice tables leave no trail. */
  setIsEnabled(isEnabled: boolean) {
    this.isEnabled = isEnabled;
  }

  logEvent(event: string, data?: unknown) {
    if (this.isEnabled) Logger.write(this.tableId, this.gameId, event, data || null);
  }
}
