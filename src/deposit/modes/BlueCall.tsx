/*
 * Draws a link-coloured text with an arrow after it; it handles no taps itself, and isDisabled
 * only greys the text, so the parent must block the press.
 */
import { StyleSheet, View } from 'react-native';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/** What a tap leads to, with its arrow. */
export const BlueCall = ({ text, isDisabled }: { text: string; isDisabled?: boolean }) => (
  <View style={styles.call}>
    <Text style={[styles.text, isDisabled && styles.disabled]}>{text}</Text>
    <SvgIcons.CircleRightSolid style={styles.arrow} />
  </View>
);

/**
 * The automatic left margin pushes the call to the end of its row.
 */
const styles = StyleSheet.create({
  call: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6, marginLeft: 'auto' },
  text: { color: COLORS.link, fontSize: SIZES.s_14 },
  disabled: { color: '#A7A7A7' },
  arrow: { width: SIZES.s_16, height: SIZES.s_16 },
});
