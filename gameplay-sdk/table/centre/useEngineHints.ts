/*
 * Watches the current table's hint in the store and passes it on for the time it has left. Most
 * codes become a warning, while a table reallocation gets the default skin and a green tick.
 * Reallocations are also recorded for analytics, in an effect of their own.
 */
import { useEffect } from 'react';
import {
  CLEVERTAP_EVENTS_ACTIONS,
  CLEVERTAP_EVENTS_PROPERTIES,
  sdkAnalyticsEvents,
} from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../foundation/assets';
import { LABEL_SKIN_TYPES } from '../../foundation/constants/display';
import { TABLE_ALERT_MESSAGE_CODES } from '../../foundation/constants/tableTimes';
import { getCurrentTimeStamp } from '../../foundation/utils/time';
import { useCurrentTable, useCurrentTableId } from '../../store/hooks';
import { setAlertMessage } from '../../store/uiGamePlayActions';
import { showWarning } from './alerts';

const { tableReallocation } = TABLE_ALERT_MESSAGE_CODES;

/** Brings what the engine has to tell into the table's alert line, for as long as it holds. */
export function useEngineHints() {
  const tableId = useCurrentTableId();
  const hint = useCurrentTable((table) => table.common.alertMessage);
  useEffect(() => {
    const { message, expiry, alertCode } = hint;
    // `expiry` is a point in time, the alert takes a duration: 10000 read at 7000 leaves 3000, and
    // zero or less shows nothing.
    const baseTime = expiry - getCurrentTimeStamp();
    if (!message || baseTime <= 0) return;
    if (alertCode !== tableReallocation) return showWarning(tableId, message, baseTime);
    setAlertMessage(
      tableId,
      message,
      baseTime,
      LABEL_SKIN_TYPES.default,
      GamePlayImages.GreenTick,
      alertCode,
    );
  }, [tableId, hint]);

  const { alertCode } = hint;
  // Depends on the code alone, so a fresh hint object with the same code isn't recorded twice.
  useEffect(() => {
    if (alertCode !== tableReallocation) return;
    recordEvent(sdkAnalyticsEvents.reallocation, {
      [CLEVERTAP_EVENTS_PROPERTIES.response]: CLEVERTAP_EVENTS_ACTIONS.success,
    });
  }, [alertCode]);
}
