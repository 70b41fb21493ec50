import { showToast } from '@/platform/toast';
import { GamesController } from '../../engine/GamesController';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { getCurrentTableId, getHasLeftTableValue } from '../../store/selectors/tables';
import { BroadcastAnimationController } from '../players/BroadcastAnimationController';
import { GametableSoundsController } from '../sounds/GametableSoundsController';

/** What has happened at the table meanwhile is neither replayed nor heard. */
function bringOnScreen(tableId: number) {
  BroadcastAnimationController.getInstance().resetAnimationControls(tableId);
  GametableSoundsController.getInstance().resetControls(tableId);
  GamesController.setCurrentTableId(tableId);
}

/** The table that the player has touched last. */
let wanted = 0;

/** Shows one of the player's tables. One that the screen doesn't know comes from its game server. */
export function showTable(tableId: number, wsUrl: string) {
  wanted = tableId;
  if (getHasLeftTableValue(tableId) === false) {
    if (tableId !== getCurrentTableId()) bringOnScreen(tableId);
    return;
  }
  GamesController.getinitializedRoom(wsUrl).updateTable(tableId, (failure) => {
    if (wanted !== tableId) return;
    if (failure === null) return bringOnScreen(tableId);
    showToast(sdkLocale.get('Alert.Text.TryingToConnectTryAgain'), TOAST_DURATIONS.MEDIUM);
  });
}
