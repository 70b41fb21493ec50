/*
 * Shows the winnings as a gradient card, with the amount above its label and a picture beside
 * them. The figure comes from the useBalances hook, so the card takes no props and keeps no state
 * of its own.
 */
import { StyleSheet, View } from 'react-native';
import { LG_HORIZONTAL_END, LG_HORIZONTAL_START } from '@/constants/visual';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { Picture } from '@/ui/images/Picture';
import { walletImages } from '@/ui/images/walletImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { TOTAL_REWARDS_GRADIENT_COLORS } from '@/ui/theme/gradients';
import { spacedRupees } from '../../amounts';
import { useBalances } from '../../home/useBalances';

const textKeys = { winnings: 'WalletScreen.Text.Winnings' } as const;

/** How much the player can take out. */
export function WithdrawalBalance() {
  const texts = useResourceController(textKeys);
  // Read through a hook, so the card and the rest of the wallet work from one balance instead of
  // passing it down.
  const { winnings } = useBalances();
  // The start and end constants are handed over swapped, so the colour list runs from the
  // horizontal end back to the start. The amount stays on one line and shrinks its font when a
  // long sum would not fit.
  return (
    <Gradient
      colors={TOTAL_REWARDS_GRADIENT_COLORS}
      start={LG_HORIZONTAL_END}
      end={LG_HORIZONTAL_START}
      style={styles.card}
    >
      <View style={styles.balance}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
          {spacedRupees(winnings)}
        </Text>
        <Text style={styles.label}>{texts.winnings}</Text>
      </View>
      <Picture source={walletImages.withdrawalBalance} width={SIZES.s_72} height={SIZES.s_56} />
    </Gradient>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_12,
    borderRadius: SIZES.s_12,
  },
  balance: { flex: 1, gap: SIZES.s_2 },
  amount: { color: COLORS.white, fontSize: SIZES.s_28 },
  label: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_12 },
});
