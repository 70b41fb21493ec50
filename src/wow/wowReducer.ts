/*
 * Builds the store slices behind the event: its phase, the player's features, the winners, two
 * sets of animations and the chosen theme. Replies pass through `keep`, which fills in an empty
 * value when the payload is absent, and the phase slice also stamps an end time.
 */
import { WOW_THEME } from '@/constants/wow';
import {
  GET_HOF_DATA,
  GET_WOW_DATA,
  GET_WOW_STATE,
  LOTTIE_ACTIONS,
  SET_WOW_THEME,
} from '@/core/actionTypes';
import type { AnimationDocument } from '@/core/records/animations';
import { serverNow } from '@/foundation/serverClock';
import { animationSlice } from '@/store/animationSlice';
import { apiSlice } from '@/store/apiSlice';
import { fieldSlice } from '@/store/slice';
import type { HeldEvent, HofData, WowFeatureEntry } from './wowRecords';

declare module '@/core/storeHolder' {
  interface StorePayloads {
    [SET_WOW_THEME]: string;
  }
}

export const wowDataReducer = apiSlice(GET_WOW_DATA, {
  loading: 'wowDataLoading',
  data: 'wowData',
  errors: 'wowDataError',
  initial: [] as WowFeatureEntry[],
  forgetErrors: 'never',
  keep: (reply) => reply?.wowData ?? [],
});

export const wowStateReducer = apiSlice(GET_WOW_STATE, {
  loading: 'wowStateLoading',
  data: 'wowState',
  errors: 'wowStateError',
  initial: {} as HeldEvent,
  forgetErrors: 'never',
  keep: (reply) => {
    const event = reply?.wowState ?? {};
    const { expiryTime } = event;
    // `expiryTime` is a remaining span that goes stale once received, so it is pinned to the
    // server clock here: at 1,000,000 with 60,000 left, `phaseEndsAt` is 1,060,000. Zero or absent
    // adds no `phaseEndsAt`, so readers must allow for undefined.
    return expiryTime ? { ...event, phaseEndsAt: serverNow() + expiryTime } : event;
  },
});

export const hofDataReducer = apiSlice(GET_HOF_DATA, {
  loading: 'hofDataLoading',
  data: 'hofData',
  errors: 'hofDataError',
  initial: null as HofData | null,
  forgetErrors: 'never',
  // A missing reply becomes `{}`, distinct from the initial null.
  keep: (reply) => reply ?? {},
});

export const wowLottieReducer = animationSlice(LOTTIE_ACTIONS.getWowLottie, 'wowLottie');

export const wowDiwaliLottiesReducer = apiSlice(LOTTIE_ACTIONS.getWowDiwaliLotties, {
  loading: 'wowDiwaliLottiesLoading',
  data: 'wowDiwaliLotties',
  errors: 'wowDiwaliLottiesErrors',
  initial: { cracker: null, diya: null } as Record<'cracker' | 'diya', AnimationDocument | null>,
  asItCame: true,
});

export const wowThemeReducer = fieldSlice(
  { theme: WOW_THEME.default as string },
  { [SET_WOW_THEME]: 'theme' },
);
