import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, LOBBY_TAB_END, SIZES } from '@/ui/theme';

/** The page on which the balances stand, one under the other. */
export const WalletFrame = ({ children }: { children: ReactNode }) => (
  <FullScreenGradient>
    <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>
  </FullScreenGradient>
);

export const WalletHeading = ({ text }: { text: string }) => (
  <Text weight="bold" accessibilityRole="header" style={styles.heading}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  page: { gap: SIZES.s_8, padding: SIZES.s_16, paddingBottom: LOBBY_TAB_END },
  heading: {
    marginTop: SIZES.s_8,
    color: COLORS.white,
    fontSize: SIZES.s_14,
    textTransform: 'uppercase',
  },
});
