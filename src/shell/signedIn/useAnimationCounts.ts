/*
 * Waits until the store holds the animations' features, reads the stored counts, fits them to
 * those features with countsFor, and hands the same result to the store and back to the storage.
 */
import { useEffect } from 'react';
import { setLottieAnimationPlayCount } from '@/lobby/animations/lottieApi';
import {
  countsFor,
  getASLottieAnimationPlayCount,
  keepPlayCounts,
} from '@/lobby/animations/playCounts';
import { useAppDispatch, useAppSelector } from '@/store';

/** Takes up, once the animations are known, how often each has played on this phone. */
export function useAnimationCounts(): void {
  const dispatch = useAppDispatch();
  const features = useAppSelector(
    (state) => state.lottieAnimationConfigReducer.lottieAnimationConfig.featureConfig,
  );
  useEffect(() => {
    if (!features) return;
    // The storage may answer after the features have changed or the component has gone; the
    // cleanup lowers this flag, so that a late answer overwrites nothing.
    let isWanted = true;
    void getASLottieAnimationPlayCount().then((stored) => {
      if (!isWanted) return;
      const counts = countsFor(features, stored);
      void dispatch(setLottieAnimationPlayCount(counts));
      keepPlayCounts(counts);
    });
    return () => {
      isWanted = false;
    };
  }, [features, dispatch]);
}
