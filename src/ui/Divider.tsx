/*
 * Draws a thin line between things, lying or upright.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, SIZES } from './theme';

interface DividerProps {
  style?: StyleProp<ViewStyle>;
  color?: string;
  isVertical?: boolean;
}

export function Divider({ style, color = COLORS.support7, isVertical = false }: DividerProps) {
  // The color stands last in the list, so it wins over a backgroundColor in the caller's style,
  // while margins and sizes from that style still replace the defaults.
  return (
    <View
      style={[isVertical ? styles.vertical : styles.horizontal, style, { backgroundColor: color }]}
    />
  );
}

const styles = StyleSheet.create({
  horizontal: { flex: 1, height: SIZES.s_1, minHeight: SIZES.s_1, marginVertical: SIZES.s_4 },
  vertical: { alignSelf: 'stretch', width: SIZES.s_1, marginHorizontal: SIZES.s_4 },
});
