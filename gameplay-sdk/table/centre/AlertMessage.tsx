/*
 * Shows the current table's alert from the store and clears it when its time is up. Two effects do
 * the clearing: one when a table comes on screen, the other by a timer that starts afresh with
 * each new alert. Whether the alert is drawn is decided apart from that, so one that is held back
 * still runs out.
 */
import { useEffect } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import {
  ALERT_MESSAGE_TRANSLATE_VALUE_IN_RUNNING_STATE,
  GAME_PLAY_DIMENSIONS,
  TABLE_IMAGE_SCALED_UP,
} from '../../foundation/constants/layout';
import { readable } from '../../foundation/constants/style';
import { TABLE_ALERT_MESSAGE_CODES } from '../../foundation/constants/tableTimes';
import {
  useCurrentTable,
  useCurrentTableId,
  useCurrentUiTable,
  usePreTossTable,
} from '../../store/hooks';
import { initialTable } from '../../store/slices/uiTables';
import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { useLine } from '../connection/useLine';
import { hasReached } from '../stages';
import { Label } from './Label';

const clearAlert = (tableId: number) =>
  setUIGamePlayProperty(tableId, 'alertMessage', initialTable.alertMessage);

/**
 * Rounds down: 2900 becomes 2000, and anything under 1000 becomes 0, which keeps the alert from
 * being drawn.
 */
const wholeSeconds = (milliseconds: number) => 1000 * Math.floor(milliseconds / 1000);

/** Whether nothing may give away yet who sits at the table. */
function useIsHidingPlayers(): boolean {
  const isWaiting = useCurrentTable((table) => !hasReached(table, 'toss'));
  // Until the setting for this table is known it counts as hiding, so that no name slips out in
  // the meantime.
  const { isEnabledForThisTable = true } = usePreTossTable();
  return isEnabledForThisTable && isWaiting;
}

/** The line in which the table tells news and why it refused a move. */
export function AlertMessage() {
  const tableId = useCurrentTableId();
  const alert = useCurrentUiTable((table) => table.alertMessage);
  // Before the running stage the pill gets the lower style, which enlarges it by a quarter and
  // shifts it.
  const isTableSmall = useCurrentTable((table) => !hasReached(table, 'running'));
  const isHidingPlayers = useIsHidingPlayers();
  const { labelSkin, image, message, alertCode } = alert;
  const duration = wholeSeconds(alert.baseTime);
  // The banner about the line lies in the same place, and says what matters then.
  const hasBanner = useLine() !== 'good';

  // An alert of another time says nothing about the table that comes on screen now.
  useEffect(() => clearAlert(tableId), [tableId]);

  // Depends on the alert object, not its text, so the same words sent again get their full time.
  // The cleanup stops the old timer, which would otherwise cut the new alert short.
  useEffect(() => {
    if (!alert.message) return;
    const timer = setTimeout(() => clearAlert(tableId), wholeSeconds(alert.baseTime));
    return () => clearTimeout(timer);
  }, [tableId, alert]);

  // A move to another table tells nothing about opponents, and the player must learn of it even
  // while they are hidden.
  const isAllowed = !isHidingPlayers || alertCode === TABLE_ALERT_MESSAGE_CODES.tableReallocation;
  // Stays below the hooks, so the timer runs on while the banner covers the alert.
  if (!message || !duration || !isAllowed || hasBanner) return null;
  return (
    <View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={[styles.place, isTableSmall && styles.lower]}
    >
      <Label skin={labelSkin}>
        {image !== '' && (
          <Image source={image as ImageSourcePropType} resizeMode="contain" style={styles.icon} />
        )}
        <Text style={styles.text}>{message}</Text>
      </Label>
    </View>
  );
}

const { height } = GAME_PLAY_DIMENSIONS;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    alignSelf: 'center',
    top: TABLE_IMAGE_SCALED_UP.marginTop + 0.74 * TABLE_IMAGE_SCALED_UP.height,
  },
  lower: {
    transform: [{ scale: 1.25 }, { translateY: ALERT_MESSAGE_TRANSLATE_VALUE_IN_RUNNING_STATE }],
  },
  icon: { width: 0.03 * height, height: 0.03 * height, marginRight: 0.015 * height },
  text: { fontSize: readable(0.025 * height) },
});
