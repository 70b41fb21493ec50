import { useAppSelector } from '@/store';

/** What reports of a withdrawal tell of the player. */
export function useWithdrawerFacts() {
  const winningsBalance = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.withdrawable,
  );
  const firstWithdrawal = useAppSelector(
    (state) => !state.userAnalyticsDataReducer.UserAnalyticsData.withdrawalProcessedCount,
  );
  return { firstWithdrawal, winningsBalance };
}
