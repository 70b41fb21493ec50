/*
 * Shows a percentage as a bar, and reports the same value to screen readers. The fill is as wide
 * as the track and is shifted left by what is still missing, with the track clipping the rest. At
 * 30 it moves by -70%, which leaves 30% in view.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';
import { Gradient } from '@/platform/gradient';
import { SIZES } from '../../foundation/constants/style';

interface LinearProgressProps {
  /** From 0 to 100. */
  progress: number;
  progressGradient: readonly string[];
  progressBarStyle?: StyleProp<ViewStyle>;
}

/** A bar that fills from the left and glides from one value to the next. */
export const LinearProgress = ({
  progress,
  progressGradient,
  progressBarStyle,
}: LinearProgressProps) => (
  <View
    accessibilityRole="progressbar"
    aria-valuemin={0}
    aria-valuemax={100}
    aria-valuenow={progress}
    style={[styles.track, progressBarStyle]}
  >
    <Animated.View
      style={[styles.fill, gliding, { transform: [{ translateX: `${progress - 100}%` }] }]}
    >
      <Gradient colors={progressGradient} style={styles.fill} />
    </Animated.View>
  </View>
);

/**
 * Animates the transform alone, so the width and layout stay untouched during the glide.
 */
const gliding: CSSTransitionProperties = {
  transitionProperty: 'transform',
  transitionDuration: 1000,
  transitionTimingFunction: 'linear',
};

/**
 * `overflow: 'hidden'` is essential: without it the shifted fill would stick out on the left.
 */
const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: SIZES.s_8,
    borderRadius: SIZES.s_8,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  fill: { width: '100%', height: '100%', borderRadius: SIZES.s_8 },
});
