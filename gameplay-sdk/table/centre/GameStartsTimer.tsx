/*
 * Counts down the seconds to the game's start in the middle of the table. The outer component
 * decides whether the countdown may be seen, the inner one reads the expiry and turns it into
 * seconds.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { GAME_PLAY_DIMENSIONS, TABLE_IMAGE_SCALED_DOWN } from '../../foundation/constants/layout';
import { useCurrentTable, usePreTossTable } from '../../store/hooks';
import { useSecondsLeft } from '../time/useSecondsLeft';

export function GameStartsTimer() {
  const isCounting = useCurrentTable((table) => table.currentState === 'timerRunning');
  const { isEnabledForThisTable, state } = usePreTossTable();
  // Undefined means that it is not known yet whether this table hides its players; the countdown
  // waits, so as not to flash up before the progress bar replaces it.
  const isHidden = isEnabledForThisTable === undefined || state === 'progressBarVisible';
  return isCounting && !isHidden && <Countdown />;
}

/**
 * Kept apart so that the seconds are followed only while they are shown.
 */
function Countdown() {
  const expiry = useCurrentTable((table) => table.timerRunning.currentTimerExpiry);
  const seconds = useSecondsLeft(expiry);
  return (
    <View style={styles.place}>
      <Text style={styles.heading}>Game starts in</Text>
      <Text weight="bold" style={styles.seconds}>
        {seconds}
      </Text>
    </View>
  );
}

const { height } = GAME_PLAY_DIMENSIONS;
const color = 'rgba(0, 0, 0, 0.79)';

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    top: TABLE_IMAGE_SCALED_DOWN.marginTop + 0.2 * TABLE_IMAGE_SCALED_DOWN.height,
  },
  heading: { color, fontSize: 0.035 * height },
  seconds: { color, fontSize: 0.15 * height, lineHeight: 0.15 * height },
});
