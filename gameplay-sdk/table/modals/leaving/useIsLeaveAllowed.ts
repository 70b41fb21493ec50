import { useEffect, useReducer } from 'react';
import { UserInfo } from '../../../foundation/userInfo';
import { getCurrentTimeStamp } from '../../../foundation/utils/time';
import { useCurrentSeats, useCurrentTable } from '../../../store/hooks';
import { leaveDeadline } from './leaveDeadline';

/** Whether the player may leave the table on screen right now. */
export function useIsLeaveAllowed(): boolean {
  const [{ state: status }] = useCurrentSeats();
  const { userId } = UserInfo.getInstance();
  const deadline = useCurrentTable((table) => leaveDeadline(table, { userId, status }));
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  useEffect(() => {
    const left = deadline - getCurrentTimeStamp();
    if (left <= 0 || left === Number.POSITIVE_INFINITY) return;
    const timer = setTimeout(lookAgain, left + 1);
    return () => clearTimeout(timer);
  }, [deadline]);
  return getCurrentTimeStamp() < deadline;
}
