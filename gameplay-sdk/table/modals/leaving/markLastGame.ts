import { GamePlayImages } from '../../../foundation/assets';
import {
  LEAVE_TABLE_DIALOG_SMOOTH_UX_DELAYS,
  TOAST_DURATIONS,
} from '../../../foundation/constants/uiTimes';
import { GamePlayMessages } from '../../../foundation/locale/GamePlayMessages';
import { recordMixpanelEvent } from '../../analytics/gameplayAnalytics';
import { showAlert } from '../../centre/alerts';
import { makeMove } from '../../moves/makeMove';

/** Marks the game on the table as the player's last one, or takes the mark back. */
export function markLastGame(tableId: number, flag: boolean, answered: () => void) {
  makeMove({ requestType: 'requestMarkAsLastGame', tableId, flag }, (failure) => {
    if (failure !== null) return;
    if (flag) {
      showAlert(tableId, {
        image: GamePlayImages.SettingsTick,
        baseTime: TOAST_DURATIONS.LONG,
        message: GamePlayMessages.markAsLastGame,
      });
    }
    // The player sees the tick before the menu goes.
    setTimeout(answered, LEAVE_TABLE_DIALOG_SMOOTH_UX_DELAYS.SHORT);
  });
  recordMixpanelEvent('LastGameClicked', { lastGameValue: flag });
}
