import { StyleSheet, View } from 'react-native';
import { HEADER_HEIGHT, TABLE_IMAGE_SCALED_DOWN } from '../../foundation/constants/layout';
import { THEME } from '../../foundation/theme';
import { usePreTossTable } from '../../store/hooks';
import { LinearProgress } from '../components/LinearProgress';

/** How near the game is, while the table hides its players. */
export function GameStartsTimerProgressBar() {
  const { state, progressBarValue = 0 } = usePreTossTable();
  if (state !== 'progressBarVisible' || progressBarValue === 0) return null;
  return (
    <View style={styles.place}>
      <LinearProgress
        progress={progressBarValue}
        progressGradient={THEME.progressBarGradients.default}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    alignSelf: 'center',
    // Clear of the table, whose place counts from the top of the screen.
    top: 0.75 * TABLE_IMAGE_SCALED_DOWN.marginTop - HEADER_HEIGHT,
    width: '40%',
  },
});
