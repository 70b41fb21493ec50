import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap } from '@/core/analytics';
import { NAVIGATION_SCREENS } from '@/core/analytics/events/screens';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { getCustomerId } from '@/store/selectors';
import { noop } from '@/utils/callbacks';
import {
  refreshWalletByCustomerId,
  resetCreateOtp,
  resetLinkedWallet,
  resetReCreateOtp,
} from '../depositApi';

const record = (action: string) => tellCleverTap(NAVIGATION_SCREENS[ROUTES.AddCash], { action });

/** Follows the link from the code's first sending to the end, and leaves the screen once it is made. */
export function useWalletLink(mobile: string) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const created = useAppSelector((state) => state.paymentReducer.createWallet);
  const recreated = useAppSelector((state) => state.paymentReducer.reCreateWallet);
  const link = useAppSelector((state) => state.paymentReducer.linkWallet);
  const isMismatch = !!link.errors && !link.loading;

  const tellThatSent = useEffectEvent(() => {
    const text = ResourceController.get('AddCash.DirectDebitOtp.SentOtp.Toast');
    ToastMessage({ message: text.replace('##MOBILE##', () => mobile) });
  });
  const tellThatResent = useEffectEvent(() => {
    const text = ResourceController.get('AddCash.DirectDebitOtp.ResentOtp.Toast');
    ToastMessage({ message: `${text} ${mobile}` });
  });
  const reportMismatch = useEffectEvent(() => {
    record('Invalid Wallet OTP');
    Logger.write('invalid paytm link otp entered');
  });
  const leave = useEffectEvent(() => navigation.goBack());

  useEffect(() => {
    if (!created.sent || !created.wallet.walletId) return;
    if (!created.wallet.linked) return tellThatSent();
    // No code comes for a wallet that is linked already: the list of wallets was old.
    dispatch(refreshWalletByCustomerId(getCustomerId() ?? '')).catch(noop);
    leave();
  }, [created, dispatch]);

  useEffect(() => {
    const { resent, wallet } = recreated;
    if (resent && wallet.walletId && !wallet.linked) tellThatResent();
  }, [recreated]);

  useEffect(() => {
    if (isMismatch) reportMismatch();
  }, [isMismatch]);

  const linkedId = link.wallet.id;
  useEffect(() => {
    if (!linkedId) return;
    record('Wallet Linked');
    Logger.write('paytm link successful', { walletId: linkedId });
    leave();
  }, [linkedId]);

  useEffect(
    () => () => {
      for (const reset of [resetReCreateOtp, resetCreateOtp, resetLinkedWallet]) {
        void dispatch(reset());
      }
    },
    [dispatch],
  );

  return { walletId: created.wallet.walletId, isLinking: link.loading, isMismatch };
}
