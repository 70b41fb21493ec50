import { useEffect } from 'react';
import { DYNAMIC_COHORT_UPDATION_BUFFER } from '@/constants/timing';
import { quietly } from '@/foundation/http/followRequest';
import { getFreeVariants } from '@/rewards/rewardsApi';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';

/** Asks which games are free when the lobby opens, and again after each visit to a table. */
export function useFreeGamesList(): void {
  const dispatch = useAppDispatch();
  const isInGameplay = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  useEffect(() => {
    if (isInGameplay) return;
    // Without an answer every game has its price.
    const ask = () => void quietly(() => dispatch(getFreeVariants())).catch(noop);
    ask();
    // Some gifts reach the list only a moment after the player.
    const timer = setTimeout(ask, DYNAMIC_COHORT_UPDATION_BUFFER);
    return () => clearTimeout(timer);
  }, [dispatch, isInGameplay]);
}
