/*
 * Fetches the list of statement months when it is wanted and hands it out from the store with its
 * loading state. A list without errors is held for an hour from the moment it was asked for, and
 * an empty one counts as a list too.
 */
import { useEffect, useEffectEvent } from 'react';
import { MILLISEC_IN_AN_HOUR, TOAST_DURATIONS } from '@/constants/timing';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import { serverNow } from '@/foundation/serverClock';
import ResourceController from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { getFetchUserStatementDataFromStore, getFetchUserStatementErrors } from '@/store/selectors';
import { fetchUserStatements } from '../walletApi';

/**
 * Kept outside the hook, so the hour runs on when the component is mounted again.
 */
let askedAt = 0;

/** Each week brings another statement, and phones keep an app running for longer. */
const isHeld = (): boolean =>
  getFetchUserStatementDataFromStore() !== null &&
  !getFetchUserStatementErrors() &&
  serverNow() - askedAt < MILLISEC_IN_AN_HOUR;

/** The months with weekly statements, as the server has listed them lately. */
export function useStatementMonths(isWanted: boolean, onFailure: () => void) {
  const dispatch = useAppDispatch();
  const { fetchUserStatementsData, fetchUserStatementLoading } = useAppSelector(
    (state) => state.fetchUserStatementsReducer,
  );
  // The caller may pass a new function at each draw. As a dependency it would run the effect again
  // each time; this way the latest one is called without that.
  const fail = useEffectEvent(onFailure);
  useEffect(() => {
    if (!isWanted || isHeld()) return;
    askedAt = serverNow();
    dispatch(fetchUserStatements()).catch((error) => {
      Logger.write('User Statements Fetch Error', error);
      ToastMessage({
        message: ResourceController.get('WalletScreen.Text.UserStatementFailed'),
        duration: TOAST_DURATIONS.SHORT,
      });
      fail();
    });
  }, [isWanted, dispatch]);
  return {
    months: fetchUserStatementsData,
    isLoading: fetchUserStatementLoading,
  };
}
