/*
 * Runs the linking of a wallet on top of the payment reducer: answers are read from three slices
 * of the store, and effects turn them into toasts or into leaving the screen. linkWith needs a
 * wallet id, which comes with the answer to either the first or the repeated code request; without
 * one it asks for a new code instead. The hook sends only the repeated request, so the first one
 * has to be dispatched elsewhere.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { prefferedWallets } from '@/constants/paymentModes';
import { ROUTES } from '@/constants/routes';
import { TOAST_DURATIONS } from '@/constants/timing';
import { tellCleverTap } from '@/core/analytics';
import { NAVIGATION_SCREENS } from '@/core/analytics/events/screens';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { getCustomerId } from '@/store/selectors';
import { noop } from '@/utils/callbacks';
import { carryOut } from '@/utils/carryOut';
import { sendCode } from '@/utils/sendCode';
import { tellReason } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import {
  linkWallet,
  reCreateAuthenticate,
  refreshWalletByCustomerId,
  resetCreateOtp,
  resetLinkedWallet,
  resetReCreateOtp,
} from '../depositApi';

/**
 * Reads the list of wallets anew and looks for at least one linked entry; an empty list gives
 * false. A failure rejects the promise rather than counting as not linked.
 */
async function readIsLinked(): Promise<boolean> {
  const { data } = await store.dispatch(refreshWalletByCustomerId(getCustomerId() ?? ''));
  return data.data.list.some(({ linked }) => linked);
}

const record = (action: string) => tellCleverTap(NAVIGATION_SCREENS[ROUTES.AddCash], { action });

/** Links the player's wallet, from the first code to the end, and leaves the screen once that is done. */
export function useWalletLink(mobile: string) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const created = useAppSelector((state) => state.paymentReducer.createWallet);
  const recreated = useAppSelector((state) => state.paymentReducer.reCreateWallet);
  const link = useAppSelector((state) => state.paymentReducer.linkWallet);
  // The answer to the first code may have got lost.
  const walletId = recreated.wallet.walletId || created.wallet.walletId;

  const tellThatSent = useEffectEvent(() => {
    const text = ResourceController.get('AddCash.DirectDebitOtp.SentOtp.Toast');
    // The number goes in through a function, since a plain replacement string would have its $
    // patterns interpreted.
    ToastMessage({ message: text.replace('##MOBILE##', () => mobile) });
  });
  const tellThatResent = useEffectEvent(() => {
    const text = ResourceController.get('AddCash.DirectDebitOtp.ResentOtp.Toast');
    ToastMessage({ message: `${text} ${mobile}` });
  });
  const leave = useEffectEvent(() => navigation.goBack());

  // The effect events read the latest mobile without being dependencies, so a toast follows a new
  // answer in the store and not a mere redraw.
  useEffect(() => {
    const { sent, wallet } = created;
    if (sent && wallet.walletId && !wallet.linked) tellThatSent();
  }, [created]);

  useEffect(() => {
    const { resent, wallet } = recreated;
    if (resent && wallet.walletId && !wallet.linked) tellThatResent();
  }, [recreated]);

  const isLinkedAlready = !!created.wallet.linked || !!recreated.wallet.linked;
  // Both answers are boiled down to one boolean, so this acts when it turns true and not again
  // with each new store object.
  useEffect(() => {
    if (!isLinkedAlready) return;
    // No code comes for such a wallet: the list of wallets was old.
    readIsLinked().catch(noop);
    leave();
  }, [isLinkedAlready]);

  useEffect(
    () => () => {
      // These slices live in the store and outlast the screen; left as they are, the next visit
      // would begin with this one's wallet id and refusal.
      for (const reset of [resetReCreateOtp, resetCreateOtp, resetLinkedWallet]) {
        void dispatch(reset());
      }
    },
    [dispatch],
  );

  const resendCode = useOneAtATime(async () => {
    const failure = await sendCode(() => dispatch(reCreateAuthenticate(prefferedWallets.paytm)));
    if (failure) tellReason(failure);
  });
  const linkWith = useOneAtATime(async (code: string) => {
    // Without a wallet id there is nothing to check the code against, so the press asks for a new
    // code and the typed one isn't sent.
    if (!walletId) return resendCode();
    // Whoever left this screen meanwhile would be taken back from the next one, too.
    const isLinked = await underLoader(() =>
      carryOut({
        request: () => dispatch(linkWallet(walletId, code)),
        isDone: readIsLinked,
        // The field says what is wrong.
        explain: () => record('Invalid Wallet OTP'),
        failureLog: 'invalid paytm link otp entered',
      }),
    );
    if (!isLinked) return;
    record('Wallet Linked');
    Logger.write('paytm link successful', { walletId });
    const message = ResourceController.get('AddCash.Wallet.LinkSucces.Toast');
    ToastMessage({ message, duration: TOAST_DURATIONS.MEDIUM });
    navigation.goBack();
  });
  return {
    linkWith,
    resendCode,
    // A second code would replace the one that is just being typed.
    isCodeUnderWay: created.loading && !walletId,
    isLinking: link.loading,
    refusal: link.errors,
  };
}
