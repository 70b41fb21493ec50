/*
 * Supplies the pieces that the other folds share: countdowns, alerts, changes to one player, the
 * fields that many replies carry, results, and the reset between deals. The functions work on what
 * they are given and return a table or a part of one, with the present passed in as a moment. What
 * the reset puts back comes mainly from one initial table, so cleared fields look as they do on a
 * fresh one.
 */
import { TABLE_ALERT_MESSAGE_CODES, TIME_CONSTANTS } from '../../foundation/constants/tableTimes';
import {
  maskPlayerDisplayName,
  maskPlayersDisplayNameInMessage,
} from '../../foundation/utils/displayNames';
import type { TableData, TableSnapshot } from '../connection/messages';
import { GAME_TYPE, VARIANT_TYPE } from '../protocol/enums';
import { initialTableState, type TableAlert, type TableStateData } from '../records/tableState';
import { change, getExpiryTimeStamp, type Moment, pick, readNumber } from './change';

type WholeTable = Omit<TableData, 'type' | 'state'>;

/**
 * Made once when the module loads; noRejoin and resetPreviousDealData pick their cleared values
 * from it.
 */
const first = initialTableState('');

/**
 * The expiry is a point in time, not a length: at 1000 a duration of 3000 gives 4000.
 */
export const alert = (
  message: string | undefined,
  duration: number,
  { now }: Moment,
  alertCode: number = TABLE_ALERT_MESSAGE_CODES.default,
): TableAlert => ({ alertCode, message: message ?? '', expiry: now + duration });

/**
 * The timer is passed on as it came, even when it is undefined, beside the expiry worked out from
 * its baseTime.
 */
export const countdown = ({ currentTimer }: Pick<WholeTable, 'currentTimer'>, { now }: Moment) => ({
  currentTimer,
  currentTimerExpiry: getExpiryTimeStamp(currentTimer?.baseTime, now),
});

export const nothingFinished: TableStateData['finish'] = { finishCard: '', userId: 0 };
/**
 * Both fields together, so that closing the offer also drops its details.
 */
export const noRejoin = pick(first.settlement, 'showRejoin', 'rejoinResponse');

/**
 * Other players keep their objects. An id that is not on the list adds nobody.
 */
export const withPlayer = (
  table: TableStateData,
  userId: number,
  fields: Partial<TableStateData['common']['playerList'][number]>,
): TableStateData =>
  change(table, {
    common: {
      playerList: table.common.playerList.map((player) =>
        player.id === userId ? { ...player, ...fields } : player,
      ),
    },
  });

/**
 * These are taken over under their own names. Fields that need masking, a fallback or a conversion
 * are set one by one in updateCommonStateData.
 */
const FIELDS_OF_EVERY_TABLE = [
  'actions',
  'askSplit',
  'autoDropEnabled',
  'canDropBeforeTurn',
  'dealCount',
  'dealId',
  'dealer',
  'isTieBreaker',
  'joiningFee',
  'gameId',
  'joker',
  'tableType',
  'minPlayers',
  'maxPlayers',
  'waitlistSize',
  'viewers',
  'wlMembers',
  'observers',
  'variantId',
  'variantType',
  'prizePool',
  'pointDenom',
  'winRule',
  'fullDropPoints',
  'speedVariant',
] as const;

/** What joins, leaves, starts and snapshots tell about a table. A field that they lack is unset. */
export function updateCommonStateData(
  table: TableStateData,
  reply: WholeTable,
  moment: Moment,
): TableStateData {
  // The host becomes 0 if it is missing or not numeric: '7' gives 7, while 'x' gives NaN and so 0.
  // The alert is replaced even when the reply has no message, so a caller that wants to keep the
  // old one must put it back afterwards, as foldSnapshot does.
  return change(table, {
    common: {
      ...pick(reply, ...FIELDS_OF_EVERY_TABLE),
      // Without its id a table would hear nothing more.
      tableId: reply.tableId || table.common.tableId,
      host: Number(reply.host) || 0,
      playerList: maskPlayerDisplayName(reply.playerList) ?? [],
      isPracticeGame: reply.winType === GAME_TYPE.practice,
      alertMessage: alert(
        maskPlayersDisplayNameInMessage(reply.message),
        TIME_CONSTANTS.TABLE_MESSAGES,
        moment,
      ),
    },
  });
}

/** Tournaments tell the tax at the end of a round, not with each deal. */
export const resultsIn = (
  { common, settlement }: TableStateData,
  {
    orderedScoreList,
    serviceFee,
    tds,
  }: Pick<TableSnapshot, 'orderedScoreList' | 'serviceFee' | 'tds'>,
) => ({
  orderedScoreList: maskPlayerDisplayName(orderedScoreList) ?? [],
  serviceFee,
  tds: common.variantType === VARIANT_TYPE.Tournament ? settlement.tds : readNumber(tds),
});

/** Five pieces parted by ":", of which the last two are meant for the players. */
export function updateSettlementMessage(table: TableStateData, text?: string): TableStateData {
  if (!text) return table;
  // Takes the fourth and fifth pieces and drops empty ones: 'a:b:c:Hello:' gives ['Hello']. A text
  // with fewer than four pieces gives an empty list, which replaces the old message.
  const settlementMessage = text.split(':').slice(3, 5).filter(Boolean);
  return change(table, { settlement: { settlementMessage } });
}

/**
 * Seats, rules and the table id are not listed, so they outlast the deal.
 */
const COMMON_FIELDS_OF_DEAL = [
  'alertMessage',
  'showRebuy',
  'rebuyResponse',
  'gameRebuyResponse',
  'isReallocationInProgress',
  'reallocationState',
] as const;

/**
 * rejoinResponse is not listed because the reset empties only its playersEligible and keeps the
 * rest. showRejoin and the score window's header are not reset either.
 */
const SETTLEMENT_FIELDS_OF_DEAL = [
  'bestDeclaration',
  'gameJoker',
  'showScoreWindow',
  'isTableSettled',
  'orderedScoreList',
  'serviceFee',
  'tds',
  'showTieBreaker',
  'settlementMessage',
  'bonusAmount',
] as const;

/** Clears what the last deal has left. */
export const resetPreviousDealData = (table: TableStateData): TableStateData =>
  change(table, {
    common: pick(first.common, ...COMMON_FIELDS_OF_DEAL),
    settlement: {
      ...pick(first.settlement, ...SETTLEMENT_FIELDS_OF_DEAL),
      showTipsToDeclare: '',
      rejoinResponse: { ...table.settlement.rejoinResponse, playersEligible: [] },
    },
    complete: first.complete,
    finish: nothingFinished,
  });
