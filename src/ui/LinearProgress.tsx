/*
 * Draws a horizontal bar whose filled part is a gradient as wide as the share reached. The same
 * share, rounded, is told to screen readers.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { SIZES } from './theme';

interface LinearProgressProps {
  /** In percent. */
  progress: number;
  progressGradient: readonly string[];
  /**
   * Wins over a background color in progressBarStyle.
   */
  progressBackground: string;
  progressBarStyle?: StyleProp<ViewStyle>;
}

/** What is beyond its target fills the bar, and no more; what is unknown leaves it empty. */
const shareOf = (progress: number): number => Math.min(100, Math.max(0, progress || 0));

/** How far something has come. */
export function LinearProgress({
  progress,
  progressGradient,
  progressBackground,
  progressBarStyle,
}: LinearProgressProps) {
  // Here 130 becomes 100, -5 becomes 0 and NaN becomes 0. A share of 33.4 fills 33.4% of the width
  // and is read out as 33.
  const share = shareOf(progress);
  return (
    <View
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share)}
      style={[styles.track, progressBarStyle, { backgroundColor: progressBackground }]}
    >
      <Gradient colors={progressGradient} style={[styles.fill, { width: `${share}%` }]} />
    </View>
  );
}

/**
 * The track hides what overflows, so the fill cannot stick out of its rounded ends.
 */
const styles = StyleSheet.create({
  track: {
    height: SIZES.s_8,
    marginHorizontal: SIZES.s_8,
    marginBottom: SIZES.s_4,
    borderRadius: SIZES.s_16,
    overflow: 'hidden',
  },
  fill: { height: '100%', borderRadius: SIZES.s_16 },
});
