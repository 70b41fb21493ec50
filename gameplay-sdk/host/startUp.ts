/*
 * Takes the SDK from a host's credentials to a known player, then sets up theme, assets, tuning,
 * crash reports and audio/video. `prepare` writes the profile it obtains into the host's own
 * `initParams`, the object type that `openCrashReports` reads later. `identifyPlayer` has to run
 * before `openCrashReports`, because the brand tag is read back from the shared `UserInfo`. A
 * failed sign-in or theme rejects `prepare`, and `toStartError` can word that for the host,
 * whereas a failed request for tuning or start of audio/video is logged and goes no further.
 */
import { authorizePartner, type Credentials, getGamePlayConfig } from '../api/sdkStartApi';
import { AssetController } from '../foundation/assets';
import { ConfigController } from '../foundation/config/ConfigController';
import { ENDPOINT } from '../foundation/config/endpoints';
import type { InitParams, UserProfile } from '../foundation/config/initParams';
import { getErrorMessage, SDK_EVENTS, type SdkError } from '../foundation/constants/errors';
import { SENTRY_GAMEPLAY_TAGS } from '../foundation/constants/gameplayEvents';
import { SdkSentryEvents } from '../foundation/crashReports';
import { logClevertapEvent } from '../foundation/hostCallbacks';
import type { ApiError } from '../foundation/http/types';
import { Logger } from '../foundation/logger';
import { ThemeController } from '../foundation/theme';
import { UserInfo } from '../foundation/UserInfo';
import { SDK_VERSION } from '../foundation/version';
import { initializeVexa } from './audioVideo';

async function authorise(credentials: Credentials): Promise<UserProfile> {
  const { status, data } = await authorizePartner(credentials);
  Logger.write('SDK Init Auth response: ', { success: status?.success, userId: data?.userId });
  // An answer without a status counts as a refusal too. This plain `Error` is no array, so
  // `toStartError` finds no reason in it and settles on AUTH_FAILED.
  if (!status?.success) throw new Error('Partner auth failed');
  return data;
}

/** What a host has asked the server for before it starts the SDK. */
export interface AskedAhead {
  gamePlayConfig: ReturnType<typeof getGamePlayConfig>;
}

/** The SDK runs on the configuration that it has when the server gives none. */
async function loadGamePlayConfig(answer = getGamePlayConfig()) {
  try {
    // Awaited inside the `try`, so a request that the host sent ahead may fail here as harmlessly
    // as one made by the default argument.
    const { data } = await answer;
    ConfigController.setGamePlayConfig(data);
    Logger.write('GamePlayConfig set in Config controller as', data);
  } catch (error) {
    Logger.write('Error while hitting gamePlay config API in Vantor', error);
  }
}

/** Finds out who plays, how the SDK shall look and how the server has tuned it. */
export async function prepare(
  credentials: Credentials,
  initParams: InitParams,
  ahead?: AskedAhead,
) {
  // With auth disabled, the profile that the host supplied stays as it is.
  if (!ConfigController.isAuthDisabled()) initParams.userProfile = await authorise(credentials);
  await ThemeController.init();
  AssetController.init();
  if (initParams.additionalParams?.enableConfigBasedGamePlayFunctionalities) {
    await loadGamePlayConfig(ahead?.gamePlayConfig);
  }
}

/** Tells analytics why the SDK did not start, and words it for the host. */
export function toStartError(failure: unknown): SdkError {
  // Server failures come as a list, of which the first entry counts: one whose `data.reason`
  // equals `SDK_EVENTS.USER_BLOCKED` gives USER_BLOCKED. An empty list or a thrown `Error` gives
  // AUTH_FAILED and an event without details.
  const refusal: ApiError | undefined = Array.isArray(failure) ? failure[0] : undefined;
  const { reason = '' } = (refusal?.data ?? {}) as { reason?: string };
  const isBlocked = reason === SDK_EVENTS.USER_BLOCKED;
  const error = getErrorMessage(isBlocked ? 'USER_BLOCKED' : 'AUTH_FAILED');
  logClevertapEvent(
    isBlocked ? SDK_EVENTS.USER_BLOCKED : SDK_EVENTS.AUTH_FAILURE,
    refusal ? { reason, message: refusal.message } : {},
  );
  Logger.write(
    'Failed to initialize Game SDK with exception and error to host app resp: ',
    failure,
    `${error}`,
  );
  return error;
}

export function identifyPlayer({ userId, brandId, orgId }: UserProfile) {
  const user = UserInfo.getInstance();
  user.setUserId(userId);
  user.setBrandId(brandId);
  user.setOrgId(orgId);
}

export function openCrashReports({ userProfile, additionalParams: host = {} }: InitParams) {
  // `||` lets an empty environment or version fall back as well as a missing one.
  SdkSentryEvents.init(
    host.sentryDsn,
    host.sentryEnv || ENDPOINT.APP_ENV,
    host.version || SDK_VERSION,
    host.distributionName,
    host.isSentryEnabled,
    host.enableSentryNativeCrashHandling,
    host.isSentryInitialised,
  );
  SdkSentryEvents.setUser({ userId: userProfile?.userId ?? 0 });
  // Later entries win, so a host tag named `brandId` cannot replace the player's brand.
  SdkSentryEvents.setTags({
    ...host.sentryTags,
    brandId: UserInfo.getInstance().getBrandId(),
    ...SENTRY_GAMEPLAY_TAGS,
  });
}

/** Private tables can be played without it, so a failure ends here. */
export async function openAudioVideo() {
  if (!ConfigController.getIsAudioVideoInPrivateTablesEnabled()) return;
  try {
    // Without `await` a rejection would slip past this `catch`.
    await initializeVexa(ENDPOINT.VEXA_API, ENDPOINT.VEXA_WS_API, ENDPOINT.VEXA_LOGS_API);
  } catch (error) {
    Logger.write(
      'Failed to initialise VexaSDK. but not throwing any error in vantor initialisation: ',
      error,
    );
  }
}
