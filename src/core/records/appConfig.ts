/*
 * Describes the configuration that the server sends: app settings, highlight flags, location
 * options, state lists and KYC options. The block at the end merges these shapes into the shared
 * Replies interface, keyed first by action type and then by method and path, so a reply is typed
 * from the request that asked for it. Everything here is types, so nothing of it remains at run
 * time.
 */
import type {
  GET_APP_CONFIG,
  GET_APP_HIGHLIGHT_FLAGS,
  GET_APP_KYC_CONFIG,
  GET_APP_LOCATION_CONFIG,
  GET_GEOSTATES_DATA,
} from '../actionTypes';

export type { AppUpdate as UpdateDetails } from '@/platform/packageInstaller';

/**
 * A complete record must name each of these fields. Replies are typed as AppConfig below, where
 * the same fields may be undefined.
 */
export interface FullAppConfig {
  practiceAppVersionCodeInReview: number;
  practiceAppDisableOutboundLinks: boolean;
  practiceAppDisableOutboundLinksMaxVersion: number;
  practiceAppDisableOutboundLinksMinVersion: number;
  practiceAppHideCashBrandNudge: boolean;
  /** 1 ascending, 2 descending. */
  initialGamesSortByValueOrder: number;
  isGamesSortByValueEnabled: boolean;
  practiceAppDisableWallet: boolean;
  practiceAppDisableReferral: boolean;
  isUpdatedGameitemsPlayButtonEnabled: boolean;
  addCashFailureVariant: number;
  isUserHvp: boolean;
  /** Script version that must run, by installed app version. */
  mandatoryCodepushVersion: Record<string, number | string>;
  /**
   * Partial in AppConfig reaches only the top level: this object may be missing, but once it is
   * there, both flags are typed as present.
   */
  appUpdateConfigForUser: { canSyncCodepush: boolean; canShowAppUpdateModal: boolean };
  referralRewardOnReferralIcon: { showReferralReward: boolean; referralRewardValue: string };
  enableBonusHour: boolean;
  experimentData: { experimentName: string; isTestUser: boolean; isGloballyEnabled: boolean };
  addCashDropOfferVisible: boolean;
  minAddCashCountForDropOffer: number;
  enableKYCNewUI: boolean;
  locationPermissionNewUIEnabled: boolean;
  enablePlayerProfile: boolean;
  addCashUserDropOffervisible: boolean;
  nonAddCashUserDropOffervisible: boolean;
  /**
   * Check the entry before its value: an unknown experiment gives undefined, and value may be text
   * as well as a switch.
   */
  ulmarcExperiments: Record<string, { isRunning?: boolean; value?: string | boolean } | undefined>;
  isUpiCollectDisabled: boolean;
  bonusHourLoadTestConfig: { isLoadTestInProgress: boolean; isLoadTestUser: boolean };
  isPhonePeQcLiteEnabled: boolean;
  /** Milliseconds, as the two below. */
  addressVerificationTimeOut: number;
  addressDocExtractionTimeout: number;
  addressDocUploadTimeout: number;
  disableHyperserviceFallbackInit: boolean;
  addCashUrgencyConfig: { addCashCount: number; offerDurationInHours: number };
  isHelpCenterLanguageEnabled: boolean;
}

/** The server's record replaces the built-in one whole, so any field may be missing. */
export type AppConfig = Partial<FullAppConfig> & {
  /**
   * From here on stand fields that a reply may carry but a FullAppConfig need not.
   */
  isLeaderboardTabEnabled?: boolean;
  tournamentComplianceDetailsEnabled?: boolean;
  enableTovrinBanners?: boolean;
  /**
   * Optional at three levels, so reading the reward needs a check at each step.
   */
  KycFeatureMetaInfo?: {
    enableKYCMandatory?: boolean;
    meta?: { rewardImgUrl?: string; rewardValue?: number | string };
  };
  voterIdOcrErrorCountForManualEntry?: number;
  voterIdOcrErrorCodesForManualEntry?: number[];
  aadharGetTaskStatusTimeout?: number;
  callbackSubstring?: string;
};

export interface HighlightFlags {
  highlightEarnMoney: boolean;
  highlightReferralLeaderboard: boolean;
  highlightEarnMoneyOnActiveSurprises: boolean;
}

export interface PositionOptions {
  forceLocationManager: boolean;
  maximumAge: number | null;
  enableHighAccuracy: boolean;
  timeout: number;
}

/**
 * Options of the first try stand directly in this record; those of the second are nested and may
 * name only some.
 */
export interface AppLocationConfig extends PositionOptions {
  /** Tries a second time, with its own options, when the server refuses the first position. */
  useRecursionFlow: boolean;
  delayInRecursionFlow: number;
  recursionFlowConfig: Partial<PositionOptions>;
}

export interface GeoStatesData {
  allowedStates: string[];
  bannedStates: string[];
}

export interface AppKycConfig {
  enhancedAddressVerificationFlowEnabled: boolean;
  addressVerificationMethodsAvailable: readonly string[];
}

declare module '@/core/api/replies' {
  interface Replies {
    [GET_APP_CONFIG]: { 'GET /app/config': AppConfig };
    [GET_APP_HIGHLIGHT_FLAGS]: { 'GET /app/flags/highlight': HighlightFlags };
    /**
     * Partial, like the KYC reply below: only some fields may come, whereas flags and state lists
     * are typed as whole.
     */
    [GET_APP_LOCATION_CONFIG]: { 'GET /app/location/config': Partial<AppLocationConfig> };
    [GET_GEOSTATES_DATA]: { 'GET /app/geoStatesData': GeoStatesData };
    [GET_APP_KYC_CONFIG]: { 'GET /app/kyc/config': Partial<AppKycConfig> };
  }
}
