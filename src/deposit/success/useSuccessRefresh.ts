import { useEffect, useState } from 'react';
import { PromotionsType } from '@/constants/banners';
import { THREAD_DELAY } from '@/constants/timing';
import {
  getUserGamesRecommendation,
  getUserSummary,
  RECOMMENDATION_SOURCE,
} from '@/core/api/userApi';
import { getPromotion, getPromotionsFromTovrin } from '@/lobby/promotionsApi';
import { getUserDLCQuest } from '@/quests/dailyLoginCashApi';
import { getUserQuests } from '@/quests/questsApi';
import { getUserBonus, getUserTickets } from '@/rewards/rewardsApi';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { getPaymentModePromotions } from '../depositApi';

/** Fetches anew what a deposit changes; true until it has asked for all of it. */
export function useSuccessRefresh(): boolean {
  const dispatch = useAppDispatch();
  const { addCashCount, added } = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips,
  );
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    dispatch(getPaymentModePromotions()).catch(noop);
  }, [dispatch]);

  useEffect(() => {
    const source = addCashCount === 1 ? RECOMMENDATION_SOURCE.ADD_CASH : '';
    dispatch(getUserGamesRecommendation(source, added)).catch(noop);
  }, [dispatch, addCashCount, added]);

  useEffect(() => {
    // Rewards are booked a moment after the deposit. Whoever leaves before needs them all the more.
    setTimeout(() => {
      void dispatch(getPromotion(PromotionsType.WIDGET));
      void dispatch(getPromotionsFromTovrin());
      dispatch(getUserDLCQuest()).catch(noop);
      dispatch(getUserQuests()).catch(noop);
      void dispatch(getUserSummary());
      void dispatch(getUserBonus());
      dispatch(getUserTickets()).catch(noop);
      setIsLoading(false);
    }, THREAD_DELAY.LONG);
  }, [dispatch]);
  return isLoading;
}
