/*
 * Stacks the balance card and WithdrawalAmountNow in one scrolling page over a full-screen
 * gradient; with "handled", a button can be pressed while the keyboard is open.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';
import { WithdrawalAmountNow } from './WithdrawalAmountNow';
import { WithdrawalBalance } from './WithdrawalBalance';

/** Where players take their winnings out. */
export const WithdrawalCash = () => (
  <FullScreenGradient>
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <WithdrawalBalance />
      <WithdrawalAmountNow />
    </ScrollView>
  </FullScreenGradient>
);

/**
 * flexGrow lets a short page fill the screen, while a taller one still scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SIZES.s_12, padding: SIZES.s_16, paddingBottom: SIZES.s_24 },
});
