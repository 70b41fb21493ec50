import { useCurrentTable, useSdkSelector } from '../../store/hooks';

/** The line to the game server of the table on screen. It is weak while requests go unanswered. */
export function useLine(): 'good' | 'weak' | 'down' {
  const WSUrl = useCurrentTable((table) => table.WSUrl);
  return useSdkSelector(({ gamePlayRoomReducer: { networkState, connectionError } }) => {
    if (!networkState[WSUrl]) return 'down';
    return connectionError.hasConnectionError ? 'weak' : 'good';
  });
}
