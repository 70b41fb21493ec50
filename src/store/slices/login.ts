/*
 * Builds the state slices behind logging in: session flags, the requests that generate and
 * validate an OTP, languages, the loading and info overlays, app updates and the Lottie
 * configuration. Request slices name their fields for progress, data and errors and leave the
 * folding to `apiSlice`, while folds written by hand take a payload and return just the fields
 * that change. The success fold of the Lottie configuration is written here, so that a reply
 * passes through `checkAndUpdateLottieConfig` before it is stored.
 */
import {
  API_STATE,
  CLEAR_GEN_OTP_RESULT,
  GENERATE_OTP,
  GET_USER_STATUS,
  LOTTIE_ACTIONS,
  RESET_VALIDATE_OTP,
  SET_LOGIN_USERNAME,
  VALIDATE_OTP,
} from '@/core/actionTypes';
import {
  LANGUAGE_UPDATE,
  LANGUAGE_UPDATE_HELP_CENTER,
} from '@/core/actionTypes/languageActionTypes';
import {
  SET_IS_IN_GAMEPLAY,
  SET_IS_LOGGED_IN,
  SET_JUST_LOGGED_IN,
  SET_JUST_REGISTERED,
  SHOW_INFO_MODAL,
  UPDATE_APP_ACTIONS,
  UPDATE_LOADING,
} from '@/core/actionTypes/uiActionTypes';
import type { ReplyTo } from '@/core/api/replies';
import type { AnimationConfig } from '@/core/records/animations';
import type { UpdateDetails } from '@/core/records/appConfig';
import { animationSlice } from '../animationSlice';
import { apiFolds, apiSlice, type RequestErrors } from '../apiSlice';
import { namedFieldSlice, recordSlice, resetBy, slice } from '../slice';
import { checkAndUpdateLottieConfig } from './lottieConfig';

// The login needs these, so its first screen loads them: what it can do without belongs elsewhere.

declare module '@/core/storeHolder' {
  // Ties each action type to the payload it must carry. The folds below destructure these
  // payloads, so a changed shape here has to be changed there too.
  interface StorePayloads {
    [SET_IS_LOGGED_IN]: { isLoggedIn: boolean };
    [SET_JUST_LOGGED_IN]: { justLoggedIn: boolean };
    [SET_JUST_REGISTERED]: { justRegistered: boolean };
    [SET_IS_IN_GAMEPLAY]: { isInGameplay: boolean };
    [CLEAR_GEN_OTP_RESULT]: undefined;
    [RESET_VALIDATE_OTP]: undefined;
    [SET_LOGIN_USERNAME]: { mobileNumber: string };
    /**
     * The payload may be left out, in which case the fold falls back to 'en'.
     */
    [LANGUAGE_UPDATE]: { lang: string } | undefined;
    [LANGUAGE_UPDATE_HELP_CENTER]: { lang: string } | undefined;
    [SHOW_INFO_MODAL]: { isVisible: boolean; message: string; title: string };
    [UPDATE_APP_ACTIONS.appUpdateAvailabe]: UpdateDetails;
    [UPDATE_APP_ACTIONS.showAppUpdateModal]: { showUpdateModal: boolean };
  }
}

/**
 * The payloads are objects, and each action names the one field it sets: `{ isLoggedIn: true }`
 * for `SET_IS_LOGGED_IN`. The key in the payload must therefore match the field name in the state.
 */
export const managedSessionReducer = namedFieldSlice(
  { isLoggedIn: false, justLoggedIn: false, justRegistered: false, isInGameplay: false },
  {
    [SET_IS_LOGGED_IN]: 'isLoggedIn',
    [SET_JUST_LOGGED_IN]: 'justLoggedIn',
    [SET_JUST_REGISTERED]: 'justRegistered',
    [SET_IS_IN_GAMEPLAY]: 'isInGameplay',
  },
);

export const generateOtpReducer = resetBy(
  CLEAR_GEN_OTP_RESULT,
  apiSlice(GENERATE_OTP, {
    loading: 'generateOtpProcessing',
    data: 'generateOtpResult',
    errors: 'generateOtpErrors',
    initial: null as Record<string, never> | null,
    forgetErrors: 'never',
    // Whatever the server replies, an empty object is kept. The result starts as null, so a result
    // that is not null says that an OTP was generated, without any of the reply in the state.
    keep: () => ({}),
  }),
);

/**
 * Unlike `generateOtpReducer`, this one has no `keep` of its own, so it is typed to hold a record
 * from the reply rather than a bare sign of success.
 */
export const validateOtpReducer = resetBy(
  RESET_VALIDATE_OTP,
  apiSlice(VALIDATE_OTP, {
    loading: 'validatingOtp',
    data: 'validatedOtp',
    errors: 'otpValidationErrors',
    initial: null as Record<string, unknown> | null,
  }),
);

export const loginUsernameReducer = recordSlice(SET_LOGIN_USERNAME, { mobileNumber: '' });

export const userStatusReducer = apiSlice(GET_USER_STATUS, {
  loading: 'getUserStatusProcessing',
  data: 'getUserStatusResult',
  errors: 'getUserStatusErrors',
  initial: null as { isUserBlocked: number } | null,
  dropData: true,
});

/**
 * The help centre has a language of its own, which is null until its first update. Changing the
 * app's language to 'ta' gives `{ appLanguage: 'ta', helpCenterLanguage: null }`.
 */
export const langReducer = slice(
  { appLanguage: 'en', helpCenterLanguage: null as string | null },
  {
    [LANGUAGE_UPDATE]: (payload) => ({ appLanguage: payload?.lang ?? 'en' }),
    [LANGUAGE_UPDATE_HELP_CENTER]: (payload) => ({
      helpCenterLanguage: payload?.lang ?? 'en',
    }),
  },
);

/**
 * The cast widens `onBack`, which would otherwise be typed as undefined alone. It holds a
 * function, so this slice would not survive being written as JSON.
 */
export const loadingReducer = recordSlice(UPDATE_LOADING, {
  isLoading: false,
  message: '',
  onBack: undefined as (() => void) | undefined,
});

export const infoModalReducer = recordSlice(SHOW_INFO_MODAL, {
  isVisible: false,
  message: '',
  title: '',
});

/**
 * Stands in the state until the details of an update arrive, so that readers find each field
 * filled and need no null check.
 */
const noUpdate: UpdateDetails = {
  versionName: '',
  versionCode: -1,
  releaseNotes: '',
  releaseNotesUrl: '',
  isMandatoryUpdate: false,
  downloadUrl: '',
};

/**
 * The details and the visibility of the modal change through separate actions: hiding the modal
 * leaves the details in place.
 */
export const updateAppReducer = slice(
  { updateDetails: noUpdate, updateModalState: { showUpdateModal: false } },
  {
    // Copies the six fields by name, so anything else in the payload stays out of the state. A
    // field that the payload lacks becomes undefined and does not fall back to `noUpdate`.
    [UPDATE_APP_ACTIONS.appUpdateAvailabe]: ({
      versionName,
      versionCode,
      releaseNotes,
      releaseNotesUrl,
      isMandatoryUpdate,
      downloadUrl,
    }) => ({
      updateDetails: {
        versionName,
        versionCode,
        releaseNotes,
        releaseNotesUrl,
        isMandatoryUpdate,
        downloadUrl,
      },
    }),
    [UPDATE_APP_ACTIONS.showAppUpdateModal]: ({ showUpdateModal }) => ({
      updateModalState: { showUpdateModal },
    }),
  },
);

/** The animation that celebrates a friend's code, held until the app starts again. */
export const referralSuccessReducer = animationSlice(
  LOTTIE_ACTIONS.getReferralSuccessLottie,
  'referralSuccessLottie',
);

interface LottieConfigState {
  lottieAnimationConfig: AnimationConfig;
  lottieAnimationConfigLoading: boolean;
  lottieAnimationConfigErrors: RequestErrors;
}

/**
 * An empty `featureConfig` names no animations, which is also what readers see after an empty
 * first reply.
 */
const noAnimations: AnimationConfig = {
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
    // This key must come after the spread of `apiFolds`: both define the success action, and the
    // later one wins. An empty reply counts as a failure, so the errors become `[]` instead of
    // null while the configuration held so far stays.
    [LOTTIE_ACTIONS.getLottieAnimationConfig + API_STATE.succeeded]: (
      config?: ReplyTo<typeof LOTTIE_ACTIONS.getLottieAnimationConfig> | null,
    ) =>
      config
        ? {
            lottieAnimationConfigLoading: false,
            lottieAnimationConfig: checkAndUpdateLottieConfig(config),
          }
        : { lottieAnimationConfigLoading: false, lottieAnimationConfigErrors: [] },
  },
);
