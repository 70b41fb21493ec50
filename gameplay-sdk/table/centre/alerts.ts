import { showToast } from '@/platform/toast';
import { type Failure, isAnswerLost, isOffline } from '../../engine/connection/failures';
import { GamePlayImages } from '../../foundation/assets';
import { LABEL_SKIN_TYPES } from '../../foundation/constants/display';
import { TIME_CONSTANTS } from '../../foundation/constants/tableTimes';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { setAlertMessage } from '../../store/uiGamePlayActions';

/** Tells why a move was not made. */
export const showWarning = (
  tableId: number,
  message: string,
  baseTime: number = TIME_CONSTANTS.HINT_BASE_TIME,
) => setAlertMessage(tableId, message, baseTime, LABEL_SKIN_TYPES.warning, GamePlayImages.Tips);

/** The server's own words, or those for a line that failed. */
export function wordsFor(failure: Failure | null): string {
  const { message } = typeof failure === 'object' && failure ? failure : {};
  return message || sdkLocale.get('Alert.Text.TryingToConnectTryAgain');
}

/**
 * Tells why the server did not make a move. While the line is down, a banner lies where the table tells its
 * news.
 */
export function showFailure(tableId: number, failure: Failure | null, baseTime?: number) {
  if (isAnswerLost(failure)) return;
  if (isOffline(failure)) showToast(wordsFor(failure), TOAST_DURATIONS.LONG);
  else showWarning(tableId, wordsFor(failure), baseTime);
}
