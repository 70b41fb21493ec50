import { useEffect, useState } from 'react';
import { PromotionsType } from '@/constants/banners';
import { THREAD_DELAY } from '@/constants/timing';
import { getUserSummary } from '@/core/api/userApi';
import { getPromotion, getPromotionsFromTovrin } from '@/lobby/promotionsApi';
import { useFreshRecommendations } from '@/lobby/useFreshRecommendations';
import { getUserDLCQuest } from '@/quests/dailyLoginCashApi';
import { getUserQuests } from '@/quests/questsApi';
import { getUserBonus, getUserTickets } from '@/rewards/rewardsApi';
import { useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { getPaymentModePromotions } from '../depositApi';

/** Fetches anew what a deposit changes; true until it has asked for all of it. */
export function useSuccessRefresh(): boolean {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    dispatch(getPaymentModePromotions()).catch(noop);
  }, [dispatch]);

  useFreshRecommendations();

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
