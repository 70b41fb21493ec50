import { addRupees } from '@money';
import { getUserSummaryFromState } from '@/store/selectors';

/** All of the player's cash, as reports have it. */
export function getWalletBalance(): number {
  const { withdrawable, added } = getUserSummaryFromState().userSummary.realChips;
  return addRupees(withdrawable, added);
}
