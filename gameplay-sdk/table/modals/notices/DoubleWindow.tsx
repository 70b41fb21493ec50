import { useEffect } from 'react';
import { reportDoubleWindowVisible } from '../../../foundation/anomalyReports';
import { GAME_PLAY_ROOM } from '../../../foundation/constants/actionTypes';
import { NAVIGATION_ROUTES } from '../../../foundation/constants/host';
import { sdkNavigation } from '../../../foundation/navigation';
import { useSdkSelector } from '../../../store/hooks';
import { dispatchToStore } from '../../../store/storeHolder';
import { NoticeModal } from './NoticeModal';

function goToLobby() {
  dispatchToStore(GAME_PLAY_ROOM.setDoubleWindowVisibility, false);
  sdkNavigation.navigate(NAVIGATION_ROUTES.LOBBY);
}

/** The player has gone on on another device: here the game cannot be played any more. */
export function DoubleWindow() {
  const { isValid, message } = useSdkSelector((state) => state.gamePlayRoomReducer.doubleWindow);
  useEffect(() => {
    if (isValid) reportDoubleWindowVisible();
  }, [isValid]);
  return (
    <NoticeModal isVisible={isValid} message={message} buttonTitle="Confirm" onPress={goToLobby} />
  );
}
