/*
 * Holds the typed amount and carries out the request for it. request reports the attempt, sends
 * it, and then opens the code screen, opens the details of the new withdrawal, or leaves a note
 * and refreshes the balance. The amount and the note are the state that the form shows.
 */
import { useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { WITHDRAWAL_BANNED_USER_CODES } from '@/constants/serverCodes';
import { firstError } from '@/core/api/firstError';
import { getUserSummary } from '@/core/api/userApi';
import { lookUp } from '@/foundation/lookUp';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { useOutcomeNote } from '../useOutcomeNote';
import type { Payout } from '../usePayouts';
import { getLargestAmount, readAmount } from './amounts';
import { requestWithdrawal } from './requestWithdrawal';
import { useWithdrawalReports } from './useWithdrawalReports';

/** The amount that the player types, the request to pay it out, and what came of that. */
export function useAmountRequest(payout: Payout) {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const { note, setNote, tell } = useOutcomeNote();
  const winnings = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.withdrawable,
  );
  const [amount, setAmount] = useState('');
  const reports = useWithdrawalReports(payout, amount);

  /** Brings the balance to the form, and returns it. */
  const readWinnings = async () => {
    // The winnings constant belongs to the render in which request began, so the fresh figure is
    // read from the store after the dispatch.
    await dispatch(getUserSummary());
    return store.getState().userSummaryReducer.userSummary.realChips.withdrawable;
  };
  const request = async () => {
    reports.submitted();
    const outcome = await requestWithdrawal(payout, amount);
    if (outcome.is === 'codeNeeded') {
      setAmount('');
      return openScreen(ROUTES.WithdrawOTP);
    }
    // A placed outcome with askedAt set skips this block: the amount stays, and the note below
    // tells of it.
    if (outcome.is === 'placed' && !outcome.askedAt) {
      // What was asked for once must not stand ready to be asked for again.
      setAmount('');
      // With a record to show, the details screen replaces the note, and it is opened before close
      // is called. Without one, the code goes on to tell.
      if (outcome.withdrawal) {
        const params = { transactionDetails: outcome.withdrawal, source: 'WithdrawalInProgress' };
        openScreen(ROUTES.WithdrawalTxnDetails, params);
        return outcome.close();
      }
    }
    tell(outcome);
    const winningsNow = await readWinnings();
    if (outcome.is !== 'refused') return;
    const { code, message } = firstError(outcome.errors) ?? {};
    // For the listed codes the form is refilled with the largest amount the fresh balance allows;
    // for other codes the typed amount stays.
    if (lookUp(WITHDRAWAL_BANNED_USER_CODES, code)) setAmount(getLargestAmount(winningsNow));
    reports.refused(message);
  };

  return {
    amount,
    // Cleans the text on each change, so "₹ 1,500" is kept as "1500", and drops a note that spoke
    // of the former amount.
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
