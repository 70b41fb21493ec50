import { TIMER_TYPE } from '../../engine/protocol/enums';
import type { TableRunning } from '../../engine/records/tableState';

/** The time that a player has to move. */
export interface TurnClock {
  timerType: string;
  /** A moment of this device's clock. */
  endsAt: number;
  /** From a full ring to an empty one, in milliseconds. */
  duration: number;
}

/** News of the same turn name the same end, give or take the time that they took to come. */
const sameEnd = 1000;

/** The clock after some news: it runs on undisturbed unless the time itself has changed. */
export function nextClock(
  clock: TurnClock | undefined,
  {
    currentTimer: { timerType, baseTime, fullTime = baseTime },
    currentTimerExpiry: endsAt,
  }: Pick<TableRunning, 'currentTimer' | 'currentTimerExpiry'>,
): TurnClock {
  const isSame = clock?.timerType === timerType && Math.abs(clock.endsAt - endsAt) < sameEnd;
  return isSame ? clock : { timerType, endsAt, duration: fullTime };
}

/** While everybody declares, each player sees the time run at their own seat. */
export const isOnTurn = (
  { currentPlayer, currentTimer }: TableRunning,
  userId: number,
  myUserId: number,
): boolean => userId === (currentTimer.timerType === TIMER_TYPE.declare ? myUserId : currentPlayer);
