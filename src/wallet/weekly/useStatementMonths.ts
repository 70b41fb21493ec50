import { useEffect, useEffectEvent } from 'react';
import { TOAST_DURATIONS } from '@/constants/timing';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { getFetchUserStatementDataFromStore, getFetchUserStatementErrors } from '@/store/selectors';
import { fetchUserStatements } from '../walletApi';

/** The months with weekly statements, asked for once in a run unless that failed. */
export function useStatementMonths(isWanted: boolean, onFailure: () => void) {
  const dispatch = useAppDispatch();
  const { fetchUserStatementsData, fetchUserStatementLoading } = useAppSelector(
    (state) => state.fetchUserStatementsReducer,
  );
  const fail = useEffectEvent(onFailure);
  useEffect(() => {
    const isHeld = getFetchUserStatementDataFromStore() && !getFetchUserStatementErrors();
    if (!isWanted || isHeld) return;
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
