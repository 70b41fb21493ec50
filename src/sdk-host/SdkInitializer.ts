import { RummyGameSDK } from '@gameplay-sdk';
import { AppFlavor, VQ_TENANT_ID } from '@/constants/appIdentity';
import { WOW_STATES } from '@/constants/wow';
import { AppCookies } from '@/core/identity/appCookies';
import { BUNDLE_VERSION } from '@/core/identity/bundleVersion';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { readRemoteBoolean, readRemoteNumber } from '@/core/remoteConfig';
import { crashReporter } from '@/core/services/crashReporter';
import { prepareAnimations } from '@/platform/animation';
import { buildConfig } from '@/platform/build';
import { readDeviceInfo } from '@/platform/device';
import {
  getEnablePlayerProfile,
  getTournamentComplianceDetailsEnableFlag,
  getWowStateDataFromStore,
} from '@/store/selectors';
import { noop } from '@/utils/callbacks';
import { getAssetBaseLocation } from './assetBase';
import {
  fetchEnablementFiles,
  getIsTournamentEnabled,
  getLobbyGamesConfig,
  getLocationPermissionNewUIEnabled,
  getSentryTags,
  isAudioVideoEnabled,
  isCalendarInTournamentsEnabled,
  isPrivateTableEnabled,
} from './featureGates';
import { sdkHostBridge } from './sdkHostBridge';
import { themeOverride } from './themeOverride';
import { WOWImagesController } from './WOWImagesController';

const BRAND_ID = 2;
const ORGANISATION_ID = '30';

const { hosts } = buildConfig;
const customEndpoint = {
  // Anything else would let the session travel over open lines, and a server disturb tables on purpose.
  APP_ENV: 'production',
  REST_API: hosts.api,
  WS_API: hosts.lobbyFeed.replace(/^http/, 'ws'),
  CDN_BASE_URL: hosts.cdn,
  STATIC_API: hosts.static,
  LOGS_API: hosts.log,
  VEXA_API: `${hosts.services}/rooms/`,
  VEXA_WS_API: `${hosts.services.replace(/^http/, 'ws')}/rooms/`,
  VEXA_LOGS_API: `${hosts.log}/rooms/`,
};

/** During the event the table wears the event's pictures, all of them or none. */
function getAssetBaseUriByImageType(imageType: string): string {
  const isLive = getWowStateDataFromStore()?.wowState === WOW_STATES.live;
  const local = getAssetBaseLocation();
  return isLive
    ? WOWImagesController.getInstance().getGameplayImagesBaseURIForZodozODE(imageType, local)
    : local;
}

/** The SDK looks here each time when the table has something to play. */
const lottieAnimations: Record<string, unknown> = {};

/** Large, and not needed before the player sits at a table. */
export async function fetchTableAnimations(): Promise<void> {
  try {
    await prepareAnimations();
    Object.assign(lottieAnimations, (await import('./lottieAnimations')).lottieAnimations);
  } catch (error) {
    Logger.write('Animations of the table not loaded', error);
  }
}

/** What the servers learn of the app with every question. */
const hostFacts = {
  appBundleName: BUNDLE_VERSION,
  customEndpoint,
  isCashApp: buildConfig.FLAVOR === AppFlavor.cash,
};

/** Asks the servers for what a start needs, whoever plays. */
export function askAheadForSdk() {
  fetchEnablementFiles();
  return RummyGameSDK.askAhead({ mode: 'CUSTOM', additionalParams: hostFacts });
}

/**
 * What a start has to fetch, as soon as it is known who plays. On a slow line it is best fetched
 * together with the app's configuration, on which none of it depends.
 */
export function fetchForSdk() {
  const fetched = Promise.all([
    readDeviceInfo(),
    isPrivateTableEnabled(),
    isAudioVideoEnabled(),
    isCalendarInTournamentsEnabled(),
  ]);
  // Whoever starts the SDK with it hears of a failure.
  fetched.catch(noop);
  return fetched;
}

async function additionalParams(fetched: ReturnType<typeof fetchForSdk>) {
  const [{ appVersion, buildNumber }, hasPrivateTables, hasAudioVideo, hasCalendar] = await fetched;
  return {
    ...hostFacts,
    appVersion,
    appVersionCode: Number.parseInt(buildNumber, 10),
    distributionName: BUNDLE_VERSION,
    disableAuth: true,
    getAssetBaseUriByImageType,
    overrideTheme: themeOverride,
    isSentryInitialised: true,
    sentryTags: getSentryTags(),
    isAddCashSupported: true,
    isRNGCertified: true,
    tipsEnabled: true,
    tournamentsEnabled: getIsTournamentEnabled(),
    isPrivateTablesEnabled: hasPrivateTables,
    isAudioVideoInPrivateTablesEnabled: hasAudioVideo,
    isPracticeAppGameplayNudgesEnabled: false,
    lobbyGamesConfig: getLobbyGamesConfig(),
    lottieAnimations,
    isLottieAnimationEnabled: readRemoteBoolean('is_lottie_animation_enabled'),
    showAutoDrop: true,
    showAutoDropInDeals: true,
    tournamentsConfig: {
      isClevertapNotifyEnabled: true,
      isCalendarEnabled: hasCalendar,
    },
    parallelGameNudgeMaxCount: readRemoteNumber('parallel_game_nudge_max_count'),
    enableConfigBasedGamePlayFunctionalities: true,
    isPracticeGamesWithDuverareduEnabled: readRemoteBoolean(
      'is_practice_games_with_duveraredu_visible',
    ),
    isVibrationConfigEnabled: readRemoteBoolean('enable_vibration'),
    isGameplayAddCashVisible: readRemoteBoolean('is_gameplay_add_cash_visible'),
    isExclusiveFreeTrnHiddenInAddTableModal: true,
    brandLocationPermissionHandlingEnabled: !!getLocationPermissionNewUIEnabled(),
    showMissMoveDropOptions: readRemoteBoolean('show_miss_move_drop_options'),
    isPlayerClickable: getEnablePlayerProfile(),
    tournamentComplianceDetailsEnabled: getTournamentComplianceDetailsEnableFlag(),
    isModalRoundedCornerEnabled: true,
    showGameIdInGameHistoryModal: true,
    showSplitAutoPopup: readRemoteBoolean('show_split_auto_popup'),
    enableUserDisconnectedTag: readRemoteBoolean('show_reconnection_tag'),
  };
}

/** Starts the gameplay SDK for the player. Without it the lobby still works, so it never fails. */
export async function SdkInitializer(
  userToken: string,
  userId: number,
  fetched = fetchForSdk(),
  ahead?: ReturnType<typeof askAheadForSdk>,
): Promise<void> {
  try {
    const threshold = 'practice_cash_games_switch_threshold';
    await RummyGameSDK.init(
      { tenantId: VQ_TENANT_ID, userToken },
      {
        userProfile: {
          userId,
          brandId: BRAND_ID,
          orgId: ORGANISATION_ID,
          userConfig: { [threshold]: readRemoteNumber(threshold) },
        },
        mode: 'CUSTOM',
        additionalParams: await additionalParams(fetched),
      },
      sdkHostBridge,
      await ahead,
    );
  } catch (error) {
    Logger.write('Error while initialising RummyGameSDK ', error);
  }
}

let restart: Promise<void> | undefined;

/** The running SDK; one that is missing is started once more. Null when that fails too. */
export async function getRummyGameSDKInstance(): Promise<RummyGameSDK | null> {
  if (RummyGameSDK.isInitialized()) return RummyGameSDK.getInstance();
  Logger.write('Error inside catch block of RummyGameSDKController, retrying...');
  restart ??= SdkInitializer(AppCookies.sessionId, UserInfo.getInstance().getUserId()).finally(
    () => {
      restart = undefined;
    },
  );
  await restart;
  try {
    return RummyGameSDK.getInstance();
  } catch (error) {
    const text = 'Error inside nested catch block of RummyGameSDKController';
    Logger.write(text, error);
    crashReporter.captureMessage(`${text}: ${error}`);
    return null;
  }
}
