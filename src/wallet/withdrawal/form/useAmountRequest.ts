import { useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { WITHDRAWAL_BANNED_USER_CODES } from '@/constants/serverCodes';
import { firstError } from '@/core/api/firstError';
import { getUserSummary } from '@/core/api/userApi';
import { lookUp } from '@/foundation/lookUp';
import { useAppDispatch, useAppSelector } from '@/store';
import type { Outcome } from '../placeWithdrawal';
import { type Note, useOutcomeNote } from '../useOutcomeNote';
import type { Payout } from '../usePayouts';
import { getLargestAmount, readAmount } from './amounts';
import { requestWithdrawal } from './requestWithdrawal';
import { useWithdrawalReports } from './useWithdrawalReports';

/** The amount that the player types, the request to pay it out, and what came of that. */
export function useAmountRequest(payout: Payout) {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const noteOn = useOutcomeNote();
  const winnings = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.withdrawable,
  );
  const [amount, setAmount] = useState('');
  const [note, setNote] = useState<Note>();
  const reports = useWithdrawalReports(payout, amount);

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

  return {
    amount,
    typeAmount: (typed: string) => {
      setAmount(readAmount(typed));
      setNote(undefined);
    },
    winnings,
    note,
    setNote,
    request,
    reports,
  };
}
