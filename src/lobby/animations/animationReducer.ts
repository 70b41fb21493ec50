import { LOTTIE_ACTIONS } from '@/core/actionTypes';
import { animationSlice } from '@/store/animationSlice';
import { slice } from '@/store/slice';

export const earnMoneyLottieReducer = animationSlice(
  LOTTIE_ACTIONS.getEarnMoneyLottie,
  'earnMoneyLottie',
);
export const lobbyLottieReducer = animationSlice(LOTTIE_ACTIONS.getLobbyLottie, 'lobbyLottie');

interface LottiePlayState {
  /** Whether a lobby animation may still start by itself in this run. */
  lottiePlayStatus: { earnMoney: boolean; lobby: boolean };
  lottieAnimationPlayCount: Record<string, number>;
}

declare module '@/core/storeHolder' {
  interface StorePayloads {
    [LOTTIE_ACTIONS.setLottiePlayStatus]: Partial<LottiePlayState['lottiePlayStatus']>;
    [LOTTIE_ACTIONS.setLottieAnimationPlayCount]: LottiePlayState['lottieAnimationPlayCount'];
  }
}

export const lottiePlayConfigReducer = slice<LottiePlayState>(
  { lottiePlayStatus: { earnMoney: true, lobby: true }, lottieAnimationPlayCount: {} },
  {
    [LOTTIE_ACTIONS.setLottiePlayStatus]: (changed, { lottiePlayStatus }) => ({
      lottiePlayStatus: { ...lottiePlayStatus, ...changed },
    }),
    [LOTTIE_ACTIONS.setLottieAnimationPlayCount]: (lottieAnimationPlayCount) => ({
      lottieAnimationPlayCount,
    }),
  },
);
