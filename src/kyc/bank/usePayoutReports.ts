/*
 * Sends the analytics events of the form for a new payout method. The route decides whether this
 * is an addition for withdrawals or an update within KYC, and that choice, with the payment
 * method, selects the events. One report follows focus; the others are left for the form to call
 * as the player types, submits and gets an answer.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { BANK_VERIFY_METHODS } from '@/constants/kyc';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import type { Settled } from '@/foundation/http/settle';
import { getKycPropertiesForMixpanelEvents } from '@/utils/kycStatusHelpers';
import { isForWithdrawals, usePayoutRoute } from './payoutRoute';

const { imps, upi } = BANK_VERIFY_METHODS;
const events = ANALYTIC_EVENTS.MixPanel;

const additions = {
  [imps]: {
    opened: events.AddNewIMPSScreenLoaded,
    typed: events.AddNewIMPSDetailsEntered,
    answered: events.AddNewIMPSSubmitCTAClick,
  },
  [upi]: {
    opened: events.AddNewUPIScreenLoaded,
    typed: events.AddNewUPIDetailsEntered,
    answered: events.AddNewUPISubmitCTAClick,
  },
};

/** What is reported while the player enters a new way to be paid. */
export function usePayoutReports(paymentMethod: typeof imps | typeof upi) {
  const isAddition = isForWithdrawals(usePayoutRoute());
  const { opened, typed, answered } = additions[paymentMethod];
  // A ref remembers the first input without causing a render, and lasts as long as the form is
  // mounted.
  const hasTyped = useRef(false);
  const recordStep = useCallback(
    (event: string) =>
      tellMixPanel(event, { ...getKycPropertiesForMixpanelEvents(false), paymentMethod }),
    [paymentMethod],
  );
  // The memoised callback keeps its identity between renders. Without it, each render of the
  // focused screen would report the loading again.
  useFocusEffect(
    useCallback(() => {
      // An IMPS addition sends only its opened event, a UPI addition sends both, and an update of
      // either kind sends only this one.
      if (!isAddition || paymentMethod === upi) recordStep(events.UpdateBankDetailsPageLoaded);
      if (isAddition) tellMixPanel(opened);
    }, [isAddition, opened, paymentMethod, recordStep]),
  );
  return {
    typed: (text: string) => {
      // Clearing the field does not count as typing, so the first text that is not empty is what
      // gets reported.
      if (!isAddition || !text || hasTyped.current) return;
      hasTyped.current = true;
      tellMixPanel(typed);
    },
    submitted: () => {
      if (!isAddition) recordStep(events.SubmitBankDetailsCTAClicked);
    },
    answered: ({ is }: Settled) => {
      if (isAddition) tellMixPanel(answered, { status: is === 'done' ? 'success' : 'failure' });
    },
  };
}
