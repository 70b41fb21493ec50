/*
 * Renders a warning line of a triangle icon with the text wrapping beside it, or nothing without a
 * text, so a caller can hand over an optional message unchecked.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface OutagesAlertProps {
  text?: string;
  viewStyle?: StyleProp<ViewStyle>;
}

/** Warns that a way to pay is down or unsteady. */
export function OutagesAlert({ text, viewStyle }: OutagesAlertProps) {
  // An empty string counts as no warning too, which avoids a lone icon.
  if (!text) return null;
  return (
    <View style={[styles.line, viewStyle]}>
      <SvgIcons.AlertTriangle style={styles.icon} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: SIZES.s_6 },
  icon: { width: SIZES.s_12, height: SIZES.s_12, marginTop: SIZES.s_2 },
  text: { flexShrink: 1, color: COLORS.accent3, fontSize: SIZES.s_12 },
});
