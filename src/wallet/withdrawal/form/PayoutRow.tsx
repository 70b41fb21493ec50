/*
 * Shows the chosen payout account in the form, with its icon, its number and a line on how the
 * money travels, plus a button to choose another. An empty account number means that none is
 * chosen yet, and both the texts and the button title follow from it. Downtime comes from
 * usePayoutDowntime, while whether this account is slow comes with the payout itself.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { formatText, useResourceController } from '@/locale';
import { ButtonGeneric } from '@/ui/Button';
import { walletImages } from '@/ui/images/walletImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { PayoutIcon } from '../PayoutIcon';
import { type Payout, usePayoutDowntime } from '../usePayouts';

/**
 * The titles none and select belong to the state without an account, change to the one with it.
 */
const textKeys = {
  none: 'WithdrawTxnDetailsScreen.Text.SelectAccount',
  select: 'WithdrawTxnDetailsScreen.Text.Select',
  change: 'WithdrawTxnDetailsScreen.Text.Change',
} as const;

/** The account that the money will go to. */
export function PayoutRow({ payout, onChange }: { payout: Payout; onChange: () => void }) {
  const texts = useResourceController(textKeys);
  // Remembered for each kind, not for each account. After one bank icon fails, other banks show
  // the plain icon too for as long as this row is mounted, while UPI icons are still tried.
  const [failedIcons, setFailedIcons] = useState({ upi: false, bank: false });
  const { accountNumber, ifsc, isUpi } = payout;
  const kind = isUpi ? 'upi' : 'bank';
  // The number is cut to one line, and its column takes the space left between icon and button, so
  // a long account number doesn't push the button out.
  return (
    <View style={styles.row}>
      <PayoutIcon
        accountNumber={accountNumber}
        ifsc={ifsc}
        isPlain={failedIcons[kind]}
        onError={() => setFailedIcons({ ...failedIcons, [kind]: true })}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.account}>
          {accountNumber || texts.none}
        </Text>
        <MethodLine payout={payout} />
      </View>
      <ButtonGeneric
        title={accountNumber ? texts.change : texts.select}
        size="lg"
        bgGradientColors={PILL}
        textStyles={[styles.pillText]}
        onPress={onChange}
      />
    </View>
  );
}

/**
 * Declared below its use, which works because the component reads it only when it renders, after
 * the whole module has run.
 */
const PILL = [COLORS.whiteAccentWithOpacity20, COLORS.whiteAccentWithOpacity10];

const methodTextKeys = {
  any: 'WithdrawTxnDetailsScreen.Text.IMPS/UPI',
  upi: 'Global.UPI',
  instant: 'WithdrawTxnDetailsScreen.Text.InstantWithdrawal',
  imps: 'WithdrawTxnDetailsScreen.Text.IMPSWithdrawal',
  slowUpi: 'WithdrawScreen.Text.UpiFacingDifficulties',
  slowImps: 'WithdrawScreen.Text.ImpsFacingDifficulties',
  slowBank: 'WithdrawScreen.Text.BankFacingDifficulties',
} as const;

/** How the money travels, and whether that takes longer today. */
function MethodLine({ payout: { accountNumber, isUpi, isSlow, bankName } }: { payout: Payout }) {
  // The checks go from the least to the most specific: no account, then slow, then the usual text
  // for the kind. Slowness has to come before the last two, or a slow UPI account would still be
  // called instant.
  const texts = useResourceController(methodTextKeys);
  const { isImpsDown } = usePayoutDowntime();
  // Without an account the other fields of the payout say nothing useful, so the line names both
  // ways.
  if (!accountNumber) return <Text style={styles.method}>{texts.any}</Text>;
  if (isSlow) {
    // When IMPS as a whole is down, that is the reason given, even if the bank has trouble too;
    // the bank is named only when IMPS works. For a UPI account this text is worked out but not
    // used.
    const slowBank = isImpsDown ? texts.slowImps : formatText(texts.slowBank, bankName);
    return <Text style={[styles.method, styles.slow]}>{isUpi ? texts.slowUpi : slowBank}</Text>;
  }
  if (!isUpi) return <Text style={styles.method}>{texts.imps}</Text>;
  // Only a UPI account that isn't slow gets here and is shown as instant.
  return (
    <View style={styles.instant}>
      <Text style={styles.method}>{texts.upi}</Text>
      <Image source={walletImages.lighteningYellow} style={styles.lightning} />
      <Text style={styles.method}>{texts.instant}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_10 },
  texts: { flex: 1, gap: SIZES.s_2 },
  account: { color: COLORS.white, fontSize: SIZES.s_14 },
  method: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  slow: { color: COLORS.warning2 },
  instant: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  lightning: { width: SIZES.s_10, height: SIZES.s_12, resizeMode: 'contain' },
  pillText: { color: COLORS.white },
});
