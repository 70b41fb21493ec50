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
    // Rupees with paise add up to a breath more or less than whole paise.
    total: Number((winnings + deposit).toFixed(2)),
    /** The part that no game has released yet. */
    bonus: Number(((bonus?.totalAmount ?? 0) - (bonus?.releasedAmount ?? 0)).toFixed(2)),
    tickets: tickets.active,
    practiceChips,
  };
}
