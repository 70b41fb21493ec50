import { useCallback, useEffect } from 'react';
import { DYNAMIC_COHORT_UPDATION_BUFFER } from '@/constants/timing';
import { quietly } from '@/foundation/http/followRequest';
import { getFreeVariants } from '@/rewards/rewardsApi';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { useNowAndOnReturn } from '@/utils/useNowAndOnReturn';

/** Asks which games are free when the lobby opens, on return to the app, and after each visit to a table. */
export function useFreeGamesList(): void {
  const dispatch = useAppDispatch();
  const isInGameplay = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  const ask = useCallback(() => {
    // Without an answer every game has its price.
    if (!isInGameplay) quietly(() => dispatch(getFreeVariants())).catch(noop);
  }, [dispatch, isInGameplay]);
  useNowAndOnReturn(ask);
  useEffect(() => {
    // Some gifts reach the list only a moment after the player.
    const timer = setTimeout(ask, DYNAMIC_COHORT_UPDATION_BUFFER);
    return () => clearTimeout(timer);
  }, [ask]);
}
