import { useEffect, useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { fontFace } from './fonts';
import { NATIVE_DRIVER } from './motion';
import { COLORS, type ColorName, ELLIPSES_SIZES } from './theme';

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

const FADE_MS = 300;

/** Loading dots that light up one after the other. */
export function Ellipses({
  dots = 3,
  opacity = 0.4,
  animationDelay = 100,
  color = 'ellipses1',
  size = 'md',
}: EllipsesProps) {
  const lights = useMemo(
    () =>
      Array.from({ length: dots }, (_, place) => ({ place, value: new Animated.Value(opacity) })),
    [dots, opacity],
  );

  useEffect(() => {
    const fade = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: FADE_MS, useNativeDriver: NATIVE_DRIVER });
    const wave = Animated.parallel(
      lights.map(({ place, value }) =>
        Animated.loop(
          Animated.sequence([
            Animated.delay(place * animationDelay),
            fade(value, 1),
            fade(value, opacity),
            Animated.delay((lights.length - place) * animationDelay),
          ]),
        ),
      ),
    );
    wave.start();
    return () => wave.stop();
  }, [lights, opacity, animationDelay]);

  const fontSize = ELLIPSES_SIZES[size];
  const dotStyle = {
    color: COLORS[color],
    fontSize,
    letterSpacing: -0.05 * fontSize,
    lineHeight: 0.36 * fontSize,
    // The dot hangs low in its line: room below keeps it whole, the margin puts it in the middle.
    paddingBottom: 0.05 * fontSize,
    marginBottom: -0.04 * fontSize,
  };
  return (
    <View accessibilityRole="progressbar" style={styles.row}>
      {lights.map(({ place, value }) => (
        <View
          key={place}
          style={[styles.box, { height: 0.16 * fontSize, marginHorizontal: 0.02 * fontSize }]}
        >
          <Animated.Text style={[styles.dot, dotStyle, { opacity: value }]}>·</Animated.Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  box: { justifyContent: 'flex-end' },
  dot: { ...fontFace('bold'), flexShrink: 0 },
});
