/*
 * Draws two clouds behind a page, either at rest or drifting in opposite directions, depending on
 * a flag in the event's meta. A missing flag means rest. When they move, the window's size gives
 * the distance and Drift repeats the motion.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ANIMATION_DURATIONS } from '@/constants/timing';
import { WOW_CLOUD_CONFIG } from '@/constants/wow';
import { useWindowSize } from '@/platform/screen';
import { useAppSelector } from '@/store';
import { eventImages } from '@/ui/images/eventImages';
import { SIZES } from '@/ui/theme';
import { Drift } from './Drift';

const WIDTH = SIZES.s_100;
/**
 * Moves the starting edge of both drifting clouds outwards and lengthens their way by the same
 * amount.
 */
const OFFSET = WIDTH * WOW_CLOUD_CONFIG.offsetFactor;

/** Two clouds, which pass each other if the operator wants them to move. */
export function Clouds() {
  const { width, height } = useWindowSize();
  const areMoving = useAppSelector(
    (state) => !!state.wowStateReducer.wowState.meta?.cloudAnimationEnabled,
  );
  if (!areMoving) {
    return (
      <>
        <Image source={eventImages.wowCloud} style={[styles.cloud, styles.first]} />
        <Image source={eventImages.wowCloud} style={[styles.cloud, styles.second, styles.turned]} />
      </>
    );
  }
  // The shorter side is the same upright and sideways, so turning the phone keeps the distance. A
  // window of 400 by 800 gives 400 + OFFSET either way.
  const way = Math.min(width, height) + OFFSET;
  const duration = ANIMATION_DURATIONS.wowClouds;
  return (
    <View style={[StyleSheet.absoluteFill, styles.sky]}>
      <Drift
        duration={duration}
        from={-WIDTH}
        to={way}
        fadesIn
        style={[styles.first, { left: -OFFSET }]}
      >
        <Image source={eventImages.wowCloud} style={styles.cloud} />
      </Drift>
      <Drift
        duration={duration * WOW_CLOUD_CONFIG.offsetFactor}
        from={WIDTH}
        to={-way}
        style={[styles.second, { right: -OFFSET }]}
      >
        <Image source={eventImages.wowCloud} style={[styles.cloud, styles.turned, styles.large]} />
      </Drift>
    </View>
  );
}

/**
 * large repeats the rotation of turned because a later transform replaces an earlier one whole.
 * With the scale alone, the cloud would lose its turn.
 */
const styles = StyleSheet.create({
  sky: { overflow: 'hidden' },
  cloud: { width: WIDTH, height: SIZES.s_62, resizeMode: 'contain' },
  first: { position: 'absolute', top: SIZES.s_72, left: 0 },
  second: { position: 'absolute', top: SIZES.s_100, right: 0 },
  turned: { transform: [{ rotateY: WOW_CLOUD_CONFIG.rotateY }] },
  large: {
    transform: [{ rotateY: WOW_CLOUD_CONFIG.rotateY }, { scale: WOW_CLOUD_CONFIG.scale }],
  },
});
