import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import {
  CUSTOM_SERVER_ERROR_CODES,
  EXPERIMENT_GROUPS,
  PERMISSION_DENIED_ERROR_FROM_BACKEND,
  WITHDRAWAL_BANNED_USER_CODES,
} from '@/constants/serverCodes';
import { firstError } from '@/core/api/firstError';
import { checkPermission, getUserSummary, SUBMIT_LOCATION_ACTIONS } from '@/core/api/userApi';
import { appEventEmitter } from '@/core/appEventEmitter';
import { lookUp } from '@/foundation/lookUp';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { passLocationGate } from '@/location/passLocationGate';
import { useAppDispatch, useAppSelector } from '@/store';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { Outcome } from '../placeWithdrawal';
import { type Note, useOutcomeNote } from '../useOutcomeNote';
import { usePayoutDowntime } from '../usePayouts';
import { getAmountError, getLargestAmount, readAmount } from './amounts';
import { requestWithdrawal } from './requestWithdrawal';
import { useChosenPayout } from './useChosenPayout';
import { useCircuitBreaker } from './useCircuitBreaker';
import { useDiscourageGroup, useWithdrawalReports } from './useWithdrawalReports';

/** Refusals of the permission that the form itself tells about. */
const toldHere: (string | undefined)[] = [
  PERMISSION_DENIED_ERROR_FROM_BACKEND.type7,
  CUSTOM_SERVER_ERROR_CODES.KYC_REQUIRED,
];

export type WithdrawalForm = ReturnType<typeof useWithdrawalForm>;

/** What the player fills in, and the one road from there to a placed withdrawal. */
export function useWithdrawalForm() {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const noteOn = useOutcomeNote();
  const winnings = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.withdrawable,
  );
  const isPaused = useCircuitBreaker();
  const group = useDiscourageGroup();

  const [amount, setAmount] = useState('');
  const [note, setNote] = useState<Note>();
  const { payout, choose, isReady } = useChosenPayout();
  const [sheet, setSheet] = useState<'methods' | 'warning'>();
  const [wantsFasterWay, setRecommendSelected] = useState(true);
  const { isUpiDown, isImpsDown } = usePayoutDowntime();
  const isRecommendSelected = wantsFasterWay && !(isUpiDown && isImpsDown);
  const reports = useWithdrawalReports(payout, amount);

  const changeMethod = () => {
    reports.changePressed();
    setSheet('methods');
  };
  const comeBack = useEffectEvent(changeMethod);
  useEffect(() => appEventEmitter.on('goingBackToWithdrawal', () => comeBack()), []);

  const reportOpening = useEffectEvent(() => reports.opened(!isPaused));
  useEffect(() => {
    if (isReady) reportOpening();
  }, [isReady]);

  const tellRefusal = (outcome: Extract<Outcome, { is: 'refused' }>) => {
    const { code, message } = firstError(outcome.errors) ?? {};
    if (lookUp(WITHDRAWAL_BANNED_USER_CODES, code)) setAmount(getLargestAmount(winnings));
    reports.refused(message);
    setNote(noteOn(outcome));
  };
  const request = async () => {
    reports.submitted();
    const outcome = await requestWithdrawal(payout, amount);
    if (outcome.is === 'refused') return tellRefusal(outcome);
    // What was asked for once must not stand ready to be asked for again.
    setAmount('');
    if (outcome.is === 'codeNeeded') return openScreen(ROUTES.WithdrawOTP);
    if (outcome.is === 'placed' && outcome.withdrawal) {
      const source = 'WithdrawalInProgress';
      const params = { transactionDetails: outcome.withdrawal, source };
      return openScreen(ROUTES.WithdrawalTxnDetails, params);
    }
    setNote(noteOn(outcome));
    await dispatch(getUserSummary());
  };

  const askPermission = async () => {
    const refusal = firstError(
      await dispatch(checkPermission(SUBMIT_LOCATION_ACTIONS.newWithdrawal)),
    );
    if (refusal && toldHere.includes(refusal.code)) {
      setNote({ text: refusal.message, isError: true });
    } else if (payout.isSlow && group === EXPERIMENT_GROUPS.testA) {
      setRecommendSelected(true);
      setSheet('warning');
    } else {
      await request();
    }
  };
  const oneAtATime = useOneAtATime((work: () => Promise<unknown>) => work());
  const withdraw = () =>
    oneAtATime(async () => {
      if (!payout.accountNumber) return changeMethod();
      const error = getAmountError(amount, winnings);
      if (error) return setNote({ text: error, isError: true });
      setNote(undefined);
      Keyboard.dismiss();
      await passLocationGate(LOCATION_OCCASIONS.withdrawal, askPermission);
    });

  return {
    amount,
    typeAmount: (typed: string) => {
      setAmount(readAmount(typed));
      setNote(undefined);
    },
    note,
    isPaused,
    winnings,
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
    warning: {
      isRecommendSelected,
      setRecommendSelected,
      goOn: () => {
        reports.warningAnswered(isRecommendSelected ? 'changeMethod' : 'continueWithExisting');
        setSheet(isRecommendSelected ? 'methods' : undefined);
        if (!isRecommendSelected) void oneAtATime(() => underLoader(request));
      },
      tryLater: () => {
        reports.warningAnswered('tryLater');
        setSheet(undefined);
        reports.warningClosed();
      },
      close: () => {
        setSheet(undefined);
        reports.warningClosed();
      },
    },
  };
}
