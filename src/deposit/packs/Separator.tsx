/*
 * Draws a divider in which two hairlines share the free width equally by flex, so the heading
 * between them stays centred whatever its length.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';

/** A rule with a short heading in its middle. */
export const Separator = ({ heading }: { heading: string }) => (
  <View style={styles.row}>
    <View style={styles.rule} />
    <Text style={styles.heading}>{heading}</Text>
    <View style={styles.rule} />
  </View>
);

/**
 * The rules have no width of their own: without `alignItems` on the row they would sit at its top
 * edge instead of level with the heading.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  rule: {
    flex: 1,
    height: StyleSheet.hairlineWidth,
    backgroundColor: COLORS.whiteAccentWithOpacity20,
  },
  heading: {
    marginHorizontal: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: readable(SIZES.s_10),
    lineHeight: SIZES.s_14,
  },
});
