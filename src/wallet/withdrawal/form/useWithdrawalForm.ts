/*
 * Ties the withdrawal form together: the chosen account, the typed amount, the open sheet, the
 * slow-payout warning and the reports. Pressing withdraw runs the cheap checks first, then the
 * location gate, then the permission, and only then the request or the warning. The screen gets
 * one object with the values and the actions on them.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import {
  CUSTOM_SERVER_ERROR_CODES,
  EXPERIMENT_GROUPS,
  PERMISSION_DENIED_ERROR_FROM_BACKEND,
} from '@/constants/serverCodes';
import { firstError } from '@/core/api/firstError';
import { checkPermission, SUBMIT_LOCATION_ACTIONS } from '@/core/api/userApi';
import { appEventEmitter } from '@/core/appEventEmitter';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { passLocationGate } from '@/location/passLocationGate';
import { useAppDispatch } from '@/store';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { getAmountError } from './amounts';
import { useAmountRequest } from './useAmountRequest';
import { useChosenPayout } from './useChosenPayout';
import { useCircuitBreaker } from './useCircuitBreaker';
import { useSlowPayoutWarning } from './useSlowPayoutWarning';
import { useDiscourageGroup } from './useWithdrawalReports';

/** Refusals of the permission that the form itself tells about. */
const toldHere: (string | undefined)[] = [
  PERMISSION_DENIED_ERROR_FROM_BACKEND.type7,
  CUSTOM_SERVER_ERROR_CODES.KYC_REQUIRED,
];

export type WithdrawalForm = ReturnType<typeof useWithdrawalForm>;

/** What the player fills in, and the one road from there to a placed withdrawal. */
export function useWithdrawalForm() {
  const dispatch = useAppDispatch();
  const isPaused = useCircuitBreaker();
  const group = useDiscourageGroup();
  const { payout, choose, isReady } = useChosenPayout();
  const { request, reports, setNote, ...wish } = useAmountRequest(payout);
  const [sheet, setSheet] = useState<'methods' | 'warning'>();
  // Both withdraw and the warning's go-ahead run through this wrapper, so they share one guard
  // against a second start.
  const oneAtATime = useOneAtATime((work: () => Promise<unknown>) => work());
  const warning = useSlowPayoutWarning({
    reports,
    showSheet: setSheet,
    // The amount, location and permission were dealt with before the warning opened, so this goes
    // straight to the request.
    withdrawAnyway: () => void oneAtATime(() => underLoader(request)),
  });

  const changeMethod = () => {
    reports.changePressed();
    setSheet('methods');
  };
  // The listener is added once, yet comeBack runs the latest changeMethod, so the report carries
  // the current account and amount.
  const comeBack = useEffectEvent(changeMethod);
  useEffect(() => appEventEmitter.on('goingBackToWithdrawal', () => comeBack()), []);

  // Runs when the usual account has been looked up, so the report does not describe an empty form.
  // A later change of isPaused sends no second report.
  const reportOpening = useEffectEvent(() => reports.opened(!isPaused));
  useEffect(() => {
    if (isReady) reportOpening();
  }, [isReady]);

  const askPermission = async () => {
    const refusal = firstError(
      await dispatch(checkPermission(SUBMIT_LOCATION_ACTIONS.newWithdrawal)),
    );
    if (refusal && toldHere.includes(refusal.code)) {
      setNote({ text: refusal.message, isError: true });
    } else if (payout.isSlow && group === EXPERIMENT_GROUPS.testA) {
      // The warning takes the place of the request only for a slow payout in group testA; the
      // request then waits for the player's answer.
      warning.open();
    } else {
      await request();
    }
  };
  const withdraw = () =>
    oneAtATime(async () => {
      // Without an account there is nothing to pay to, so the methods sheet opens before the
      // amount is looked at.
      if (!payout.accountNumber) return changeMethod();
      const error = getAmountError(wish.amount, wish.winnings);
      if (error) return setNote({ text: error, isError: true });
      // An old error must not stand beside a new attempt.
      setNote(undefined);
      Keyboard.dismiss();
      await passLocationGate(LOCATION_OCCASIONS.withdrawal, askPermission);
    });

  return {
    ...wish,
    isPaused,
    payout,
    withdraw,
    changeMethod,
    sheet,
    closeSheet: () => setSheet(undefined),
    chooseAccount: (chosen: string) => {
      choose(chosen);
      setSheet(undefined);
      reports.accountChosen(chosen);
    },
    warning,
  };
}
