/*
 * Requests a link from the server on mount and again on askAgain, and keeps the latest usable one
 * in state. Each answer goes one of four ways: a link to show, a move to the status screen, a lost
 * line told to the caller, or a prompt with the reason. The last two are also logged.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { KYC_TYPE } from '@/constants/kyc';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { ROUTES } from '@/constants/routes';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import type { Settled } from '@/foundation/http/settle';
import { updateUserKYC } from '@/kyc/kycApi';
import { refusalOf } from '@/kyc/refusalOf';
import { settleKyc } from '@/kyc/settleKyc';
import { getAddressVerificationReducer } from '@/store/selectors';
import { isSafeLink } from '@/utils/isSafeLink';
import { isAddressSent } from '../isAddressSent';
import { tellVerificationFailed } from '../promptActions';

type Answer = Settled<{ link?: string } | null>;

const askForLink = (): Promise<Answer> => {
  // Read at the time of asking, so a retry sends the state that the store holds then.
  const state = getAddressVerificationReducer().userAddressVerificationGeoState;
  return settleKyc(updateUserKYC({ docType: KYC_TYPE.AADHAR, state }), isAddressSent);
};

function reportFailure(failure: unknown): void {
  const { code, message } = refusalOf(failure);
  gressoClient.recordSulvaneEvents('aadharVerificationFailed');
  Logger.writeToELK(ELK_LOG_TYPES.aadharGetUriFailed, 'Error in getting aadharVerificationUri', {
    code,
    message,
  });
}

/** The address of the site on which the player proves who they are; each try gets a new one. */
export function useVerificationLink(onLineLost: () => void) {
  const openScreen = useOpenScreen();
  const [link, setLink] = useState<string>();

  const take = (answer: Answer) => {
    if (answer.is === 'done' && !answer.data) {
      // The record has told that an address is there already.
      openScreen(ROUTES.AddressVerificationStatus);
    } else if (answer.is === 'done' && isSafeLink(answer.data?.link ?? '')) {
      setLink(answer.data?.link);
    } else {
      // A 'done' answer whose link does not pass isSafeLink lands here too. It brings no errors,
      // so an empty list is reported and the player gets the prompt, not the retry view.
      const errors = answer.is === 'refused' ? answer.errors : [];
      reportFailure(errors);
      if (answer.is === 'notDone' || answer.is === 'unknown') onLineLost();
      else tellVerificationFailed(refusalOf(errors).message);
    }
  };
  const isGone = useRef(false);
  const ask = async () => {
    // Dropping the old link first takes the web page off the screen until a new link has come.
    setLink(undefined);
    const answer = await askForLink();
    // Whoever has left is on another way by then, which a prompt would break off.
    if (!isGone.current) take(answer);
  };
  const begin = useEffectEvent(ask);
  useEffect(() => {
    // Set back here because React can run cleanup and effect again on the same instance, as in
    // Strict Mode, and the ref would otherwise stay true.
    isGone.current = false;
    void begin();
    return () => {
      isGone.current = true;
    };
  }, []);
  return { link, askAgain: () => void ask() };
}
