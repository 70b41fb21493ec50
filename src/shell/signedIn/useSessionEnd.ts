import { useEffect, useState } from 'react';
import { appEventEmitter } from '@/core/appEventEmitter';
import { UserInfo } from '@/core/identity/UserInfo';
import { refuseRequests } from '@/foundation/http/sendRequest';
import ResourceController from '@/locale';
import { showAlert } from '@/platform/alert';
import { restartScript } from '@/platform/app';
import { onOtherPlayer } from '@/profile/forgetPlayer';
import { useAppSelector } from '@/store';

/**
 * In a browser somebody else may sign in beside this page. From then on the server takes what this
 * player does for the other one's wish.
 */
function useIsSomebodyElse(): boolean {
  const [hasOtherCome, setHasOtherCome] = useState(false);
  useEffect(() => onOtherPlayer(() => setHasOtherCome(true)), []);
  const isOthersBalance = useAppSelector(({ userSummaryReducer: { userSummary } }) => {
    // It may come as text.
    const userId = Number(userSummary.userId);
    return !!userId && userId !== UserInfo.getInstance().getUserId();
  });
  return hasOtherCome || isOthersBalance;
}

/**
 * Takes a player whose session the server has ended back to the login, and one whose session is now
 * another's out of the way. At a table nothing interrupts them: they play on, but can neither pay nor
 * claim, until they return to the lobby.
 */
export function useSessionEnd(isInLobby: boolean): void {
  useEffect(() => {
    if (!isInLobby) return;
    const stopListening = appEventEmitter.on('sessionEnded', async (reason) => {
      stopListening();
      const message = reason || ResourceController.get('Global.Text.GenericError');
      await showAlert({ title: '', message, dismissable: false });
      restartScript();
    });
    return stopListening;
  }, [isInLobby]);

  const isSomebodyElse = useIsSomebodyElse();
  useEffect(() => {
    if (!isSomebodyElse) return;
    if (isInLobby) restartScript();
    else refuseRequests(ResourceController.get('Global.Text.OtherPlayerIsIn'));
  }, [isInLobby, isSomebodyElse]);
}
