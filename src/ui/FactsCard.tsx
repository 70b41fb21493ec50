/*
 * Lays out a card of facts: FactsCard draws the frame and heading, and the caller puts rows, such
 * as FactRow, inside it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { COLORS, SIZES } from './theme';

/** The dark card that tells one side of a matter under its heading. */
export const FactsCard = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text weight="bold" accessibilityRole="header" style={styles.heading}>
      {heading}
    </Text>
    {children}
  </View>
);

interface FactRowProps {
  label: string;
  /**
   * Of numbers only 0 is accepted, and it is shown as "0"; others must come as text already
   * formatted.
   */
  value?: string | 0;
  icon?: ReactNode;
  /** A second line. */
  more?: string;
}

/**
 * The icon stands between the label and the value. An empty second line becomes null, since a bare
 * string inside a View is an error in React Native.
 */
export const FactRow = ({ label, value, icon, more }: FactRowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {icon}
    <View style={styles.values}>
      <Text style={styles.value}>{value}</Text>
      {more ? <Text style={styles.more}>{more}</Text> : null}
    </View>
  </View>
);

/**
 * The card has no padding at its foot, because each row brings its own above and below. Each row
 * also draws its border on top, which parts the first one from the heading. The label takes the
 * free width and so pushes the values to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: SIZES.s_12,
    paddingTop: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  heading: { marginBottom: SIZES.s_8, color: COLORS.white, fontSize: SIZES.s_14 },
  row: {
    minHeight: SIZES.s_44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingVertical: SIZES.s_8,
    borderTopWidth: SIZES.s_1,
    borderTopColor: COLORS.whiteAccentWithOpacity10,
  },
  label: { flex: 1, color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
  values: { flexShrink: 1, alignItems: 'flex-end' },
  value: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'right' },
  more: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11, textAlign: 'right' },
});
