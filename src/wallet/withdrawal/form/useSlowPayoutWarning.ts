/*
 * Keeps the choice made in the slow-payout warning and acts on it: another method, the same
 * account after all, or a later try. The sheet itself belongs to the caller, who passes in how to
 * show it and how to withdraw.
 */
import { useState } from 'react';
import { usePayoutDowntime } from '../usePayouts';
import type { WithdrawalReports } from './useWithdrawalReports';

interface WarningOptions {
  reports: WithdrawalReports;
  showSheet: (sheet: 'methods' | 'warning' | undefined) => void;
  withdrawAnyway: () => void;
}

/** Asks whether a withdrawal shall go to an account that is paid slowly today. */
export function useSlowPayoutWarning({ reports, showSheet, withdrawAnyway }: WarningOptions) {
  const [wantsFasterWay, setRecommendSelected] = useState(true);
  const { isUpiDown, isImpsDown } = usePayoutDowntime();
  // With both UPI and IMPS down there is no faster way to offer, so this is false even while the
  // stored wish is true.
  const isRecommendSelected = wantsFasterWay && !(isUpiDown && isImpsDown);

  const close = () => {
    showSheet(undefined);
    reports.warningClosed();
  };
  return {
    isRecommendSelected,
    setRecommendSelected,
    open: () => {
      // Each opening starts from the recommended option, whatever was picked last time.
      setRecommendSelected(true);
      showSheet('warning');
    },
    goOn: () => {
      reports.warningAnswered(isRecommendSelected ? 'changeMethod' : 'continueWithExisting');
      showSheet(isRecommendSelected ? 'methods' : undefined);
      if (!isRecommendSelected) withdrawAnyway();
    },
    tryLater: () => {
      reports.warningAnswered('tryLater');
      close();
    },
    close,
  };
}
