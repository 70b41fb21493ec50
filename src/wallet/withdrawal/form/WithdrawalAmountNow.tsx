import { useEffect, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { ACCOUNT_TYPE } from '@/constants/payments';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { fontFace } from '@/ui/fonts';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { getDowntimeDetails, getDowntimeSummary } from '../../walletApi';
import { DiscourageWithdrawal } from '../methods/DiscourageWithdrawal';
import { SelectWithdrawalMethod } from '../methods/SelectWithdrawalMethod';
import { NoteLine } from '../NoteLine';
import { usePayoutDowntime } from '../usePayouts';
import { getWithdrawalDowntimeSummary } from '../withdrawalApi';
import { PayoutRow } from './PayoutRow';
import { useWithdrawalForm } from './useWithdrawalForm';
import { WithdrawalTransactions } from './WithdrawalTransactions';

const textKeys = {
  paused: 'WithdrawTxnDetailsScreen.Text.CircuitBreakerErrorMsg',
  amount: 'WithdrawScreen.Text.EnterAmount',
  withdraw: 'WithdrawScreen.Button.WithdrawNow',
  selectFirst: 'WithdrawTxnDetailsScreen.Text.SelectAccountToWithdraw',
  continue: 'Global.Button.Continue',
  tryLater: 'WithdrawScreen.Text.TryLater',
} as const;

/** What a withdrawal can be held up by today. */
const downtimes = [getDowntimeDetails, getDowntimeSummary, getWithdrawalDowntimeSummary];

/** The form for a withdrawal, over those that the player has made. */
export function WithdrawalAmountNow() {
  const dispatch = useAppDispatch();
  const texts = useResourceController(textKeys);
  const form = useWithdrawalForm();
  const { amount, note, payout, isPaused, sheet, warning } = form;
  const { isUpiDown, isImpsDown } = usePayoutDowntime();
  const [isFocused, setIsFocused] = useState(false);
  useEffect(() => {
    for (const ask of downtimes) dispatch(ask()).catch(noop);
  }, [dispatch]);

  return (
    <>
      <View style={styles.card}>
        {isPaused ? (
          <View style={styles.paused}>
            <SvgIcons.AlertOrange width={SIZES.s_20} />
            <Text style={styles.pausedText}>{texts.paused}</Text>
          </View>
        ) : null}
        <TextInput
          aria-label={texts.amount}
          inputMode="decimal"
          onBlur={() => setIsFocused(false)}
          onChangeText={form.typeAmount}
          onFocus={() => setIsFocused(true)}
          placeholder={texts.amount}
          placeholderTextColor={COLORS.whiteAccentWithOpacity50}
          selectionColor={COLORS.secondary2}
          style={[styles.field, isFocused && styles.focused]}
          value={amount}
        />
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
        isVisible={sheet === 'methods'}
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
      <BottomSheetScrollable
        isVisible={sheet === 'warning'}
        handleClose={warning.close}
        scrollViewContainerStyle={styles.warning}
        actions={() => (
          <View style={styles.ways}>
            <View style={styles.button}>
              <ButtonPrimary title={texts.continue} size="xxxlg" fullWidth onPress={warning.goOn} />
            </View>
            <TouchableView
              accessibilityRole="button"
              hitSlop={SIZES.s_8}
              onPress={warning.tryLater}
            >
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
  field: {
    height: SIZES.s_48,
    paddingHorizontal: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity20,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.blackWithOpacity16,
    color: COLORS.white,
    fontSize: SIZES.s_16,
    ...fontFace('semi-bold'),
  },
  focused: { borderColor: COLORS.secondary2 },
  button: { alignSelf: 'stretch', flexDirection: 'row' },
  methods: { marginBottom: SIZES.s_8 },
  warning: { marginBottom: SIZES.s_100 },
  ways: { alignSelf: 'stretch', alignItems: 'center', gap: SIZES.s_10, marginBottom: SIZES.s_16 },
  tryLater: {
    color: COLORS.white,
    fontSize: SIZES.s_14,
    textDecorationLine: 'underline',
  },
});
