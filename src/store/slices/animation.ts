/*
 * Keeps downloaded animations, the configuration for them and a record of their playing. The
 * animations are plain request slices that differ in the request and the names of their fields.
 * The configuration uses the same request folds but swaps the one for success, so that a reply is
 * checked before it is held. The play slice has no request: the app's own actions set it.
 */
import { API_STATE, LOTTIE_ACTIONS } from '@/core/actionTypes';
import type { AnimationDocument, LottieAnimationConfig } from '@/core/records/animations';
import { apiFolds, apiSlice, type RequestErrors } from '../apiSlice';
import { slice } from '../slice';
import { checkAndUpdateLottieConfig } from './lottieConfig';

/** One downloaded animation, held until the app starts again. */
const animationSlice = <Name extends string>(request: string, name: Name) =>
  apiSlice(request, {
    loading: `${name}Loading` as `${Name}Loading`,
    data: name,
    errors: `${name}Errors` as `${Name}Errors`,
    initial: null as AnimationDocument | null,
  });

/**
 * The name yields three fields: `earnMoneyLottie`, `earnMoneyLottieLoading` and
 * `earnMoneyLottieErrors`. Renaming it renames them for whoever reads the state.
 */
export const earnMoneyLottieReducer = animationSlice(
  LOTTIE_ACTIONS.getEarnMoneyLottie,
  'earnMoneyLottie',
);
export const lobbyLottieReducer = animationSlice(LOTTIE_ACTIONS.getLobbyLottie, 'lobbyLottie');
export const referralSuccessReducer = animationSlice(
  LOTTIE_ACTIONS.getReferralSuccessLottie,
  'referralSuccessLottie',
);
export const surpriseSuccessReducer = animationSlice(
  LOTTIE_ACTIONS.getSurpriseSuccessLottie,
  'surpriseSuccessLottie',
);
export const withdrawalLottieReducer = animationSlice(
  LOTTIE_ACTIONS.getWithdrawalLottie,
  'withdrawalLottie',
);
export const wowLottieReducer = animationSlice(LOTTIE_ACTIONS.getWowLottie, 'wowLottie');

/**
 * Holds several animations by key instead of one document, so a reader must expect a key to be
 * missing, and the whole record to be null before the first reply.
 */
export const kycLottieReducer = apiSlice(LOTTIE_ACTIONS.getKycLottie, {
  loading: 'kycLottieLoading',
  data: 'kycLottie',
  errors: 'kycLottieErrors',
  initial: null as Record<string, AnimationDocument | undefined> | null,
});

/**
 * Both keys are there from the start, so either can be read before a reply has come.
 */
export const wowDiwaliLottiesReducer = apiSlice(LOTTIE_ACTIONS.getWowDiwaliLotties, {
  loading: 'wowDiwaliLottiesLoading',
  data: 'wowDiwaliLotties',
  errors: 'wowDiwaliLottiesErrors',
  initial: { cracker: null, diya: null } as Record<'cracker' | 'diya', AnimationDocument | null>,
});

interface LottieConfigState {
  lottieAnimationConfig: LottieAnimationConfig;
  lottieAnimationConfigLoading: boolean;
  lottieAnimationConfigErrors: RequestErrors;
}

/**
 * Animations count as disabled until a configuration has arrived, and stay so if the first request
 * fails.
 */
const noAnimations: LottieAnimationConfig = {
  globalConfig: { isEnabled: false, disableFor: { devices: [], osVersions: [] } },
  featureConfig: {},
};

export const lottieAnimationConfigReducer = slice<LottieConfigState>(
  {
    lottieAnimationConfig: noAnimations,
    lottieAnimationConfigLoading: false,
    lottieAnimationConfigErrors: null,
  },
  {
    ...apiFolds(LOTTIE_ACTIONS.getLottieAnimationConfig, {
      loading: 'lottieAnimationConfigLoading',
      data: 'lottieAnimationConfig',
      errors: 'lottieAnimationConfigErrors',
      initial: noAnimations,
    }),
    // Has the same key as a fold from `apiFolds`, so it must stand after the spread to win. A
    // reply without a configuration ends as a failure with `[]`, and the held one stays. Success
    // leaves the errors alone, because the start of the request has already set them to null.
    [LOTTIE_ACTIONS.getLottieAnimationConfig + API_STATE.succeeded]: (
      config?: LottieAnimationConfig | null,
    ) =>
      config
        ? {
            lottieAnimationConfigLoading: false,
            lottieAnimationConfig: checkAndUpdateLottieConfig(config),
          }
        : { lottieAnimationConfigLoading: false, lottieAnimationConfigErrors: [] },
  },
);

interface LottiePlayState {
  /** Whether a lobby animation may still start by itself in this run. */
  lottiePlayStatus: { earnMoney: boolean; lobby: boolean };
  /**
   * Starts empty, so a key that was never counted reads as undefined and not as 0.
   */
  lottieAnimationPlayCount: Record<string, number>;
}

export const lottiePlayConfigReducer = slice<LottiePlayState>(
  { lottiePlayStatus: { earnMoney: true, lobby: true }, lottieAnimationPlayCount: {} },
  {
    // A fold replaces the fields it returns, so the inner record is spread first: `{ lobby: false
    // }` on the initial state gives `{ earnMoney: true, lobby: false }`. Without the spread
    // `earnMoney` would be lost.
    [LOTTIE_ACTIONS.setLottiePlayStatus]: (
      changed: Partial<LottiePlayState['lottiePlayStatus']>,
      { lottiePlayStatus },
    ) => ({ lottiePlayStatus: { ...lottiePlayStatus, ...changed } }),
    // Unlike the status above, the counts are replaced whole: the sender must pass the old ones
    // along with the changed one.
    [LOTTIE_ACTIONS.setLottieAnimationPlayCount]: (
      counts: LottiePlayState['lottieAnimationPlayCount'],
    ) => ({ lottieAnimationPlayCount: counts }),
  },
);
