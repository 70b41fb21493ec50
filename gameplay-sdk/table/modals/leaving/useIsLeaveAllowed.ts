import { UserInfo } from '../../../foundation/UserInfo';
import { useCurrentSeats, useCurrentTable } from '../../../store/hooks';
import { useHasPassed } from '../../time/useHasPassed';
import { leaveDeadline } from './leaveDeadline';

/** Whether the player may leave the table on screen right now. */
export function useIsLeaveAllowed(): boolean {
  const [{ state: status }] = useCurrentSeats();
  const { userId } = UserInfo.getInstance();
  return !useHasPassed(useCurrentTable((table) => leaveDeadline(table, { userId, status })));
}
