import type { LOTTIE_ACTIONS } from '../actionTypes';

/** A drawing for the animation player, handed on as it came. */
export type AnimationDocument = Record<string, unknown>;

export interface LottieFeatureEntry {
  /** Under which its plays are counted. */
  key?: string;
  /** Path on the host of static files. */
  url?: string;
  isEnabled?: boolean;
  maxPlayCount?: number;
  type?: string;
  priority?: number;
  startTime?: string | number;
  endTime?: string | number;
  alignment?: string;
  backgroundColor?: string;
}

export interface AnimationConfig {
  globalConfig?: {
    isEnabled?: boolean;
    disableFor?: { devices?: string[]; osVersions?: string[] };
  };
  featureConfig?: Record<string, LottieFeatureEntry[]>;
}

/** The requests that bring one animation. */
export type AnimationName = (typeof LOTTIE_ACTIONS)[
  | 'getEarnMoneyLottie'
  | 'getLobbyLottie'
  | 'getReferralSuccessLottie'
  | 'getSurpriseSuccessLottie'
  | 'getWithdrawalLottie'
  | 'getWowLottie'];

declare module '@/core/api/replies' {
  interface Replies extends Record<AnimationName, { file: AnimationDocument }> {
    [LOTTIE_ACTIONS.getLottieAnimationConfig]: { file: AnimationConfig };
    [LOTTIE_ACTIONS.getWowDiwaliLotties]: {
      file: Record<'cracker' | 'diya', AnimationDocument | null>;
    };
    [LOTTIE_ACTIONS.getKycLottie]: { file: Record<string, AnimationDocument | undefined> };
  }
}
