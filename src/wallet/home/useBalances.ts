import { useAppSelector } from '@/store';
import { bonusLeftOf, cashOf } from '../balances';

/** What the player owns, as the wallet lists it. */
export function useBalances() {
  const summary = useAppSelector((state) => state.userSummaryReducer.userSummary);
  return {
    winnings: summary.realChips.withdrawable,
    deposit: summary.realChips.added,
    total: cashOf(summary),
    bonus: bonusLeftOf(summary),
    tickets: summary.tickets.active,
    practiceChips: summary.practiceChips,
  };
}
