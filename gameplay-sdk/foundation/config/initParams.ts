/*
 * Describes the record that a host hands over at the start, along with the key names and defaults
 * for reading it. `InitParams` is the outer shape and holds the user's profile and the additional
 * parameters. `ConfigController` keeps such a record and falls back on the default tables here
 * where a value is missing. Several types are derived from the constant tables, so a change to a
 * table changes what a host may pass.
 */
import type { EndpointSet } from './endpoints';

/**
 * The values are the parameter names in the host's record; the keys serve only the SDK's callers.
 * `Tips` is thus looked up as `tipsEnabled`.
 */
export const SDK_FEATURE = {
  AddCash: 'isAddCashSupported',
  Lobby: 'isLobbySupported',
  KYC: 'isKYCSupported',
  DisableDeviceDetails: 'disableDeviceDetails',
  Tips: 'tipsEnabled',
  RNGCertified: 'isRNGCertified',
} as const;
/**
 * A union of the values above. `AdditionalParams` takes its feature switches from it, so a new
 * entry in the table is accepted from the host at once.
 */
export type SdkFeature = (typeof SDK_FEATURE)[keyof typeof SDK_FEATURE];

export const USER_CONFIG_PROPERTIES = {
  PracticeCashSwitchThreshold: 'practice_cash_games_switch_threshold',
} as const;
export const USER_CONFIG_PROPERTIES_DEFAULT = {
  [USER_CONFIG_PROPERTIES.PracticeCashSwitchThreshold]: 1000,
} as const;
/**
 * Built from the defaults, so a setting can't be configured without having one.
 */
type UserConfig = { [Key in keyof typeof USER_CONFIG_PROPERTIES_DEFAULT]?: number };

export const LOBBY_GAMES_CONFIG_PROPERTIES = {
  isGamesSortByValueEnabled: 'isGamesSortByValueEnabled',
  initialGamesSortByValueOrder: 'initialGamesSortByValueOrder',
  isUpdatedGameitemsPlayButtonEnabled: 'isUpdatedGameitemsPlayButtonEnabled',
} as const;
export interface LobbyGamesConfig {
  isGamesSortByValueEnabled: boolean;
  /**
   * 1 starts ascending and 2 descending, as in `GAMES_SORT_ORDER_REVERSE`. A 0 is read as absent
   * and gives the default 1.
   */
  initialGamesSortByValueOrder: number;
  isUpdatedGameitemsPlayButtonEnabled: boolean;
}
/**
 * Typed as the full interface, so a new field without a default doesn't compile.
 */
export const LOBBY_GAMES_CONFIG_PROPERTIES_DEFAULT: LobbyGamesConfig = {
  isGamesSortByValueEnabled: false,
  initialGamesSortByValueOrder: 1,
  isUpdatedGameitemsPlayButtonEnabled: false,
};

export const TOURNAMENTS_CONFIG_PROPERTIES = {
  isClevertapNotifyEnabled: 'isClevertapNotifyEnabled',
  isCalendarEnabled: 'isCalendarEnabled',
} as const;
export type TournamentsConfig = {
  [Key in keyof typeof TOURNAMENTS_CONFIG_PROPERTIES]?: boolean;
};

/** The switches and values that a host sets when it starts the SDK. An absent switch is off. */
export interface AdditionalParams extends Partial<Record<SdkFeature, boolean>> {
  /**
   * May be partial with a built-in mode or with none. With any other mode it becomes the whole
   * set, so it must then be complete.
   */
  customEndpoint?: Partial<EndpointSet>;
  disableAuth?: boolean;
  enableConfigBasedGamePlayFunctionalities?: boolean;
  location?: { latitude: number; longitude: number; accuracy: number };
  brandLocationPermissionHandlingEnabled?: boolean;

  appVersion?: string;
  appVersionCode?: number;
  appBundleName?: string;
  /**
   * A number written as text; its getter parses it to an integer.
   */
  distributionName?: string;
  isCashApp?: boolean;

  sentryDsn?: string;
  sentryEnv?: string;
  version?: string;
  isSentryEnabled?: boolean;
  enableSentryNativeCrashHandling?: boolean;
  isSentryInitialised?: boolean;
  sentryTags?: Record<string, unknown>;

  assetBaseUri?: string;
  /**
   * Receives a picture's key, such as 'backface', and returns the base that goes before the
   * picture's path.
   */
  getAssetBaseUriByImageType?: (imageKey: string) => string;
  overrideTheme?: Record<string, unknown>;
  fontFamily?: string;
  lottieAnimations?: Record<string, unknown>;
  isLottieAnimationEnabled?: boolean;
  isModalRoundedCornerEnabled?: boolean;

  tournamentsEnabled?: boolean;
  isPrivateTablesEnabled?: boolean;
  isAudioVideoInPrivateTablesEnabled?: boolean;
  lobbyGamesConfig?: Partial<LobbyGamesConfig>;
  tournamentsConfig?: TournamentsConfig;
  isPracticeGamesWithDuverareduEnabled?: boolean;
  isExclusiveFreeTrnHiddenInAddTableModal?: boolean;
  tournamentComplianceDetailsEnabled?: boolean;
  isRaraZaraGameEnabledForPracticeApp?: boolean;

  showAutoDrop?: boolean;
  showAutoDropInDeals?: boolean;
  showMissMoveDropOptions?: boolean;
  showSplitAutoPopup?: boolean;
  showGameIdInGameHistoryModal?: boolean;
  /**
   * Read without a fallback, so a 0 reaches the caller as 0 and an absent value as `undefined`.
   */
  parallelGameNudgeMaxCount?: number;
  isPracticeAppGameplayNudgesEnabled?: boolean;
  isVibrationConfigEnabled?: boolean;
  isGameplayAddCashVisible?: boolean;
  isPlayerClickable?: boolean;
  enableUserDisconnectedTag?: boolean;
}

export interface UserProfile {
  userId?: number;
  brandId?: number;
  orgId?: string;
  /**
   * Looked up again at each question, so a host may replace it while the SDK runs.
   */
  userConfig?: UserConfig;
}

/** What the host passes when it starts the SDK. */
export interface InitParams {
  /**
   * 'TEST' and 'PROD' name built-in server sets. Without a mode the servers in force stay, apart
   * from any custom ones.
   */
  mode?: string;
  assetDirPath?: string;
  userProfile?: UserProfile;
  additionalParams?: AdditionalParams;
}
