import { LOTTIE_ACTIONS } from '@/core/actionTypes';
import type { AnimationDocument } from '@/core/records/animations';
import { apiSlice } from '@/store/apiSlice';
import { slice } from '@/store/slice';

/** One downloaded animation, held until the app starts again. */
const animationSlice = <Name extends string>(request: string, name: Name) =>
  apiSlice(request, {
    loading: `${name}Loading` as `${Name}Loading`,
    data: name,
    errors: `${name}Errors` as `${Name}Errors`,
    initial: null as AnimationDocument | null,
  });

export const earnMoneyLottieReducer = animationSlice(
  LOTTIE_ACTIONS.getEarnMoneyLottie,
  'earnMoneyLottie',
);
export const lobbyLottieReducer = animationSlice(LOTTIE_ACTIONS.getLobbyLottie, 'lobbyLottie');
export const surpriseSuccessReducer = animationSlice(
  LOTTIE_ACTIONS.getSurpriseSuccessLottie,
  'surpriseSuccessLottie',
);
export const withdrawalLottieReducer = animationSlice(
  LOTTIE_ACTIONS.getWithdrawalLottie,
  'withdrawalLottie',
);
export const wowLottieReducer = animationSlice(LOTTIE_ACTIONS.getWowLottie, 'wowLottie');

export const kycLottieReducer = apiSlice(LOTTIE_ACTIONS.getKycLottie, {
  loading: 'kycLottieLoading',
  data: 'kycLottie',
  errors: 'kycLottieErrors',
  initial: null as Record<string, AnimationDocument | undefined> | null,
});

export const wowDiwaliLottiesReducer = apiSlice(LOTTIE_ACTIONS.getWowDiwaliLotties, {
  loading: 'wowDiwaliLottiesLoading',
  data: 'wowDiwaliLotties',
  errors: 'wowDiwaliLottiesErrors',
  initial: { cracker: null, diya: null } as Record<'cracker' | 'diya', AnimationDocument | null>,
});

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
