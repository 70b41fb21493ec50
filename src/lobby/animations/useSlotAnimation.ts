import { useEffect, useState } from 'react';
import { Logger } from '@/core/logger';
import type { AnimationDocument, LottieFeatureEntry } from '@/core/records/animations';
import { type RootState, useAppDispatch, useAppSelector } from '@/store';
import { chooseFeature, isEligible } from './chooseFeature';
import {
  getEarnMoneyLottie,
  getLobbyLottie,
  setLottieAnimationPlayCount,
  setLottiePlayStatus,
} from './lottieApi';
import { keepPlayCounts } from './playCounts';

const slots = {
  lobby: {
    load: getLobbyLottie,
    loaded: (state: RootState) => state.lobbyLottieReducer.lobbyLottie,
  },
  earnMoney: {
    load: getEarnMoneyLottie,
    loaded: (state: RootState) => state.earnMoneyLottieReducer.earnMoneyLottie,
  },
};

interface SlotAnimation {
  /** Nothing until one is chosen and loaded. */
  animation: AnimationDocument | null;
  feature: LottieFeatureEntry | undefined;
  /** It may still play in this run. */
  mayPlay: boolean;
  isEligible: boolean;
  onFinish: () => void;
}

/** Chooses the animation for one place of the lobby, fetches it, and counts its plays. */
export function useSlotAnimation(slot: keyof typeof slots): SlotAnimation {
  const dispatch = useAppDispatch();
  const { load, loaded } = slots[slot];
  const animation = useAppSelector(loaded);
  const features = useAppSelector(
    (state) => state.lottieAnimationConfigReducer.lottieAnimationConfig.featureConfig?.[slot],
  );
  const { lottiePlayStatus, lottieAnimationPlayCount: counts } = useAppSelector(
    (state) => state.lottiePlayConfigReducer,
  );
  const hasRewards = useAppSelector(
    (state) => !!state.appHighlightFlagsReducer.highlightFlags.highlightEarnMoneyOnActiveSurprises,
  );

  const [feature, setFeature] = useState<LottieFeatureEntry>();
  const isLoaded = animation !== null;
  useEffect(() => {
    if (isLoaded) return;
    const chosen = chooseFeature(features, counts, hasRewards);
    setFeature(chosen);
    if (!chosen?.url) return;
    dispatch(load(chosen.url)).catch((error) => Logger.write('Animation not loaded', error));
  }, [isLoaded, features, counts, hasRewards, load, dispatch]);

  const onFinish = () => {
    const key = feature?.key ?? '';
    const newCounts = { ...counts, [key]: (counts[key] ?? 0) + 1 };
    void dispatch(setLottiePlayStatus({ [slot]: false }));
    void dispatch(setLottieAnimationPlayCount(newCounts));
    keepPlayCounts(newCounts);
  };
  return {
    animation,
    feature,
    mayPlay: lottiePlayStatus[slot],
    isEligible: !!feature && isEligible(feature, counts, hasRewards),
    onFinish,
  };
}
