import { showToast } from '@/platform/toast';
import { GamesController } from '../../engine/GamesController';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { getCurrentTableId, getHasLeftTableValue } from '../../store/selectors/tables';
import { GamePlayReduxStore } from '../../store/storeHolder';
import { setScoreWindowVisibility } from '../../store/uiGamePlayActions';
import { BroadcastAnimationController } from '../players/BroadcastAnimationController';
import { GametableSoundsController } from '../sounds/GametableSoundsController';
import { isCalling } from './displayState';

/** What has happened at the table meanwhile is neither replayed nor heard. */
function bringOnScreen(tableId: number) {
  BroadcastAnimationController.getInstance().resetAnimationControls(tableId);
  GametableSoundsController.getInstance().resetControls(tableId);
  GamesController.setCurrentTableId(tableId);
}

/** The table that the player has touched last. */
let wanted = 0;

/**
 * What a table asks between two deals stands in its results, which the player may have closed. So does what
 * the others say to sharing the prize.
 */
function openQuestion(tableId: number) {
  const table = GamePlayReduxStore.getInstance().getState().gamePlayReducer.tables[tableId];
  if (table?.currentState === 'timerRunning' && (table.common.askSplit || isCalling(table))) {
    setScoreWindowVisibility(tableId, true);
  }
}

/** Shows one of the player's tables. One that the screen doesn't know comes from its game server. */
export function showTable(tableId: number, wsUrl: string) {
  wanted = tableId;
  if (getHasLeftTableValue(tableId) === false) {
    if (tableId === getCurrentTableId()) openQuestion(tableId);
    else bringOnScreen(tableId);
    return;
  }
  GamesController.getinitializedRoom(wsUrl).updateTable(tableId, (failure) => {
    if (wanted !== tableId) return;
    if (failure === null) return bringOnScreen(tableId);
    showToast(sdkLocale.get('Alert.Text.TryingToConnectTryAgain'), TOAST_DURATIONS.MEDIUM);
  });
}
