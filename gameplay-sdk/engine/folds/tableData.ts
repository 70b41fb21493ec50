import { TABLE_ALERT_MESSAGE_CODES, TIME_CONSTANTS } from '../../foundation/constants/tableTimes';
import {
  maskPlayerDisplayName,
  maskPlayersDisplayNameInMessage,
} from '../../foundation/utils/displayNames';
import type { TableData, TableSnapshot } from '../connection/messages';
import { GAME_TABLE_STATES, GAME_TYPE, VARIANT_TYPE } from '../protocol/enums';
import type { TableReply } from '../records/tableReplies';
import { initialTableState, type TableAlert, type TableStateData } from '../records/tableState';
import { change, getExpiryTimeStamp, type Moment, pick, readNumber } from './change';

type WholeTable = Omit<TableData, 'type' | 'state'>;
type Snapshot = TableReply<'table_data_response' | 'table_data_tournament_response'>;

export const alert = (
  message: string | undefined,
  duration: number,
  { now }: Moment,
  alertCode: number = TABLE_ALERT_MESSAGE_CODES.default,
): TableAlert => ({ alertCode, message: message ?? '', expiry: now + duration });

export const countdown = ({ currentTimer }: Pick<WholeTable, 'currentTimer'>, { now }: Moment) => ({
  currentTimer,
  currentTimerExpiry: getExpiryTimeStamp(currentTimer?.baseTime, now),
});

export const nothingFinished: TableStateData['finish'] = { finishCard: '', userId: 0 };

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

/** What joins, leaves, starts and snapshots tell about a table. A field that they lack is unset. */
export function updateCommonStateData(
  table: TableStateData,
  reply: WholeTable,
  moment: Moment,
): TableStateData {
  return change(table, {
    common: {
      ...pick(
        reply,
        ...(['actions', 'askSplit', 'autoDropEnabled', 'canDropBeforeTurn', 'dealCount'] as const),
        ...(['dealId', 'dealer', 'isTieBreaker', 'joiningFee', 'gameId', 'joker'] as const),
        ...(['tableType', 'minPlayers', 'maxPlayers', 'waitlistSize', 'viewers'] as const),
        ...(['wlMembers', 'observers', 'variantId', 'variantType', 'prizePool'] as const),
        ...(['pointDenom', 'winRule', 'fullDropPoints', 'speedVariant'] as const),
      ),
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

/** The table as the server knows it: puts right whatever was missed. */
export function foldSnapshot(
  table: TableStateData,
  reply: Snapshot,
  moment: Moment,
): TableStateData {
  const common = pick(reply, 'wlPos', 'wlCount', 'round');
  const known = change(updateCommonStateData(table, reply, moment), {
    hasLeftTable: false,
    // The server repeats offers right after this. Others are closed, maybe by an answer that was lost.
    common: { ...common, showRebuy: false },
    settlement: pick(first.settlement, 'showRejoin', 'rejoinResponse'),
  });
  const inState = foldStateOfSnapshot(known, reply, moment);
  if (reply.type === 'table_data_response') return inState;
  return change(inState, { common: pick(reply, 'tournamentId', 'totalDeals', 'totalRound') });
}

function foldStateOfSnapshot(
  table: TableStateData,
  reply: Snapshot,
  moment: Moment,
): TableStateData {
  const timer = countdown(reply, moment);
  const { closedDeckSize = 0, openDeckCard = '', currentPlayer = 0, runningSubState } = reply;
  const piles = { closedDeckSize, openDeckCard };
  const turn = { ...timer, ...piles, currentPlayer };
  const finish = { finishCard: reply.finishCard ?? '', userId: reply.finisher ?? 0 };
  // Whoever comes back during a showdown has not seen the game begin.
  const header = { scoreWindowHeaderData: { gameId: reply.gameId } };
  const newGame = { showScoreWindow: false, ...header };
  switch (reply.state) {
    case GAME_TABLE_STATES.ready:
    case GAME_TABLE_STATES.timerRunning:
      return change(table, { timerRunning: timer, settlement: reply.dealCount > 0 ? header : {} });
    case GAME_TABLE_STATES.toss:
      return change(table, {
        toss: { ...timer, ...reply.toss },
        running: piles,
        settlement: newGame,
      });
    case GAME_TABLE_STATES.running:
      return change(table, {
        toss: { ...reply.toss },
        running: { ...turn, runningSubState },
        settlement: newGame,
        finish: nothingFinished,
      });
    case GAME_TABLE_STATES.finish:
      return change(table, {
        running: { ...turn, runningSubState },
        finish,
        settlement: newGame,
      });
    case GAME_TABLE_STATES.declare:
      return change(table, {
        running: turn,
        declare: { userId: finish.userId },
        finish,
        settlement: header,
      });
    case GAME_TABLE_STATES.settlement:
      return updateSettlementMessage(
        change(table, {
          settlement: {
            ...header,
            ...resultsIn(table, reply),
            tds: readNumber(reply.tds),
            showScoreWindow: !!reply.orderedScoreList?.length,
            showTipsToDeclare: reply.showTipsToDeclare,
            gameJoker: reply.joker,
          },
        }),
        reply.data,
      );
    case GAME_TABLE_STATES.complete:
      return change(table, { complete: { amount: reply.amount }, settlement: header });
    default:
      return table;
  }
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
  const settlementMessage = text.split(':').slice(3, 5).filter(Boolean);
  return change(table, { settlement: { settlementMessage } });
}

const first = initialTableState('');

/** Clears what the last deal has left. */
export const resetPreviousDealData = (table: TableStateData): TableStateData =>
  change(table, {
    common: pick(
      first.common,
      ...(['alertMessage', 'showRebuy', 'rebuyResponse', 'gameRebuyResponse'] as const),
      ...(['isReallocationInProgress', 'reallocationState'] as const),
    ),
    settlement: {
      ...pick(
        first.settlement,
        ...(['bestDeclaration', 'gameJoker', 'showScoreWindow', 'isTableSettled'] as const),
        ...(['orderedScoreList', 'serviceFee', 'tds', 'showTieBreaker'] as const),
        ...(['settlementMessage', 'bonusAmount'] as const),
      ),
      showTipsToDeclare: '',
      rejoinResponse: { ...table.settlement.rejoinResponse, playersEligible: [] },
    },
    complete: first.complete,
    finish: nothingFinished,
  });
