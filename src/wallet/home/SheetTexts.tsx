/*
 * Renders a paragraph for the wallet's bottom sheets, with blank space around the text trimmed
 * off. The small variant keeps the colour and margin and replaces size, line height and slant.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

export const SheetText = ({ text, isSmall = false }: { text: string; isSmall?: boolean }) => (
  <Text style={[styles.text, isSmall && styles.small]}>{text.trim()}</Text>
);

const styles = StyleSheet.create({
  text: {
    marginTop: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
  small: { fontSize: SIZES.s_12, lineHeight: SIZES.s_18, fontStyle: 'italic' },
});
