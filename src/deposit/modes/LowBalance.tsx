/*
 * Draws an alert icon and a localized warning side by side. It takes no amount and compares
 * nothing: the caller decides when it shows, as DirectDebitWallet does for a linked wallet whose
 * rounded-down balance is below the deposit.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = { lowBalance: 'AddCash.DirectDebit.Wallet.LowBalance' } as const;

/** Warns that a wallet holds less than the deposit. */
export function LowBalance() {
  const { lowBalance } = useResourceController(textKeys);
  return (
    <View style={styles.line}>
      <SvgIcons.Alert style={styles.icon} />
      <Text style={styles.text}>{lowBalance}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  icon: { width: SIZES.s_12, height: SIZES.s_12 },
  text: { color: COLORS.danger2, fontSize: SIZES.s_12, fontStyle: 'italic' },
});
