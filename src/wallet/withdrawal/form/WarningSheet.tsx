/*
 * Asks the player to think again before money goes to a slow account. The sheet keeps no state:
 * visibility, the selected option and the three ways out all come from the form, which also
 * decides what follows. The content lets the player pick between the recommended way and the slow
 * account, and the button below acts on that pick.
 */
import { StyleSheet, View } from 'react-native';
import { ACCOUNT_TYPE } from '@/constants/payments';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { DiscourageWithdrawal } from '../methods/DiscourageWithdrawal';
import { usePayoutDowntime } from '../usePayouts';
import type { WithdrawalForm } from './useWithdrawalForm';

/**
 * Two of the ways out have a text here; the third, closing the sheet, has none.
 */
const textKeys = {
  continue: 'Global.Button.Continue',
  tryLater: 'WithdrawScreen.Text.TryLater',
} as const;

/** Comes before a withdrawal to an account that is paid slowly today. */
export function WarningSheet({ form }: { form: WithdrawalForm }) {
  const texts = useResourceController(textKeys);
  // Both are passed on along with the account, so the content can tell trouble with a whole
  // payment method from trouble with one bank.
  const { isUpiDown, isImpsDown } = usePayoutDowntime();
  // The selected option lives in the form because two places need it: the content changes it, and
  // goOn, called from the actions outside the content, depends on it.
  const { amount, payout, sheet, warning } = form;
  // Continue isn't a plain yes. With the slow account picked it sends the request; otherwise it
  // leads to the choice of another method. Closing from the sheet and from its content share one
  // handler, so both leave the form in the same state. The name is the general UPI type for a UPI
  // account and the bank's own name for the rest.
  return (
    <BottomSheetScrollable
      isVisible={sheet === 'warning'}
      handleClose={warning.close}
      scrollViewContainerStyle={styles.content}
      actions={() => (
        <View style={styles.ways}>
          <View style={styles.button}>
            <ButtonPrimary title={texts.continue} size="xxxlg" fullWidth onPress={warning.goOn} />
          </View>
          <TouchableView accessibilityRole="button" hitSlop={SIZES.s_8} onPress={warning.tryLater}>
            <Text style={styles.tryLater}>{texts.tryLater}</Text>
          </TouchableView>
        </View>
      )}
    >
      <DiscourageWithdrawal
        handleClose={warning.close}
        isRecommendSelected={warning.isRecommendSelected}
        setRecommendSelected={warning.setRecommendSelected}
        discourageModalData={{
          isUpi: payout.isUpi,
          name: payout.isUpi ? ACCOUNT_TYPE.upi : payout.bankName,
          isUpiDown,
          isImpsDown,
        }}
        amount={amount}
      />
    </BottomSheetScrollable>
  );
}

const styles = StyleSheet.create({
  content: { marginBottom: SIZES.s_100 },
  ways: { alignSelf: 'stretch', alignItems: 'center', gap: SIZES.s_10, marginBottom: SIZES.s_16 },
  button: { alignSelf: 'stretch', flexDirection: 'row' },
  tryLater: {
    color: COLORS.white,
    fontSize: SIZES.s_14,
    textDecorationLine: 'underline',
  },
});
