import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import { useResourceController } from '@/locale';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { refusalOf } from '../refusalOf';
import { useKycLottie } from '../useKycLottie';
import { useWorkCover } from '../useWorkCover';
import { isForWithdrawals, usePayoutRoute } from './payoutRoute';

const textKeys = { error: 'Global.Text.GenericError' } as const;

interface PayoutFailure {
  code: string;
  beCode: number | string;
  message: string;
  /** The line broke instead: the same account may be as good as any. */
  isLost: boolean;
}

interface PayoutCheckOrder {
  /** Rejects with the server's refusal. */
  send: () => Promise<unknown>;
  loaderText: string;
  /** What the player reads when an account for withdrawals was added. */
  addedText: string;
}

/** Has a new way to be paid checked, and leads back to where it was wanted. */
export function usePayoutCheck({ send, loaderText, addedText }: PayoutCheckOrder) {
  const texts = useResourceController(textKeys);
  const navigation = useNavigation();
  const openScreen = useOpenScreen();
  const parameters = usePayoutRoute();
  const { kycMainSource } = parameters;
  const { isWorking, cover } = useWorkCover(useKycLottie()?.bankVerification, loaderText);
  const [failure, setFailure] = useState<PayoutFailure>();

  const leave = () => {
    if (!isForWithdrawals(parameters)) {
      openScreen(ROUTES.KYC, { source: kycMainSource });
      return;
    }
    appEventEmitter.emit('goingBackToWithdrawal');
    ToastMessage({ message: addedText });
    navigation.goBack();
  };
  const verify = useOneAtATime(async () => {
    Keyboard.dismiss();
    try {
      await cover(send);
      leave();
    } catch (errors) {
      const { code, message, errorCode = 0 } = refusalOf(errors);
      Logger.write('A payout account was not accepted', { code, message });
      const isLost = !message;
      setFailure({ code, beCode: errorCode, message: message || texts.error, isLost });
    }
  });
  return {
    isWorking,
    failure,
    verify: () => void verify(),
    forgetFailure: () => setFailure(undefined),
    /** Back to KYC, which asks for the way to be paid anew. */
    chooseOtherWay: () =>
      openScreen(ROUTES.KYC, { showBankVerifyMethodModal: true, source: kycMainSource }),
  };
}
