import type { Failure } from '../../engine/connection/failures';
import { GamePlayImages } from '../../foundation/assets';
import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { LABEL_SKIN_TYPES } from '../../foundation/constants/display';
import { TIME_CONSTANTS } from '../../foundation/constants/tableTimes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import type { AlertMessage } from '../../store/records/table';
import { dispatchToStore } from '../../store/storeHolder';

type Alert = Partial<AlertMessage> & Pick<AlertMessage, 'message' | 'baseTime'>;

/** Tells the player something in the table's alert line. */
export const showAlert = (tableId: number, alert: Alert) =>
  dispatchToStore(UI_GAME_PLAY.setAlertMessage, {
    tableId,
    alertMessage: { labelSkin: LABEL_SKIN_TYPES.default, image: '', alertCode: 0, ...alert },
  });

/** Tells why a move was not made. */
export const showWarning = (
  tableId: number,
  message: string,
  baseTime: number = TIME_CONSTANTS.HINT_BASE_TIME,
) =>
  showAlert(tableId, {
    labelSkin: LABEL_SKIN_TYPES.warning,
    image: GamePlayImages.Tips,
    baseTime,
    message,
  });

/** The server's own words, or those for a line that failed. A banner tells already when it is down. */
export function showFailure(tableId: number, failure: Failure | null, baseTime?: number) {
  const { name, message } = typeof failure === 'object' && failure ? failure : {};
  if (name === 'NOT_CONNECTED') return;
  showWarning(tableId, message || sdkLocale.get('Alert.Text.TryingToConnectTryAgain'), baseTime);
}
