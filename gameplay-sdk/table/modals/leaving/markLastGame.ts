import { GamePlayImages } from '../../../foundation/assets';
import { LABEL_SKIN_TYPES } from '../../../foundation/constants/display';
import {
  LEAVE_TABLE_DIALOG_SMOOTH_UX_DELAYS,
  TOAST_DURATIONS,
} from '../../../foundation/constants/uiTimes';
import { GamePlayMessages } from '../../../foundation/locale/GamePlayMessages';
import { setAlertMessage } from '../../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../../analytics/gameplayAnalytics';
import { showFailure } from '../../centre/alerts';
import { makeMove } from '../../moves/makeMove';

/**
 * Marks the game on the table as the player's last one, or takes the mark back. Answers once the player
 * has seen what came of it.
 */
export function markLastGame(tableId: number, flag: boolean, answered: (isDone: boolean) => void) {
  makeMove({ requestType: 'requestMarkAsLastGame', tableId, flag }, (failure) => {
    if (failure !== null) {
      showFailure(tableId, failure);
      return answered(false);
    }
    setAlertMessage(
      tableId,
      flag ? GamePlayMessages.markAsLastGame : '',
      TOAST_DURATIONS.LONG,
      LABEL_SKIN_TYPES.default,
      GamePlayImages.SettingsTick,
    );
    // The player sees the tick before the menu goes.
    setTimeout(() => answered(true), LEAVE_TABLE_DIALOG_SMOOTH_UX_DELAYS.SHORT);
  });
  recordMixpanelEvent('LastGameClicked', { lastGameValue: flag });
}
