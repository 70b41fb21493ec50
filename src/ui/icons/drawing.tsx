import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SIZES } from '../theme';
import { Path, Svg } from './svg';

interface DrawingProps {
  style?: StyleProp<ViewStyle>;
  width?: number;
  height?: number;
}

interface Layer {
  path: string;
  fill?: string;
  stroke?: string;
}

export const filled = (path: string, fill: string): Layer => ({ path, fill });
export const drawn = (path: string, stroke: string): Layer => ({ path, stroke });

function Drawing({ layers, style, width, height }: DrawingProps & { layers: Layer[] }) {
  const box = StyleSheet.flatten(style);
  const size = {
    width: width ?? box?.width ?? ((height ?? box?.height) ? undefined : SIZES.s_24),
    height: height ?? box?.height,
  };
  return (
    <View style={[styles.square, style, size]}>
      <Svg width="100%" height="100%" viewBox="0 0 24 24">
        {layers.map(({ path, fill = 'none', stroke }) => (
          <Path
            key={path}
            d={path}
            fill={fill}
            stroke={stroke}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ))}
      </Svg>
    </View>
  );
}

/** A vector icon of several layers, the lowest first, all drawn with the same round pen. */
export const drawing =
  (...layers: Layer[]) =>
  (props: DrawingProps) => <Drawing {...props} layers={layers} />;

const styles = StyleSheet.create({
  square: { aspectRatio: 1 },
});
