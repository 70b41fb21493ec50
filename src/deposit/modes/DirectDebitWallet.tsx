/*
 * Offers the wallet as one row whose tap either pays or starts linking, depending on linked.
 * Paying goes through the pay function from the parent, with a request built from the wallet's
 * name and token. Linking first makes sure the player's mobile number is loaded, then asks in a
 * modal, and on a yes requests authentication and opens the code screen. The wallet's data comes
 * in as props, so a changed balance or link shows once the parent passes new details.
 */
import { useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { PAYMENT_MODES, WALLET_MODE } from '@/constants/payments';
import { ROUTES } from '@/constants/routes';
import { TOAST_DURATIONS } from '@/constants/timing';
import { getUserDetails } from '@/core/api/userApi';
import { tellFailure } from '@/core/toast';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { Ellipses } from '@/ui/Ellipses';
import { noop } from '@/utils/callbacks';
import { tellReason } from '@/utils/tellReason';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { createAuthenticate, refreshWalletByCustomerId } from '../depositApi';
import type { LinkedWallet } from '../depositRecords';
import { PaymentModeImage } from '../PaymentModeImage';
import { getWalletPaymentPayload } from '../payment/hyperSdkPayloads';
import { BlueCall } from './BlueCall';
import type { PayingProps } from './deposit';
import { LinkWalletConfirmationModal } from './LinkWalletConfirmationModal';
import { LowBalance } from './LowBalance';
import { ModeRow } from './ModeRow';
import { reportChoice, reportStep } from './reports';

const textKeys = {
  link: 'AddCash.DirectDebit.Wallet.Link',
  failure: 'Global.Text.GenericError',
} as const;

interface DirectDebitWalletProps extends PayingProps {
  walletDetails: LinkedWallet;
  customerId: string;
  /** The wallet is being linked or looked up. */
  loading: boolean;
  isDisabled?: boolean;
  outageMessage?: string;
}

/** The Paytm wallet: linked once with a code, it pays with one tap from then on. */
export function DirectDebitWallet({
  walletDetails,
  customerId,
  loading,
  isDisabled,
  outageMessage,
  amount,
  promotionCode,
  pay,
}: DirectDebitWalletProps) {
  // The defaults cover a wallet without these details: a linked one with no balance is titled with
  // 0 and, for a deposit of 500, gets the low balance warning.
  const { wallet, token = '', linked, currentBalance = 0 } = walletDetails;
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const mobile = useAppSelector((state) => state.userDetailsReducer.userDetails.mobile);
  const [isAsking, setIsAsking] = useState(false);

  const payNow = async () => {
    const mode = PAYMENT_MODES.paytmWallet;
    reportStep({ action: 'Add Cash Continue', paymentMode: 'Wallet', walletType: mode });
    const { how } = await pay({
      amount,
      promotionCode,
      mode,
      // Called with the order, so the request can't be built before one exists; name and token are
      // those of the render in which the tap happened.
      requestFor: (order) =>
        getWalletPaymentPayload({ ...order, walletName: wallet, walletToken: token }),
      failureLog: 'addCashFailed: DirectDebitWallet',
    });
    // A failed payment may mean that the shown wallet details are out of date, so they are fetched
    // again. This happens in the background, and its own failure is swallowed because the
    // payment's outcome is already settled.
    if (how === 'failed') dispatch(refreshWalletByCustomerId(customerId)).catch(noop);
  };

  /** The question names the player's number. */
  const askToLink = async () => {
    try {
      // The modal must wait for this, or it would ask about an empty number. If the fetch throws,
      // the modal stays shut and a toast tells why.
      if (!mobile) await dispatch(getUserDetails());
      setIsAsking(true);
    } catch (failure) {
      tellFailure(failure, texts.failure, TOAST_DURATIONS.LONG);
    }
  };

  // Both paths return their promise, so the guard can tell when a run has ended. The tap is
  // reported before the paths part, for linked and unlinked wallets alike.
  const choose = useOneAtATime(() => {
    reportChoice({ method: 'wallet', amount, paymentInstrument: wallet });
    return linked ? payNow() : askToLink();
  });

  // The code screen opens at once, without waiting for the request; a rejected request is reported
  // by tellReason and doesn't close that screen.
  const link = () => {
    dispatch(createAuthenticate(WALLET_MODE.PAYTM)).catch(tellReason);
    reportStep({ toScreen: 'Link Wallet OTP' });
    openScreen(ROUTES.DirectDebitOtp);
  };

  // The balance is rounded down before it is compared: 99.90 counts as 99 and warns for a deposit
  // of 100. The warning doesn't block the tap, as payNow has no balance check.
  return (
    <>
      <ModeRow
        icon={
          <PaymentModeImage
            paymentType="WALLET"
            paymentInstrumentName={WALLET_MODE.PAYTM}
            isDisabled={isDisabled}
          />
        }
        title={linked ? `${wallet} (${UNICODE_SYMBOLS.rupee}${currentBalance})` : wallet}
        isDisabled={isDisabled}
        warning={outageMessage}
        onPress={choose}
      >
        {linked && Math.floor(currentBalance) < amount ? <LowBalance /> : null}
        {!linked && loading ? <Ellipses size="xs" color="ellipses3" /> : null}
        {linked ? null : <BlueCall text={texts.link} isDisabled={isDisabled} />}
      </ModeRow>
      <LinkWalletConfirmationModal
        isVisible={isAsking}
        number={mobile ?? ''}
        handleClose={() => setIsAsking(false)}
        handleConfirmLink={link}
      />
    </>
  );
}
