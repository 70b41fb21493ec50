import { WITHDRAWAL_SIMPLE_STATUS } from '@/constants/serverCodes';
import {
  MILLISEC_IN_A_MIN,
  REFRESH_WITHDRAWAL_STATEMENT_INTERVAL,
  REFRESH_WITHDRAWAL_STATEMENT_INTERVAL_AFTER_60_SEC,
} from '@/constants/timing';
import { useWithdrawalTiming } from '../../useWithdrawalTiming';
import type { WithdrawalTransaction } from '../../walletRecords';
import { useFreshWithdrawals } from '../useFreshWithdrawals';
import { useListedWithdrawals } from '../useListedWithdrawals';
import { getSimpleStatus, newestFirst } from '../withdrawals';

/** The withdrawal as the server last listed it; nothing once it is on the list no more. */
function useListed(opened?: WithdrawalTransaction): WithdrawalTransaction | undefined {
  const { listed } = useListedWithdrawals();
  // A list that holds nothing at all, not even this one, does not tell.
  if (!listed || Object.keys(listed).length === 0) return opened;
  return newestFirst(listed).find(({ id }) => id === opened?.id);
}

/** Keeps asking how a withdrawal gets on until it has ended. */
export function useFollowedWithdrawal(opened?: WithdrawalTransaction) {
  const listed = useListed(opened);
  const progress = getSimpleStatus(listed?.status);
  const { age, expectedBy } = useWithdrawalTiming(listed?.createdAt);
  const pause =
    age < MILLISEC_IN_A_MIN
      ? REFRESH_WITHDRAWAL_STATEMENT_INTERVAL
      : REFRESH_WITHDRAWAL_STATEMENT_INTERVAL_AFTER_60_SEC;
  useFreshWithdrawals(progress === WITHDRAWAL_SIMPLE_STATUS.inProgress ? pause : null);
  return { listed, progress, age, expectedBy };
}
