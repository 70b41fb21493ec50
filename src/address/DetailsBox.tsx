/*
 * Draws a box with a document's details, each label above its value, and anything else the caller
 * passes in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * The label is also the key in the list, so no label may occur twice in one box.
 */
interface DetailsBoxProps {
  /** Labels with their values; those without a value are left out. */
  details: readonly (readonly [label: string, value?: string])[];
  /**
   * Comes before the details, with the same gap as between them.
   */
  children?: ReactNode;
}

/** What stands on a document. */
export const DetailsBox = ({ details, children }: DetailsBoxProps) => (
  <View style={styles.box}>
    {children}
    {details.map(([label, value]) =>
      value ? (
        <View key={label} style={styles.detail}>
          <Text style={styles.label}>{label}</Text>
          <Text weight="bold" style={styles.value}>
            {value}
          </Text>
        </View>
      ) : null,
    )}
  </View>
);

/**
 * The wide gap parts one detail from the next, the narrow one holds a label to its own value.
 */
const styles = StyleSheet.create({
  box: {
    gap: SIZES.s_12,
    padding: SIZES.s_16,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  detail: { gap: SIZES.s_2 },
  label: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  value: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
