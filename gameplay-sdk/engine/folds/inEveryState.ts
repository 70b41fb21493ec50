/*
 * Applies the news that mean the same in whatever state the table is. A lookup by reply type leads
 * to a fold that patches the common, settlement, running or complete section and leaves
 * currentState alone. handleCommonStateData is the way in. It also forgets the last deal when a
 * first turn arrives, whereas the start-of-game folds do so themselves before they take in new
 * data. Score lists and the rejoin message pass through masking helpers before they are stored.
 */
import { TABLE_ALERT_MESSAGE_CODES, TIME_CONSTANTS } from '../../foundation/constants/tableTimes';
import {
  maskPlayerDisplayName,
  maskPlayerDisplayNameInScoreBoard,
  maskPlayersDisplayNameInMessage,
} from '../../foundation/utils/displayNames';
import { GAME_TABLE_STATES } from '../protocol/enums';
import { CUSTOM_REQUEST_RESPONSE_TYPE } from '../protocol/names';
import type { ReallocationState, TableReply } from '../records/tableReplies';
import type { TableStateData } from '../records/tableState';
import {
  change,
  type Fold,
  type Folds,
  foldBy,
  getExpiryTimeStamp,
  type Moment,
  pick,
  readNumber,
} from './change';
import { getOrderedFinalTotalDetails } from './finalTotals';
import { foldSnapshot } from './foldSnapshot';
import {
  alert,
  noRejoin,
  resetPreviousDealData,
  resultsIn,
  updateCommonStateData,
  updateSettlementMessage,
  withPlayer,
} from './tableData';

/**
 * Goes through text, so 7 and '7' both give 7. A missing value becomes the text 'undefined' and so
 * NaN, which is stored as it is.
 */
const readInteger = (value: unknown): number => Number.parseInt(`${value}`, 10);

/**
 * The amount is an argument of its own because table_settlement_response sends it as amount, while
 * rematch_response sends winAmount, which must first be read as a number.
 */
const settled = (
  table: TableStateData,
  { serviceFee, tds }: { serviceFee: string; tds: number },
  amount: number,
): TableStateData =>
  change(table, {
    settlement: { serviceFee, tds: readNumber(tds), isTableSettled: true },
    complete: { amount },
  });

/**
 * Touches only seats and rules, where updateCommonStateData would also rewrite the alert, the host
 * and much else. A reply without a playerList empties the seats.
 */
const takeSeats: Fold<'join_game_response' | 'leaveb_response'> = (table, reply) =>
  change(table, {
    common: {
      ...pick(
        reply,
        'viewers',
        'observers',
        'wlMembers',
        'autoDropEnabled',
        'winRule',
        'fullDropPoints',
      ),
      playerList: reply.playerList ?? [],
    },
  });

/**
 * The reset must come first: after updateCommonStateData it would wipe the alert that the reply
 * has just brought. The round is added here because updateCommonStateData does not take it.
 */
const startGame: Fold<'start_game_response' | 'start_game_tournament_response'> = (
  table,
  reply,
  moment,
) =>
  change(updateCommonStateData(resetPreviousDealData(table), reply, moment), {
    common: { round: reply.round },
  });

/**
 * Lowers the flag that show_reallocation_start_message has raised, whether or not the move
 * succeeded, and keeps its outcome for later.
 */
export const rememberMove = (table: TableStateData, move: ReallocationState): TableStateData =>
  change(table, {
    common: {
      isReallocationInProgress: false,
      reallocationState: pick(
        move,
        'reallocationSuccess',
        'prevTableId',
        'newTableId',
        'successMessage',
        'tableBalanceMessage',
      ),
    },
  });

/** What a table makes of its news, whatever state it is in. */
const news: Folds = {
  table_data_response: foldSnapshot,
  table_data_tournament_response: foldSnapshot,
  join_game_response: takeSeats,
  leaveb_response: takeSeats,
  start_game_response: startGame,
  start_game_tournament_response: startGame,

  sync_cards_response: (table, { joker, openDeckCard }) =>
    change(table, { common: { joker }, running: { openDeckCard } }),
  user_table_config: (table, { canDropBeforeTurn }) =>
    change(table, { common: { canDropBeforeTurn } }),
  auto_drop_response: (table, { autoDropEnabled }) =>
    change(table, { common: { autoDropEnabled } }),
  player_meta_data_response: (table, reply) =>
    change(table, {
      common: {
        playerMetaData: pick(reply, 'expectedDropPoints', 'showDropAndMove', 'isAutoDropEnabled'),
      },
    }),
  nextplayer_meta_broadcast_response: (table, reply) =>
    change(table, { common: { nextPlayerMeta: pick(reply, 'userId', 'isUserDisconnected') } }),
  // The flag comes as text: only the exact string 'true' sets it, and anything else clears it.
  mark_as_last_game_response: (table, { data }) =>
    change(table, { common: { isLastGame: data === 'true' } }),
  table_close_response: (table) => change(table, { common: { isTableClosed: true } }),

  // The message is a second step because it may have to stay as it was: without data
  // updateSettlementMessage returns the table it was given.
  game_settlement_response: (table, reply) =>
    updateSettlementMessage(
      change(table, { settlement: { ...resultsIn(table, reply), showScoreWindow: true } }),
      reply.data,
    ),
  // The amount goes to the player with this id. If nobody on the list has it, no player changes
  // and none is added.
  update_table_balance_response: (table, { userId, amount }) =>
    withPlayer(table, userId, { amount }),
  table_settlement_response: (table, reply) => settled(table, reply, reply.amount),
  best_declaration_response: (table, reply) => {
    // Takes the envelope fields out, so that only the declaration itself is stored. It is spread
    // over the known one, so a reply that carries some of the fields leaves the rest in place.
    const { type: _type, tableId: _tableId, state: _state, ...declaration } = reply;
    const bestDeclaration = { ...table.settlement.bestDeclaration, ...declaration };
    return change(table, { settlement: { bestDeclaration } });
  },
  bonus_release_response: (table, { bonusAmount }) =>
    change(table, { settlement: { bonusAmount: readNumber(bonusAmount) } }),

  // The offer is shown whatever data holds. Without data the two flags are undefined and the
  // amount is read from 0.
  rebuy_response: (table, { data, message }) =>
    change(table, {
      common: {
        showRebuy: true,
        rebuyResponse: {
          insufficientBalance: data?.insufficientBalance,
          isAutoRebuyEnabled: data?.isAutoRebuyEnabled,
          rebuyMessage: message,
          rebuyAmount: readNumber(data?.amount ?? 0),
        },
      },
    }),
  // Closes the offer on failure as well as on success; success is kept apart from it.
  game_rebuy_response: (table, { success }) =>
    change(table, { common: { showRebuy: false, gameRebuyResponse: { success } } }),

  // The old response is spread first so that playersEligible, which has a reply of its own,
  // survives a new offer. The expiry is worked out from baseTime and the present moment, so it
  // need not be counted down in the state.
  rejoin_response: (table, reply, { now }) =>
    change(table, {
      settlement: {
        showRejoin: true,
        rejoinResponse: {
          ...table.settlement.rejoinResponse,
          ...pick(reply, 'baseTime', 'maxScore', 'rejoinStatus', 'timerType'),
          accountBalance: readNumber(reply.accountBalance),
          joiningFee: readNumber(reply.joiningFee),
          message: maskPlayersDisplayNameInMessage(reply.message),
          rejoinBaseTimeExpiry: getExpiryTimeStamp(reply.baseTime, now),
        },
      },
    }),
  // The offer and its details go together, the list of eligible players included.
  game_rejoin_response: (table) => change(table, { settlement: noRejoin }),
  // Adds the list to the response without opening the offer: showRejoin is left to
  // rejoin_response.
  players_eligible_to_rejoin: (table, { playersEligible }) =>
    change(table, {
      settlement: {
        rejoinResponse: { ...table.settlement.rejoinResponse, playersEligible },
      },
    }),

  // An offer of a rematch also settles the table, so fee, tax and winnings are stored first. The
  // earlier rematchResponse is spread so that rematchSuccess stays until game_rematch_response
  // brings a new one.
  rematch_response: (table, reply, { now }) =>
    change(settled(table, reply, readNumber(reply.winAmount)), {
      common: {
        rematchResponse: {
          ...table.common.rematchResponse,
          ...pick(reply, 'rematchStatus', 'timerType'),
          rematchMessage: reply.message,
          rematchTimerExpiry: getExpiryTimeStamp(reply.baseTime, now),
        },
      },
    }),
  // The answer shares rematchMessage with the offer and replaces its text, while the status and
  // the timer of the offer stay.
  game_rematch_response: (table, { success, message }) =>
    change(table, {
      common: {
        rematchResponse: {
          ...table.common.rematchResponse,
          rematchSuccess: success,
          rematchMessage: message,
        },
      },
    }),

  // Two names differ between reply and state: tableCompleted becomes tablesCompleted, and
  // roundCompleted becomes roundCompletedMessage.
  round_wait_time_response: (table, reply) =>
    change(table, {
      settlement: {
        roundStartInfo: {
          pollInterval: readInteger(reply.pollInterval),
          startTime: readInteger(reply.startTime),
          status: readInteger(reply.status),
          tablesCompleted: readInteger(reply.tableCompleted),
          tablesRemaining: readInteger(reply.tablesRemaining),
          totalTables: readInteger(reply.totalTables),
          roundCompletedMessage: reply.roundCompleted,
        },
      },
    }),
  // Only the string '1' opens the score window; any other status closes it. The tds is stored here
  // because resultsIn leaves it untouched for tournaments. An amount that reads as NaN becomes 0,
  // and a missing promo becomes an empty text.
  round_completion_response: (table, reply) =>
    change(table, {
      settlement: {
        showScoreWindow: reply.status === '1',
        tds: readNumber(reply.tds),
        roundCompletionInfo: {
          ...pick(reply, 'playerTournamentStatus', 'isFinalRound'),
          tournamentCompleteStatus: reply.status,
          roundCompletionMessage: reply.message,
          promoTicketWon: (reply.promo ?? '').trim(),
          amountWon: readNumber(reply.amount) || 0,
        },
      },
    }),

  get_discards_response: (table, { discardedCards }) =>
    change(table, { common: { discardedCards } }),
  game_info_response: (table, reply) =>
    change(table, { common: pick(reply, 'variantType', 'variantName') }),
  game_info_tournament_response: (table, reply) =>
    change(table, {
      common: pick(
        reply,
        'variantType',
        'variantName',
        'round',
        'totalRound',
        'totalDeals',
        'tournamentId',
      ),
    }),
  // Built anew, with nothing spread in from the earlier history, so a reply without scores leaves
  // an empty list and not the scores of another table.
  get_table_history_response: (table, reply) =>
    change(table, {
      common: {
        previousTableHistory: {
          ...pick(reply, 'joker', 'orderedScoreInfo', 'tableId'),
          orderedScoreList: maskPlayerDisplayName(reply.orderedScoreList) ?? [],
        },
      },
    }),
  get_score_board_response: (table, reply) => {
    const { orderedScoreInfo, finalTotalDetails } = reply;
    // Used twice: it is stored, and its first deal sets the order of the final totals. If that
    // deal lists users 3 and 1, the total of user 3 comes first, in whatever order the totals were
    // sent.
    const totalDetails = maskPlayerDisplayNameInScoreBoard(reply.totalDetails) ?? [];
    return change(table, {
      common: {
        previousDealsHistory: {
          ...table.common.previousDealsHistory,
          orderedScoreInfo,
          scoreBoard: maskPlayerDisplayNameInScoreBoard(reply.scoreBoard) ?? [],
          totalDetails,
          finalTotalDetails: getOrderedFinalTotalDetails(finalTotalDetails, totalDetails),
        },
      },
    });
  },
  // Writes tournamentScoreBoard and orderedScoreInfo. The boards that get_score_board_response
  // fills are spread in and stay.
  get_score_board_tournament_response: (table, { orderedScoreInfo, scoreBoard }) =>
    change(table, {
      common: {
        previousDealsHistory: {
          ...table.common.previousDealsHistory,
          orderedScoreInfo,
          tournamentScoreBoard: maskPlayerDisplayName(scoreBoard) ?? [],
        },
      },
    }),

  social_event_response: (table, { message }, moment) =>
    change(table, {
      common: {
        alertMessage: alert(
          message,
          TIME_CONSTANTS.SOCIAL_MESSAGE_VISIBILITY,
          moment,
          TABLE_ALERT_MESSAGE_CODES.socialEventMessage,
        ),
      },
    }),
  // Lowered again by rememberMove, or by resetPreviousDealData when a new deal begins.
  show_reallocation_start_message: (table) =>
    change(table, { common: { isReallocationInProgress: true } }),
  show_reallocation_end_message: rememberMove,
  // Only the table that the player moves to shows the message. If newTableId is 'B', table 'A' is
  // returned as it is and table 'B' gets the alert.
  [CUSTOM_REQUEST_RESPONSE_TYPE.showReallocationMessage]: (table, reply, moment) => {
    if (reply.newTableId !== table.common.tableId) return table;
    const alertMessage = alert(
      reply.tableBalanceMessage,
      TIME_CONSTANTS.REALLOCATION_MESSAGE_VISIBILITY,
      moment,
      TABLE_ALERT_MESSAGE_CODES.tableReallocation,
    );
    return change(table, { common: { alertMessage } });
  },
};

/** Whether a new deal begins with this news, so that the last one can be forgotten. */
export const beginsDeal = ({ currentState }: TableStateData, { type }: TableReply): boolean =>
  type === 'start_game_response' ||
  type === 'start_game_tournament_response' ||
  (type === 'moveb_response' && GAME_TABLE_STATES[currentState] < GAME_TABLE_STATES.running);

export function handleCommonStateData(
  table: TableStateData,
  reply: TableReply,
  moment: Moment,
): TableStateData {
  const known = foldBy(news, table, reply, moment);
  // beginsDeal is true for the start replies as well, but startGame has already reset those, and a
  // second reset would wipe the alert they brought. It is asked about the table from before the
  // fold: a moveb_response counts as the first turn only while the state comes before running.
  const isFirstTurn = reply.type === 'moveb_response' && beginsDeal(table, reply);
  return isFirstTurn ? resetPreviousDealData(known) : known;
}
