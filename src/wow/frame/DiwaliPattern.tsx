/*
 * Shows the Diwali pattern as a plain picture, or wrapped in Drift for an endless turn when the
 * event's meta asks for it. Without the flag no animation is started.
 */
import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { ANIMATION_DURATIONS } from '@/constants/timing';
import { useAppSelector } from '@/store';
import { eventImages } from '@/ui/images/eventImages';
import { SIZES } from '@/ui/theme';
import { Drift } from './Drift';

/** An ornament that turns slowly if the operator wants it to. */
export function DiwaliPattern({ imageStyle }: { imageStyle?: StyleProp<ImageStyle> }) {
  const isTurning = useAppSelector(
    (state) => !!state.wowStateReducer.wowState.meta?.diwaliPatternAnimationEnabled,
  );
  const pattern = (
    <Image source={eventImages.wowDiwaliPattern} style={[styles.pattern, imageStyle]} />
  );
  if (!isTurning) return pattern;
  return (
    <Drift duration={ANIMATION_DURATIONS.wowDiwaliPattern} turns style={styles.place}>
      {pattern}
    </Drift>
  );
}

/**
 * alignSelf shrinks the turning box to the picture. Stretched to its parent's width, it would turn
 * about a point away from the pattern's centre.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'flex-start' },
  pattern: { width: SIZES.s_130, height: SIZES.s_130, opacity: 0.4, resizeMode: 'contain' },
});
