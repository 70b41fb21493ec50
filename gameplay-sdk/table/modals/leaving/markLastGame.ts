import { GamePlayImages } from '../../../foundation/assets';
import { UI_GAME_PLAY } from '../../../foundation/constants/actionTypes';
import { LABEL_SKIN_TYPES } from '../../../foundation/constants/display';
import {
  LEAVE_TABLE_DIALOG_SMOOTH_UX_DELAYS,
  TOAST_DURATIONS,
} from '../../../foundation/constants/uiTimes';
import { GamePlayMessages } from '../../../foundation/locale/GamePlayMessages';
import { dispatchToStore } from '../../../store/storeHolder';
import { recordMixpanelEvent } from '../../analytics/gameplayAnalytics';
import { makeMove } from '../../moves/makeMove';

/** Marks the game on the table as the player's last one, or takes the mark back. */
export function markLastGame(tableId: number, flag: boolean, answered: () => void) {
  makeMove({ requestType: 'requestMarkAsLastGame', tableId, flag }, (failure) => {
    if (failure !== null) return;
    if (flag) confirm(tableId);
    // The player sees the tick before the menu goes.
    setTimeout(answered, LEAVE_TABLE_DIALOG_SMOOTH_UX_DELAYS.SHORT);
  });
  recordMixpanelEvent('LastGameClicked', { lastGameValue: flag });
}

const confirm = (tableId: number) =>
  dispatchToStore(UI_GAME_PLAY.setAlertMessage, {
    tableId,
    alertMessage: {
      labelSkin: LABEL_SKIN_TYPES.default,
      image: GamePlayImages.SettingsTick,
      baseTime: TOAST_DURATIONS.LONG,
      message: GamePlayMessages.markAsLastGame,
      alertCode: 0,
    },
  });
