import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { COLORS, type ColorName, ELLIPSES_SIZES } from '../constants/style';
import { NATIVE_DRIVER } from './drawing';

export type EllipsesSize = keyof typeof ELLIPSES_SIZES;

interface EllipsesProps {
  dots?: number;
  /** The lowest opacity that a dot fades to. */
  opacity?: number;
  /** How long each dot waits for the one before it, in milliseconds. */
  animationDelay?: number;
  color?: ColorName;
  size?: EllipsesSize;
}

const fadeMs = 300;

/** Loading dots that light up one after the other. */
export function Ellipses({
  dots = 3,
  opacity = 0.4,
  animationDelay = 100,
  color = 'ellipses1',
  size = 'md',
}: EllipsesProps) {
  // One clock moves all dots: it runs from 0 to 1 while each of them lights up and fades once.
  const clock = useRef(new Animated.Value(0)).current;
  const duration = 2 * fadeMs + dots * animationDelay;
  useEffect(() => {
    const toEnd = { toValue: 1, duration, easing: Easing.linear, useNativeDriver: NATIVE_DRIVER };
    const rounds = Animated.loop(Animated.timing(clock, toEnd));
    rounds.start();
    return () => rounds.stop();
  }, [clock, duration]);

  const lightOf = (dot: number) => {
    const start = dot * animationDelay;
    return clock.interpolate({
      inputRange: [start, start + fadeMs, start + 2 * fadeMs].map((time) => time / duration),
      outputRange: [opacity, 1, opacity],
      extrapolate: 'clamp',
    });
  };
  // The size is that of a text: its full stops are so large and so far apart.
  const diameter = 0.15 * ELLIPSES_SIZES[size];
  const dotStyle = {
    width: diameter,
    height: diameter,
    marginHorizontal: diameter / 4,
    borderRadius: diameter / 2,
    backgroundColor: COLORS[color],
  };
  return (
    <View accessibilityRole="progressbar" style={ellipsesStyles.container}>
      {Array.from({ length: dots }, (_, dot) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place.
        <Animated.View key={dot} style={[dotStyle, { opacity: lightOf(dot) }]} />
      ))}
    </View>
  );
}

export const ellipsesStyles = StyleSheet.create({
  container: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
