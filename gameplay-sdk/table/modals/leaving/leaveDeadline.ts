import { GAME_TABLE_RUNNING_STATES } from '../../../engine/protocol/enums';
import type { TableStateData } from '../../../engine/records/tableState';
import { TIMER_RUNNING_LEAVE_TABLE_THRESHOLD } from '../../../foundation/constants/tableTimes';
import { isPartOfTable } from '../../../foundation/utils/ids';
import { isOutOfDeal } from '../../players/playerStatus';

export const mustDiscard = ({ currentState, running }: TableStateData, userId: number): boolean =>
  currentState === 'running' &&
  running.runningSubState === GAME_TABLE_RUNNING_STATES.discard &&
  running.currentPlayer === userId;

/** Until when a player may leave the table: 0 for not now, infinite when nothing speaks against it. */
export function leaveDeadline(
  table: TableStateData,
  me: { userId: number; status: string | undefined },
): number {
  const { playerList, viewers, observers } = table.common;
  // Whoever has lost their seat waits for nothing here.
  if (!isPartOfTable(playerList, viewers, observers)) return Number.POSITIVE_INFINITY;
  if (table.currentState === 'timerRunning') {
    if (table.common.isReallocationInProgress) return 0;
    return table.timerRunning.currentTimerExpiry - TIMER_RUNNING_LEAVE_TABLE_THRESHOLD;
  }
  const isHeld = mustDiscard(table, me.userId) && !isOutOfDeal(me.status);
  return isHeld ? 0 : Number.POSITIVE_INFINITY;
}
