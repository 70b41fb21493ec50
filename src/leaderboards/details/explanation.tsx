/*
 * Wraps children in fixed styles for spacing and type, so a change here shows on the scoring tab
 * and the prize tab alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

// The pieces of which both sides of the explanation are made.

export const Page = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>{children}</View>
);

/**
 * Takes a string, not nodes. The header role lets screen readers present it as a heading.
 */
export const Heading = ({ children }: { children: string }) => (
  <Text weight="bold" accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

export const Paragraph = ({ children }: { children: string }) => (
  <Text weight="regular" style={styles.text}>
    {children}
  </Text>
);

/**
 * The larger paddingBottom leaves room below the last block.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.s_12, padding: SIZES.s_16, paddingBottom: SIZES.s_32 },
  heading: { color: COLORS.white, fontSize: SIZES.s_16 },
  text: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
