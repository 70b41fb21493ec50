import { StyleSheet, View } from 'react-native';
import { Pulse } from './Pulse';
import { Text } from './Text';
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
      {Array.from({ length: dots }, (_, place) => (
        <Pulse
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={place}
          low={opacity}
          fadeMs={FADE_MS}
          restMs={dots * animationDelay}
          delayMs={place * animationDelay}
          style={[styles.box, { height: 0.16 * fontSize, marginHorizontal: 0.02 * fontSize }]}
        >
          <Text weight="bold" style={[styles.dot, dotStyle]}>
            ·
          </Text>
        </Pulse>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  box: { justifyContent: 'flex-end' },
  dot: { flexShrink: 0 },
});
