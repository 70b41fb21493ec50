/*
 * Picks the first enabled animation that is current for surprises, fetches its document if the
 * store has none, and returns it once it is there. A failed fetch is logged, and the caller simply
 * goes without.
 */
import { useEffect, useState } from 'react';
import { Logger } from '@/core/logger';
import type { AnimationDocument } from '@/core/records/animations';
import { serverNow } from '@/foundation/serverClock';
import { useAppDispatch, useAppSelector } from '@/store';
import { currentAnimations } from '@/utils/lottieOrder';
import { getSurpriseSuccessLottie } from '../variableRewardsApi';

/** The animation that celebrates a prize just now; nothing until it is there. */
export function useSuccessAnimation(): AnimationDocument | null {
  const dispatch = useAppDispatch();
  const features = useAppSelector(
    (state) => state.lottieAnimationConfigReducer.lottieAnimationConfig.featureConfig?.surprises,
  );
  const animation = useAppSelector((state) => state.surpriseSuccessReducer.surpriseSuccessLottie);
  // Taken once on the first render, so the pick does not change with time while the screen is
  // open.
  const [openedAt] = useState(serverNow);
  const url = currentAnimations(features, openedAt).find(({ isEnabled }) => isEnabled)?.url;
  const isMissing = !!url && animation === null;
  useEffect(() => {
    if (!isMissing) return;
    dispatch(getSurpriseSuccessLottie(url)).catch((failure) =>
      Logger.write('The animation for a prize did not come', failure),
    );
  }, [isMissing, url, dispatch]);
  // Without a current entry, a document still in the store is held back.
  return url ? animation : null;
}
