import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useSyncExternalStore } from 'react';
import { currentAppState, onAppStateChange } from '@/platform/appState';
import { useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { useInterval } from '@/utils/useInterval';
import { getWithdrawStatement } from '../walletApi';

/**
 * Lists the withdrawals when a screen opens, and anew after each pause while the player looks at it.
 * Returns what lists them at once.
 */
export function useFreshWithdrawals(pause: number | null): () => void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isInFront = useSyncExternalStore(onAppStateChange, currentAppState) === 'active';
  const list = useCallback(
    (isQuiet: boolean) => {
      dispatch(getWithdrawStatement('default', { isQuiet })).catch(noop);
    },
    [dispatch],
  );
  const listNow = useCallback(() => list(false), [list]);
  useEffect(listNow, [listNow]);
  useInterval(() => list(true), isFocused && isInFront ? pause : null);
  return listNow;
}
