import { type ColorValue, StyleSheet, View } from 'react-native';
import { Pulse } from './Pulse';
import { PALETTE } from './palette';
import { ELLIPSES_SIZES } from './sizes';

export type EllipsesSize = keyof typeof ELLIPSES_SIZES;

interface EllipsesProps {
  dots?: number;
  /** The lowest opacity that a dot fades to. */
  opacity?: number;
  /** How long each dot waits for the one before it, in milliseconds. */
  animationDelay?: number;
  color?: ColorValue;
  size?: EllipsesSize;
}

const FADE_MS = 300;

/** Loading dots that light up one after the other. */
export function Ellipses({
  dots = 3,
  opacity = 0.4,
  animationDelay = 100,
  color = PALETTE.ellipses1,
  size = 'md',
}: EllipsesProps) {
  // The size is that of a text: its full stops are so large and so far apart.
  const diameter = 0.15 * ELLIPSES_SIZES[size];
  const dotStyle = {
    width: diameter,
    height: diameter,
    marginHorizontal: diameter / 4,
    borderRadius: diameter / 2,
    backgroundColor: color,
  };
  return (
    <View accessibilityRole="progressbar" style={ellipsesStyles.container}>
      {Array.from({ length: dots }, (_, place) => (
        <Pulse
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={place}
          low={opacity}
          fadeMs={FADE_MS}
          restMs={dots * animationDelay}
          delayMs={place * animationDelay}
          style={dotStyle}
        />
      ))}
    </View>
  );
}

export const ellipsesStyles = StyleSheet.create({
  container: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
