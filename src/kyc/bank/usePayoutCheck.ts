/*
 * Runs one check of a payout account and turns its settled answer into either a way out or a
 * refusal to show. The caller supplies the request and two texts; the request runs under the work
 * cover, and its outcome alone decides what follows. The route parameters pick the direction of
 * leaving, while a refusal stays in local state until the caller forgets it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import type { Settled } from '@/foundation/http/settle';
import { reasonOf, tellUnsettled } from '@/utils/tellReason';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { refusalOf } from '../refusalOf';
import { useWorkCover } from '../useWorkCover';
import { isForWithdrawals, usePayoutRoute } from './payoutRoute';

interface PayoutRefusal {
  code: string;
  beCode: number | string;
  message: string;
}

interface PayoutCheckOrder {
  send: () => Promise<Settled>;
  loaderText: string;
  /** What the player reads when an account for withdrawals was added. */
  addedText: string;
}

/** Has a new way to be paid checked, and leads back to where it was wanted. */
export function usePayoutCheck({ send, loaderText, addedText }: PayoutCheckOrder) {
  const navigation = useNavigation();
  const openScreen = useOpenScreen();
  const parameters = usePayoutRoute();
  const { kycMainSource } = parameters;
  const { cover, sheet } = useWorkCover('bankVerification', loaderText);
  const [refusal, setRefusal] = useState<PayoutRefusal>();

  // Outside the withdrawal flow the KYC screen opens with the source first recorded, so that
  // screen still knows where the player came from. For withdrawals the event and the toast go out
  // first, and then one screen is popped.
  const leave = () => {
    if (!isForWithdrawals(parameters)) {
      openScreen(ROUTES.KYC, { source: kycMainSource });
      return;
    }
    appEventEmitter.emit('goingBackToWithdrawal');
    ToastMessage({ message: addedText });
    navigation.goBack();
  };
  const explain = (errors: unknown) => {
    // An absent errorCode becomes 0, so beCode is then 0 rather than undefined.
    const { code, errorCode = 0 } = refusalOf(errors);
    Logger.write('A payout account was not accepted', code);
    setRefusal({ code, beCode: errorCode, message: reasonOf(errors) });
  };
  const verify = useOneAtATime(async () => {
    Keyboard.dismiss();
    const outcome = await cover(send);
    // Only a done outcome navigates. After any other outcome the player stays here, and a refusal
    // is stored only if tellUnsettled calls explain.
    if (outcome.is === 'done') leave();
    else tellUnsettled(outcome, explain);
  });
  return {
    workingSheet: sheet,
    refusal,
    // The promise is dropped, so a press handler gets nothing to await.
    verify: () => void verify(),
    forgetRefusal: () => setRefusal(undefined),
    /** Back to KYC, which asks for the way to be paid anew. */
    chooseOtherWay: () =>
      openScreen(ROUTES.KYC, { showBankVerifyMethodModal: true, source: kycMainSource }),
  };
}
