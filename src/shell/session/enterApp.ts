import { analyticManager } from '@/core/analytics';
import { getAppConfig } from '@/core/api/appConfigApi';
import { isSuccess } from '@/core/api/firstError';
import { getUserSummary } from '@/core/api/userApi';
import { AppCookieManager, AppCookies } from '@/core/identity/appCookies';
import { BUNDLE_VERSION } from '@/core/identity/bundleVersion';
import { UserInfo } from '@/core/identity/UserInfo';
import type { UserSummary } from '@/core/records/user';
import { crashReporter } from '@/core/services/crashReporter';
import { firebaseService } from '@/core/services/firebaseService';
import { readDeviceInfo } from '@/platform/device';
import { forgetFormerPlayer } from '@/profile/forgetPlayer';
import { askAheadForSdk, fetchForSdk, SdkInitializer } from '@/sdk-host/SdkInitializer';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';

/** Asks for all that a login needs at once: on a slow line each answer that waits for another is felt. */
export function askForEntry() {
  const answers = {
    summary: store.dispatch(getUserSummary()),
    config: store.dispatch(getAppConfig()),
    sdk: askAheadForSdk(),
  };
  // Whoever enters with them hears of a failure.
  for (const answer of Object.values(answers)) answer.catch(noop);
  return answers;
}

/** At a game table players are told apart by numbers. */
const toUserId = (id: unknown): number => Number(id) || 0;

/**
 * What every login does once the server has accepted it: finds out who the player is, gets the app
 * ready for them and tells the services whom they see. Rejects when the player cannot be let in yet,
 * and may then be tried again.
 */
export async function enterApp(
  onConfigFailure: (error: unknown) => void,
  asked?: ReturnType<typeof askForEntry>,
  session?: Record<string, unknown>,
): Promise<UserSummary> {
  const signedIn = toUserId(session?.userId);
  // From now on the session is theirs. Another window that still shows somebody else must not take it up.
  if (signedIn) void forgetFormerPlayer(signedIn);
  await AppCookieManager();
  const answers = asked ?? askForEntry();
  const summary = await answers.summary;
  if (!isSuccess(summary)) throw summary;
  const userId = toUserId(summary.data?.userId) || signedIn;
  UserInfo.getInstance().setUserId(userId);
  void forgetFormerPlayer(userId);
  const fetchedForSdk = fetchForSdk();

  let isUserHvp = false;
  try {
    const config = await answers.config;
    isUserHvp = !!config.data?.isUserHvp;
  } catch (error) {
    onConfigFailure(error);
  }

  await SdkInitializer(AppCookies.sessionId, userId, fetchedForSdk, answers.sdk);
  await tellServices(userId, isUserHvp);
  return summary.data;
}

async function tellServices(userId: number, isUserHvp: boolean): Promise<void> {
  const { CleverTapEvents, MixPanelEvents } = analyticManager;
  void firebaseService.firebaseSetUserDetailsAndAttributes({ userId });
  crashReporter.setUser({ userId });
  crashReporter.setTags({ isUserHvp });
  MixPanelEvents.setUser(`${userId}`);
  MixPanelEvents.setUserProperty('userId', userId);
  MixPanelEvents.registerSuperProperties({ userId });
  const { appVersion } = await readDeviceInfo();
  CleverTapEvents.profileSet({ appVersion, bundleVersion: BUNDLE_VERSION });
}
