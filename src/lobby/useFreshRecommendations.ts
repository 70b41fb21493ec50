import { useEffect } from 'react';
import { getUserGamesRecommendation, RECOMMENDATION_SOURCE } from '@/core/api/userApi';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';

/** For screens with `RecommendedGames`: who has just deposited for the first time gets other games. */
export function useFreshRecommendations(): void {
  const dispatch = useAppDispatch();
  const { addCashCount, added } = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips,
  );
  useEffect(() => {
    const source = addCashCount === 1 ? RECOMMENDATION_SOURCE.ADD_CASH : '';
    dispatch(getUserGamesRecommendation(source, added)).catch(noop);
  }, [dispatch, addCashCount, added]);
}
