/*
 * Lays out the details of a document for reading: a rounded box that stacks whatever it is given,
 * a heading row with a button for corrections, and pairs of label and value. The pieces keep no
 * state and take their texts from props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonTransparent } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/** What stands on a document. */
export const DetailsBox = ({ children }: { children: ReactNode }) => (
  <View style={styles.box}>{children}</View>
);

interface DetailsHeadingProps {
  title: string;
  /** What the button for corrections says. */
  edit: string;
  /**
   * Runs on a press of the button; the switch to editing is left to the caller.
   */
  onEdit: () => void;
}

/**
 * The title takes the free width, so a long one wraps instead of pushing the button out of the
 * row.
 */
export const DetailsHeading = ({ title, edit, onEdit }: DetailsHeadingProps) => (
  <View style={styles.row}>
    <Text weight="bold" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <ButtonTransparent title={edit} size="lg" color={COLORS.secondary1} onPress={onEdit} />
  </View>
);

/** A label with its value. Without a value it is left out. */
export const Detail = ({ label, value }: { label: string; value?: string }) =>
  value ? (
    <View style={styles.detail}>
      <Text style={styles.label}>{label}</Text>
      <Text weight="bold" style={styles.value}>
        {value}
      </Text>
    </View>
  ) : null;

/**
 * Spacing in the box comes from gap, so a Detail that renders null leaves no hole between its
 * neighbours.
 */
const styles = StyleSheet.create({
  box: {
    gap: SIZES.s_12,
    padding: SIZES.s_16,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  title: { flex: 1, color: COLORS.white, fontSize: SIZES.s_16 },
  detail: { gap: SIZES.s_2 },
  label: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  value: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
