import { useCallback, useEffect, useSyncExternalStore } from 'react';
import { WITHDRAWAL_SIMPLE_STATUS } from '@/constants/serverCodes';
import {
  MILLISEC_IN_A_MIN,
  REFRESH_WITHDRAWAL_STATEMENT_INTERVAL,
  REFRESH_WITHDRAWAL_STATEMENT_INTERVAL_AFTER_60_SEC,
} from '@/constants/timing';
import { currentAppState, onAppStateChange } from '@/platform/appState';
import { useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { useInterval } from '@/utils/useInterval';
import { useWithdrawalTiming } from '../../useWithdrawalTiming';
import { getWithdrawStatement } from '../../walletApi';
import type { WithdrawalTransaction } from '../../walletRecords';
import { useListedWithdrawals } from '../useListedWithdrawals';
import { getSimpleStatus, newestFirst } from '../withdrawals';

/** The withdrawal as the server last listed it; nothing once it is on the list no more. */
function useListed(opened?: WithdrawalTransaction): WithdrawalTransaction | undefined {
  const withdrawals = useListedWithdrawals();
  if (!withdrawals) return opened;
  return newestFirst(withdrawals).find(({ id }) => id === opened?.id);
}

/** Keeps asking how a withdrawal gets on until it has ended, while the app is in front. */
export function useFollowedWithdrawal(opened?: WithdrawalTransaction) {
  const dispatch = useAppDispatch();
  const listed = useListed(opened);
  const progress = getSimpleStatus(listed?.status);
  const { age, expectedBy } = useWithdrawalTiming(listed?.createdAt);
  const isInFront = useSyncExternalStore(onAppStateChange, currentAppState) === 'active';

  const refresh = useCallback(() => {
    dispatch(getWithdrawStatement()).catch(noop);
  }, [dispatch]);
  useEffect(refresh, [refresh]);
  const isOnItsWay = progress === WITHDRAWAL_SIMPLE_STATUS.inProgress;
  const pause =
    age < MILLISEC_IN_A_MIN
      ? REFRESH_WITHDRAWAL_STATEMENT_INTERVAL
      : REFRESH_WITHDRAWAL_STATEMENT_INTERVAL_AFTER_60_SEC;
  useInterval(refresh, isOnItsWay && isInFront ? pause : null);

  return { listed, progress, age, expectedBy };
}
