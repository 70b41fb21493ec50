/*
 * Keeps the record that a host starts the SDK with and answers questions about it from one module
 * variable. `init` stores the record and has `chooseEndpoints` pick the servers. The getters,
 * whether built by `ask` or written out, read the record when they are called, so they also answer
 * before a start. The tunable gameplay configuration lives in its own module and doesn't depend on
 * `init`.
 */
import { chooseEndpoints } from './endpoints';
import { getGamePlayConfig, setGamePlayConfig } from './gamePlayConfig';
import {
  type AdditionalParams,
  type InitParams,
  LOBBY_GAMES_CONFIG_PROPERTIES_DEFAULT,
  type LobbyGamesConfig,
  type SdkFeature,
  type TournamentsConfig,
  USER_CONFIG_PROPERTIES_DEFAULT,
} from './initParams';

// The host's own record, not a copy: what it changes later is seen here.
let initParams: InitParams | undefined;

/** Asks for a start parameter of the host. */
function ask<Key extends keyof AdditionalParams>(key: Key): () => AdditionalParams[Key];
/**
 * With a fallback the getter's type loses `undefined`, so its callers need no check of their own.
 */
function ask<Key extends keyof AdditionalParams>(
  key: Key,
  whenAbsent: NonNullable<AdditionalParams[Key]>,
): () => NonNullable<AdditionalParams[Key]>;
function ask<Key extends keyof AdditionalParams>(key: Key, whenAbsent?: AdditionalParams[Key]) {
  // The record is read inside the returned function because `ask` itself runs while this module
  // loads, when there is no record yet.
  return () => {
    const value = initParams?.additionalParams?.[key];
    // Without a fallback the host's value passes unchanged, so a `parallelGameNudgeMaxCount` of 0
    // stays 0. With one, every falsy value gives way to it, so an empty `fontFamily` becomes
    // 'Barlow'.
    return whenAbsent === undefined ? value : value || whenAbsent;
  };
}

/** What the SDK knows of its host and its environment. */
export const ConfigController = {
  init(params?: InitParams | null) {
    // A start without a record leaves the earlier record and its servers in force.
    if (!params) return;
    initParams = params;
    // Servers are chosen only at this point. A `mode` that the host changes later in its record
    // shows in `getEnvironment` but doesn't move them.
    chooseEndpoints(params.mode, params.additionalParams?.customEndpoint);
  },

  getGamePlayConfig,
  setGamePlayConfig,

  getEnvironment: () => initParams?.mode,
  getAssetDirPath: () => initParams?.assetDirPath,

  // A configured 0, false or empty text counts as absent in these tables.
  getUserConfig: (key: keyof typeof USER_CONFIG_PROPERTIES_DEFAULT): number =>
    initParams?.userProfile?.userConfig?.[key] || USER_CONFIG_PROPERTIES_DEFAULT[key],
  getLobbyGamesConfig: <Key extends keyof LobbyGamesConfig>(key: Key): LobbyGamesConfig[Key] =>
    initParams?.additionalParams?.lobbyGamesConfig?.[key] ||
    LOBBY_GAMES_CONFIG_PROPERTIES_DEFAULT[key],
  // These settings have no table of defaults, so an absent one is `undefined`.
  getTournamentsConfig: (key: keyof TournamentsConfig) =>
    initParams?.additionalParams?.tournamentsConfig?.[key],

  // The key is known only at the call, so the getter is built and run at once.
  isFeatureEnabled: (feature: SdkFeature) => ask(feature)(),

  isAuthDisabled: ask('disableAuth'),
  isCashApp: ask('isCashApp'),
  getHostAppVersion: ask('appVersion', ''),
  getAppVersionCode: ask('appVersionCode', 0),
  getAppBundleName: ask('appBundleName', ''),
  // The host gives a text and callers get a whole number: '454' becomes 454. A missing or
  // unreadable text parses to NaN, which `||` turns into 0.
  getDistributionName: () =>
    Number.parseInt(initParams?.additionalParams?.distributionName ?? '', 10) || 0,

  getHostPosition: ask('location'),

  getAssetBaseUri: ask('assetBaseUri'),
  getGetAssetBaseUriByImageType: ask('getAssetBaseUriByImageType'),
  getOverrideTheme: ask('overrideTheme', {}),
  getFontFamily: ask('fontFamily', 'Barlow'),
  isLottieAnimationEnabled: ask('isLottieAnimationEnabled'),
  getLottieAnimations: ask('lottieAnimations'),
  getIsModalRoundedCornerEnabled: ask('isModalRoundedCornerEnabled'),

  getBrandLocationPermissionHandlingEnabled: ask('brandLocationPermissionHandlingEnabled', false),
  areTournamentsEnabled: ask('tournamentsEnabled'),
  getIsPrivateTablesEnabled: ask('isPrivateTablesEnabled'),
  getIsAudioVideoInPrivateTablesEnabled: ask('isAudioVideoInPrivateTablesEnabled'),
  getIsPracticeGamesWithDuverareduEnabled: ask('isPracticeGamesWithDuverareduEnabled'),
  getIsExclusiveFreeTrnHiddenInAddTableModal: ask('isExclusiveFreeTrnHiddenInAddTableModal'),
  getIstournamentComplianceDetailsEnabled: ask('tournamentComplianceDetailsEnabled'),
  isRaraZaraGameEnabledForPracticeApp: ask('isRaraZaraGameEnabledForPracticeApp', false),

  getShowAutoDrop: ask('showAutoDrop'),
  getShowAutoDropInDeals: ask('showAutoDropInDeals'),
  getShowMissMoveDropOptions: ask('showMissMoveDropOptions'),
  getShowSplitAutoPopup: ask('showSplitAutoPopup'),
  getShowGameIdInGameHistoryModal: ask('showGameIdInGameHistoryModal'),
  getParallelGameNudgeMaxCount: ask('parallelGameNudgeMaxCount'),
  getIsPracticeAppGameplayNudgesEnabled: ask('isPracticeAppGameplayNudgesEnabled'),
  getIsVibrationConfigEnabled: ask('isVibrationConfigEnabled'),
  getIsGameplayAddCashVisible: ask('isGameplayAddCashVisible'),
  getIsPlayerClickable: ask('isPlayerClickable'),
  getEnableUserDisconnectedTag: ask('enableUserDisconnectedTag'),
};
