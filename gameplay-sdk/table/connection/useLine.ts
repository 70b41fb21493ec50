import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { useCurrentTable, useSdkSelector } from '../../store/hooks';

/** The line to the game server of the table on screen. It is weak while requests go unanswered. */
export function useLine(): 'good' | 'weak' | 'down' {
  const WSUrl = useCurrentTable((table) => table.WSUrl);
  return useSdkSelector(({ gamePlayRoomReducer: { networkState, connectionError } }) => {
    if (!networkState[WSUrl]) return 'down';
    return connectionError.hasConnectionError ? 'weak' : 'good';
  });
}

/** What a dialog says. It covers the banner, so it tells itself when its move waits for the line. */
export function useQuestion(question: string, isAwaited: boolean): string {
  const isDown = useLine() === 'down';
  return isAwaited && isDown ? GamePlayMessages.tarquelReconnecting : question;
}
