/*
 * Turns the stored user summary into one number, infinite while the balance is unknown.
 */
import { balanceToPlay } from '@/foundation/unknownUser';
import { useAppSelector } from '@/store';

export const useBalanceToPlay = (): number =>
  useAppSelector((state) => balanceToPlay(state.userSummaryReducer.userSummary));
