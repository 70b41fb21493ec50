import { addRupees } from '@money';
import { useAppSelector } from '@/store';

/** What the player owns, as the wallet lists it. */
export function useBalances() {
  const { realChips, bonus, tickets, practiceChips } = useAppSelector(
    (state) => state.userSummaryReducer.userSummary,
  );
  const { withdrawable: winnings, added: deposit } = realChips;
  return {
    winnings,
    deposit,
    total: addRupees(winnings, deposit),
    /** The part that no game has released yet. */
    bonus: addRupees(bonus?.totalAmount ?? 0, -(bonus?.releasedAmount ?? 0)),
    tickets: tickets.active,
    practiceChips,
  };
}
