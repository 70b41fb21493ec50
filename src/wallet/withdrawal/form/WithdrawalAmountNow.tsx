/*
 * Puts the withdrawal form together: amount, note, account and button in a card, the earlier
 * withdrawals below it, and two sheets on top. All state sits in useWithdrawalForm, and the parts
 * receive values and handlers from it. The usual path goes from the amount through the button to
 * form.withdraw, which may bring up the warning sheet first.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { SelectWithdrawalMethod } from '../methods/SelectWithdrawalMethod';
import { NoteLine } from '../NoteLine';
import { AmountField } from './AmountField';
import { PayoutRow } from './PayoutRow';
import { useWithdrawalForm } from './useWithdrawalForm';
import { WarningSheet } from './WarningSheet';
import { WithdrawalTransactions } from './WithdrawalTransactions';

/**
 * The button has two titles: withdraw once an account is chosen, selectFirst before that.
 */
const textKeys = {
  paused: 'WithdrawTxnDetailsScreen.Text.CircuitBreakerErrorMsg',
  withdraw: 'WithdrawScreen.Button.WithdrawNow',
  selectFirst: 'WithdrawTxnDetailsScreen.Text.SelectAccountToWithdraw',
} as const;

/** The form for a withdrawal, over those that the player has made. */
export function WithdrawalAmountNow() {
  const texts = useResourceController(textKeys);
  // One form object serves the card and both sheets, so an account chosen in a sheet shows in the
  // card at once.
  const form = useWithdrawalForm();
  // While withdrawals are paused, the pause message takes the place of any note and the button is
  // off, but the amount and the account can still be changed.
  const { note, payout, isPaused } = form;
  // The button stays enabled without an account and calls form.withdraw all the same, so that
  // function has to deal with an empty account number. The sheets are told apart by the single
  // value form.sheet, which keeps the choice of method and the warning from being open together.
  // The choice of method is given the winnings as its amount, not what the player typed.
  return (
    <>
      <View style={styles.card}>
        {isPaused ? (
          <View style={styles.paused}>
            <SvgIcons.AlertOrange width={SIZES.s_20} />
            <Text style={styles.pausedText}>{texts.paused}</Text>
          </View>
        ) : null}
        <AmountField value={form.amount} onChange={form.typeAmount} />
        {note && !isPaused ? <NoteLine note={note} /> : null}
        <PayoutRow payout={payout} onChange={form.changeMethod} />
        <View style={styles.button}>
          <ButtonPrimary
            title={payout.accountNumber ? texts.withdraw : texts.selectFirst}
            size="xxxlg"
            fullWidth
            disabled={isPaused}
            onPress={() => void form.withdraw()}
          />
        </View>
      </View>
      <WithdrawalTransactions />
      <BottomSheetScrollable
        isVisible={form.sheet === 'methods'}
        scrollViewContainerStyle={styles.methods}
        handleClose={form.closeSheet}
        actions={() => null}
      >
        <SelectWithdrawalMethod
          amount={form.winnings}
          hideModal={form.closeSheet}
          setWithdrawalAccount={form.chooseAccount}
        />
      </BottomSheetScrollable>
      <WarningSheet form={form} />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  paused: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  pausedText: { flex: 1, color: COLORS.warning2, fontSize: SIZES.s_12 },
  button: { flexDirection: 'row' },
  methods: { marginBottom: SIZES.s_8 },
});
