import {
  DISPLAY_STATES,
  type DisplayState,
  GAME_TABLE_STATES,
  isPool,
  REJOIN_STATUS,
  TIMER_TYPE,
  USER_STATUS,
  VARIANT_TYPE,
} from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { getPlayerStatus, holdsCards, isEliminated, isOutOfDeal } from '../players/playerStatus';
import { hasWon } from '../results/outcome';

type Table = TableStateData;

const isResultCalculatedForEveryPlayer = (rows: Table['settlement']['orderedScoreList']): boolean =>
  rows.length > 0 && rows.every(({ result }) => result !== USER_STATUS.Waiting);

const amountOf = ({ settlement }: Table, userId: number): number | undefined =>
  settlement.orderedScoreList.find((row) => row.userId === userId)?.amount;

function whileTimerRuns(table: Table, userId: number): DisplayState {
  const { variantType, isLastGame, dealCount } = table.common;
  if (variantType === VARIANT_TYPE.Points) {
    return isLastGame ? DISPLAY_STATES.markedAsLastGame : DISPLAY_STATES.startsIn;
  }
  if (dealCount <= 0) return DISPLAY_STATES.startsIn;
  if (!isPool(variantType) || !isEliminated(table, userId)) return DISPLAY_STATES.nextDealIn;
  const { showRejoin, rejoinResponse } = table.settlement;
  const mayComeBack = showRejoin && rejoinResponse.rejoinStatus === REJOIN_STATUS.allowed;
  return mayComeBack ? DISPLAY_STATES.rejoinIn : DISPLAY_STATES.lost;
}

function whileRunning(table: Table, userId: number): DisplayState {
  const status = getPlayerStatus(userId, table);
  if (isOutOfDeal(status)) return DISPLAY_STATES.dropped;
  if (table.common.autoDropEnabled) return DISPLAY_STATES.autoDrop;
  if (table.running.currentPlayer !== userId) return DISPLAY_STATES.running;
  switch (table.running.currentTimer.timerType) {
    case TIMER_TYPE.playerMove:
      return DISPLAY_STATES.yourTurnPlayerMoveTimer;
    case TIMER_TYPE.graceMove:
      return DISPLAY_STATES.yourTurnGraceTimer;
    default:
      return DISPLAY_STATES.running;
  }
}

const wonIf = (isWon: boolean): DisplayState => (isWon ? DISPLAY_STATES.won : DISPLAY_STATES.lost);

function inSettlement(table: Table, userId: number): DisplayState {
  const isOpen =
    table.common.variantType !== VARIANT_TYPE.Points ||
    !isResultCalculatedForEveryPlayer(table.settlement.orderedScoreList);
  return isOpen ? DISPLAY_STATES.results : wonIf((amountOf(table, userId) ?? 0) > 0);
}

function whenComplete(table: Table, userId: number): DisplayState {
  const { orderedScoreList, isTableSettled } = table.settlement;
  const { variantType } = table.common;
  if (!isResultCalculatedForEveryPlayer(orderedScoreList)) return DISPLAY_STATES.results;
  if (variantType === VARIANT_TYPE.Deals) {
    return wonIf(!!hasWon(table, amountOf(table, userId) ?? Number.NEGATIVE_INFINITY));
  }
  if (!isPool(variantType)) return DISPLAY_STATES.results;
  if (isEliminated(table, userId)) return DISPLAY_STATES.lost;
  return isTableSettled ? wonIf(table.complete.amount > 0) : DISPLAY_STATES.results;
}

/** What the bubble of a joined table tells its player. */
export function getDisplayState(table: Table | null | undefined, userId: number): DisplayState {
  if (!table) return DISPLAY_STATES.loading;
  switch (GAME_TABLE_STATES[table.currentState]) {
    case GAME_TABLE_STATES.new:
    case GAME_TABLE_STATES.ready:
      return DISPLAY_STATES.waiting;
    case GAME_TABLE_STATES.timerRunning:
      return whileTimerRuns(table, userId);
    case GAME_TABLE_STATES.toss:
      return DISPLAY_STATES.toss;
    case GAME_TABLE_STATES.running:
      return whileRunning(table, userId);
    case GAME_TABLE_STATES.finish:
      return DISPLAY_STATES.finish;
    case GAME_TABLE_STATES.declare:
      return holdsCards(getPlayerStatus(userId, table))
        ? DISPLAY_STATES.declareIn
        : DISPLAY_STATES.running;
    case GAME_TABLE_STATES.settlement:
      return inSettlement(table, userId);
    case GAME_TABLE_STATES.complete:
      return whenComplete(table, userId);
    default:
      return DISPLAY_STATES.toBeDetermined;
  }
}
