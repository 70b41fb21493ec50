/*
 * Holds what the server configures, with built-in values that apply until a reply comes and after
 * a first request that fails. The slices differ in how a reply meets the held data. App config and
 * highlight flags are replaced whole, location and KYC settings are merged field by field, and the
 * geo states start as null and insist on one field.
 */
import { ADDRESS_VERIFICATION_DOCUMENTS } from '@/constants/kyc';
import { GAMES_SORT_ORDER_REVERSE } from '@/constants/lobby';
import { ADD_CASH_FAILURE_VARIANT } from '@/constants/payments';
import { DELAY_IN_LOCATION_RECURSION_FLOW, LOCATION_REQUEST_TIMEOUT } from '@/constants/timing';
import {
  GET_APP_CONFIG,
  GET_APP_HIGHLIGHT_FLAGS,
  GET_APP_KYC_CONFIG,
  GET_APP_LOCATION_CONFIG,
  GET_GEOSTATES_DATA,
} from '@/core/actionTypes';
import type {
  AppConfig,
  AppKycConfig,
  AppLocationConfig,
  FullAppConfig,
  GeoStatesData,
  HighlightFlags,
  PositionOptions,
} from '@/core/records/appConfig';
import { apiSlice } from '../apiSlice';

/**
 * `FullAppConfig` makes the type checker ask for a value for each required field here, while the
 * slice below holds the looser `AppConfig`.
 */
const builtInConfig: FullAppConfig = {
  practiceAppVersionCodeInReview: 0,
  practiceAppDisableOutboundLinks: false,
  practiceAppDisableOutboundLinksMaxVersion: 0,
  practiceAppDisableOutboundLinksMinVersion: 0,
  practiceAppHideCashBrandNudge: false,
  initialGamesSortByValueOrder: GAMES_SORT_ORDER_REVERSE.ASCENDING,
  isGamesSortByValueEnabled: false,
  practiceAppDisableWallet: true,
  practiceAppDisableReferral: true,
  isUpdatedGameitemsPlayButtonEnabled: false,
  addCashFailureVariant: ADD_CASH_FAILURE_VARIANT.CONTROL,
  isUserHvp: false,
  mandatoryCodepushVersion: {},
  appUpdateConfigForUser: { canSyncCodepush: false, canShowAppUpdateModal: false },
  referralRewardOnReferralIcon: { showReferralReward: false, referralRewardValue: 'Earn ₹6,000' },
  enableBonusHour: false,
  experimentData: { experimentName: '', isTestUser: false, isGloballyEnabled: false },
  addCashDropOfferVisible: false,
  minAddCashCountForDropOffer: 0,
  enableKYCNewUI: false,
  locationPermissionNewUIEnabled: false,
  enablePlayerProfile: false,
  addCashUserDropOffervisible: false,
  nonAddCashUserDropOffervisible: true,
  ulmarcExperiments: {},
  isUpiCollectDisabled: true,
  bonusHourLoadTestConfig: { isLoadTestInProgress: false, isLoadTestUser: false },
  isPhonePeQcLiteEnabled: false,
  addressVerificationTimeOut: 60_000,
  addressDocExtractionTimeout: 60_000,
  addressDocUploadTimeout: 60_000,
  disableHyperserviceFallbackInit: true,
  addCashUrgencyConfig: { addCashCount: 0, offerDurationInHours: 2 },
  isHelpCenterLanguageEnabled: false,
};

/**
 * Has neither `keep` nor `fillsGaps`, so a reply takes the place of the built-in values
 * altogether: a field that it lacks is undefined afterwards, not the default from above.
 */
export const appConfigReducer = apiSlice(GET_APP_CONFIG, {
  loading: 'appConfigLoading',
  data: 'appConfig',
  errors: 'appConfigErrors',
  initial: builtInConfig as AppConfig,
});

/**
 * Partial, since a reply replaces the record and may name only some flags; a missing one reads as
 * undefined.
 */
export const appHighlightFlagsReducer = apiSlice(GET_APP_HIGHLIGHT_FLAGS, {
  loading: 'highlightFlagsLoading',
  data: 'highlightFlags',
  errors: 'highlightFlagsErrors',
  initial: {
    highlightEarnMoney: false,
    highlightReferralLeaderboard: false,
    highlightEarnMoneyOnActiveSurprises: false,
  } as Partial<HighlightFlags>,
});

/**
 * Serves twice below: spread into the top level, and as the nested `recursionFlowConfig`.
 */
const positionOptions: PositionOptions = {
  forceLocationManager: false,
  maximumAge: null,
  enableHighAccuracy: true,
  timeout: LOCATION_REQUEST_TIMEOUT,
};

/** The reply changes what it names; its records replace the old ones whole. */
const merge = <Value extends object>(
  reply: Partial<Value> | null | undefined,
  held: Value,
): Value => ({
  ...held,
  ...reply,
});

/**
 * `asItCame` matters because null is a value of `maximumAge`. If 5000 is held and the reply says
 * null, the merge gives null; with nulls stripped first, the key would vanish and 5000 would stay.
 * A reply that names `recursionFlowConfig` must bring all of its fields.
 */
export const appLocationConfigReducer = apiSlice(GET_APP_LOCATION_CONFIG, {
  loading: 'appLocationConfigLoading',
  data: 'appLocationConfigData',
  errors: 'appLocationConfigErrors',
  initial: {
    ...positionOptions,
    useRecursionFlow: false,
    delayInRecursionFlow: DELAY_IN_LOCATION_RECURSION_FLOW,
    recursionFlowConfig: positionOptions,
  } as AppLocationConfig,
  asItCame: true,
  keep: merge<AppLocationConfig>,
});

/**
 * Null tells "not known yet" from a reply with an empty list, which is accepted. A reply without
 * `allowedStates` sets the errors to `[]` and leaves the held data as it was.
 */
export const geoStatesDataReducer = apiSlice(GET_GEOSTATES_DATA, {
  loading: 'geoStatesDataLoading',
  data: 'geoStatesData',
  errors: 'geoStatesDataErrors',
  initial: null as GeoStatesData | null,
  needs: 'allowedStates',
});

/**
 * Here nulls are stripped before the merge, so a null in the reply leaves the held value standing,
 * unlike in the location slice. The list of methods is replaced and not joined: a reply with one
 * document leaves just that one.
 */
export const appKycConfigReducer = apiSlice(GET_APP_KYC_CONFIG, {
  loading: 'appKycConfigLoading',
  data: 'appKycConfig',
  errors: 'appKycConfigErrors',
  initial: {
    enhancedAddressVerificationFlowEnabled: false,
    addressVerificationMethodsAvailable: [
      ADDRESS_VERIFICATION_DOCUMENTS.AADHAAR,
      ADDRESS_VERIFICATION_DOCUMENTS.VOTER_ID,
    ],
  } as AppKycConfig,
  keep: merge<AppKycConfig>,
});
