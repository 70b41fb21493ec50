/*
 * Paints the backdrop: the table's picture, with a shade along the top and bottom edges. The stage
 * of the game decides between a near and a far view, and the picture moves from one to the other.
 * It takes no touches, so they reach what lies around it.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Gradient } from '@/platform/gradient';
import { GamePlayImages } from '../../foundation/assets';
import { GAMEPLAY_IMAGE } from '../../foundation/constants/layout';
import { CONTROLS_GRADIENT, HEADER_GRADIENT, SIZES } from '../../foundation/constants/style';
import { useCurrentTable } from '../../store/hooks';
import { MOVING_WITH_TABLE } from '../players/motion';
import { hasReached } from '../stages';

/** The room with its table. From the toss on the table stands nearer. */
export function GameplayImage() {
  const isPlaying = useCurrentTable((table) => hasReached(table, 'toss'));
  // The screen opens near the table, which stands back as long as no game runs.
  const [isNear, setIsNear] = useState(true);
  // The first frame is near in any case. A waiting table then steps back after mounting, while one
  // that is already playing stays where it is.
  useEffect(() => setIsNear(isPlaying), [isPlaying]);
  return (
    <View pointerEvents="none" style={styles.container}>
      <Animated.View style={[MOVING_WITH_TABLE, styles.picture, isNear ? styles.near : styles.far]}>
        <Image source={GamePlayImages.GameplayTable} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Gradient colors={HEADER_GRADIENT} style={[styles.shade, styles.above]} />
      <Gradient colors={CONTROLS_GRADIENT} style={[styles.shade, styles.below]} />
    </View>
  );
}

const { height, scale, translateY } = GAMEPLAY_IMAGE;

/**
 * The shift comes after the scale and is enlarged by it: with a scale of 1.25, a translateY of 20
 * moves the picture by 25.
 */
const styles = StyleSheet.create({
  container: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden' },
  picture: { height, width: 2.67 * height },
  near: { transform: [{ scale }, { translateY }] },
  far: { transform: [{ scale: 1 }, { translateY: 0 }] },
  shade: { position: 'absolute', left: 0, right: 0 },
  above: { top: 0, height: SIZES.s_80 },
  below: { bottom: 0, height: SIZES.s_110 },
});
