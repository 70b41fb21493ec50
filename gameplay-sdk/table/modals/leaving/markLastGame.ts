import { GamePlayImages } from '../../../foundation/assets';
import { LABEL_SKIN_TYPES } from '../../../foundation/constants/display';
import {
  LEAVE_TABLE_DIALOG_SMOOTH_UX_DELAYS,
  TOAST_DURATIONS,
} from '../../../foundation/constants/uiTimes';
import { GamePlayMessages } from '../../../foundation/locale/GamePlayMessages';
import { setAlertMessage } from '../../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../../analytics/gameplayAnalytics';
import { makeMove } from '../../moves/makeMove';

/** Marks the game on the table as the player's last one, or takes the mark back. */
export function markLastGame(tableId: number, flag: boolean, answered: () => void) {
  makeMove({ requestType: 'requestMarkAsLastGame', tableId, flag }, (failure) => {
    if (failure !== null) return;
    if (flag) {
      setAlertMessage(
        tableId,
        GamePlayMessages.markAsLastGame,
        TOAST_DURATIONS.LONG,
        LABEL_SKIN_TYPES.default,
        GamePlayImages.SettingsTick,
      );
    }
    // The player sees the tick before the menu goes.
    setTimeout(answered, LEAVE_TABLE_DIALOG_SMOOTH_UX_DELAYS.SHORT);
  });
  recordMixpanelEvent('LastGameClicked', { lastGameValue: flag });
}
