import { useEffect } from 'react';
import { reportDoubleWindowVisible } from '../../../foundation/anomalyReports';
import { NAVIGATION_ROUTES } from '../../../foundation/constants/host';
import { sdkNavigation } from '../../../foundation/navigation';
import { useSdkSelector } from '../../../store/hooks';
import { setDoubleWindowVisibility } from '../../../store/updateGamePlay';
import { NoticeModal } from './NoticeModal';

function goToLobby() {
  setDoubleWindowVisibility(false);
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
