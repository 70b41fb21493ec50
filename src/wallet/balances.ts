import { addRupees } from '@money';
import type { UserSummary } from '@/core/records/user';
import { getUserSummaryFromState } from '@/store/selectors';

/** Deposits and winnings. */
export const cashOf = ({ realChips }: Pick<UserSummary, 'realChips'>): number =>
  addRupees(realChips.withdrawable, realChips.added);

/** The part of the bonus that no game has released yet. */
export const bonusLeftOf = ({ bonus }: Pick<UserSummary, 'bonus'>): number =>
  addRupees(bonus?.totalAmount ?? 0, -(bonus?.releasedAmount ?? 0));

export const getWalletBalance = (): number => cashOf(getUserSummaryFromState().userSummary);
