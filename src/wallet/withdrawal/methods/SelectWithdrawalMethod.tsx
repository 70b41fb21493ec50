/*
 * Loads the player's bank accounts and UPI ids and shows them in two sections, one for each way to
 * be paid. Downtime decides which section comes first and whether it is recommended. The loaded
 * lists are read back through hooks and the store, so the results of the requests are not used
 * here. While a bank account is being checked, the bank list is fetched again at an interval, and
 * when a request failed and no account is known, the same loading can be started by hand.
 */
import { useCallback, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ErrorComponent } from '@/components/ErrorComponent';
import { ACCOUNT_TYPE } from '@/constants/payments';
import { fetchVpaList, getUserBanksList } from '@/kyc/kycApi';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { walletImages } from '@/ui/images/walletImages';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { isInProcess } from '@/utils/kycStatusHelpers';
import { useInterval } from '@/utils/useInterval';
import { usePayoutAccounts, usePayoutDowntime } from '../usePayouts';
import { type MethodProps, WithdrawalMethodComponent } from './WithdrawalMethodComponent';

const textKeys = {
  title: 'WithdrawTxnDetailsScreen.Text.SelectWithdrawalMethod',
  recommended: 'WithdrawScreen.Text.RecommendedMethod',
} as const;

const { bank, upi } = ACCOUNT_TYPE;

/** While a bank checks an account, in milliseconds. */
const LOOK_AGAIN_AFTER = 5000;

/** The player's payout accounts, those first that pay out at once. */
export function SelectWithdrawalMethod(props: MethodProps) {
  const dispatch = useAppDispatch();
  const texts = useResourceController(textKeys);
  const { isImpsDown, isUpiDown } = usePayoutDowntime();
  // UPI leads only when IMPS alone is down; with both down or both up, bank comes first. The badge
  // below needs exactly one of them down, so it lies on the one that works.
  const methods = isImpsDown && !isUpiDown ? [upi, bank] : [bank, upi];
  const load = useCallback(() => {
    dispatch(fetchVpaList()).catch(noop);
    dispatch(getUserBanksList()).catch(noop);
  }, [dispatch]);
  // `load` keeps its identity while `dispatch` does, so this runs on mounting and not after every
  // render.
  useEffect(load, [load]);
  const isOneInCheck = usePayoutAccounts().banks.some(({ kycStatus }) => isInProcess(kycStatus));
  // The check ends on the server, so only asking again reveals it; the delay becomes null once no
  // bank account is in process.
  useInterval(
    () => dispatch(getUserBanksList({ isQuiet: true })).catch(noop),
    isOneInCheck ? LOOK_AGAIN_AFTER : null,
  );
  const areUnknown = useAreAccountsUnknown();
  return (
    <View style={styles.content}>
      <SheetHeading text={texts.title} onClose={props.hideModal} />
      {areUnknown ? <ErrorComponent onTryAgain={load} /> : null}
      {isImpsDown === isUpiDown ? null : (
        <View style={styles.badge}>
          <Image source={walletImages.lightening} style={styles.lightning} />
          <Text style={styles.badgeText}>{texts.recommended}</Text>
        </View>
      )}
      {methods.map((type) => (
        <WithdrawalMethodComponent key={type} type={type} {...props} />
      ))}
    </View>
  );
}

/** Whoever has accounts shall not think that they must add one, because a list did not come. */
function useAreAccountsUnknown(): boolean {
  const { banks, upiIds } = usePayoutAccounts();
  const hasFailed = useAppSelector(
    ({ userBanksListReducer, userVPAsListReducer }) =>
      userBanksListReducer.userBanksListErrors !== null ||
      userVPAsListReducer.userVPAsListErrors !== null,
  );
  // One failed list is enough for the error, but only while both are empty: accounts that are
  // already known can still be chosen.
  return hasFailed && banks.length === 0 && upiIds.length === 0;
}

const styles = StyleSheet.create({
  content: { gap: SIZES.s_12, paddingBottom: SIZES.s_12 },
  badge: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_4,
    // It lies over the edge of the first method.
    marginBottom: -SIZES.s_24,
    zIndex: 1,
    paddingHorizontal: SIZES.s_10,
    paddingVertical: SIZES.s_4,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.secondary1,
  },
  lightning: { width: SIZES.s_10, height: SIZES.s_12, resizeMode: 'contain' },
  badgeText: { color: COLORS.primary3, fontSize: SIZES.s_11 },
});
