import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, SIZES } from './theme';

interface StyledCardProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The light card around one section of a deposit screen. A section with nothing to show has none. */
export function StyledCard({ children, style }: StyledCardProps) {
  return children ? <View style={[styles.card, styles.section, style]}>{children}</View> : null;
}

/** The same card, there whether or not it holds anything. */
export function StyledCardWithoutCheck({ children }: { children?: ReactNode }) {
  return <View style={[styles.card, styles.list]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { borderRadius: SIZES.s_8, backgroundColor: COLORS.white },
  section: { marginBottom: SIZES.s_12 },
  list: { marginBottom: SIZES.s_16, paddingVertical: SIZES.s_4 },
});
