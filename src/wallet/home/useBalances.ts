import { useAppSelector } from '@/store';
import { unknownUser } from '@/store/slices/userDefaults';
import { bonusLeftOf, cashOf } from '../balances';

/** What the player owns, as the wallet lists it. Nothing before the server has told. */
export function useBalances() {
  const summary = useAppSelector((state) => state.userSummaryReducer.userSummary);
  const known = (amount: number) => (summary === unknownUser ? undefined : amount);
  return {
    winnings: known(summary.realChips.withdrawable),
    deposit: known(summary.realChips.added),
    total: known(cashOf(summary)),
    bonus: known(bonusLeftOf(summary)),
    tickets: known(summary.tickets.active),
    practiceChips: known(summary.practiceChips),
    toPlay: known(summary.effectiveBalance),
  };
}
