import { AppFlavor } from '@/constants/appIdentity';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { analyticManager } from '@/core/analytics';
import { BUNDLE_VERSION } from '@/core/identity/bundleVersion';
import { DeviceData } from '@/core/identity/DeviceData';
import { Logger } from '@/core/logger';
import { REMOTE_CONFIG_DEFAULTS, startRemoteConfig } from '@/core/remoteConfig';
import { crashReporter } from '@/core/services/crashReporter';
import { firebaseService } from '@/core/services/firebaseService';
import { getLottieAnimationConfig } from '@/lobby/animations/lottieApi';
import ResourceController, { addTexts } from '@/locale';
import { signedOutTexts } from '@/locale/tables/default/signedOut';
import { buildConfig } from '@/platform/build';
import { enterFullScreen } from '@/platform/fullScreen';
import { retryPictures } from '@/platform/latePictures';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';

// All of these run for the whole life of the app. Nobody waits for them, and they cannot stop the app.

/** What the first questions and reports rely on. */
export function startServices(): void {
  addTexts(signedOutTexts);
  crashReporter.init().catch((error) => Logger.write('Crash reports not started', error));
  const { MixPanelEvents } = analyticManager;
  MixPanelEvents.initializeMixPanel();
  MixPanelEvents.registerSuperProperties({ BUNDLE_VERSION });
  // Until new values have come, those count that an earlier run has fetched.
  firebaseService.remoteConfigSetDefaults(REMOTE_CONFIG_DEFAULTS).catch(noop);
  enterFullScreen();
  retryPictures();
}

/** The others give way to the question who the player is. */
export function startOtherServices(): void {
  firebaseService.messagingSetBackgroundMessageHandler();
  startAttribution();
  void DeviceData.getInstance().setDeviceInfo();
  void startRemoteConfig();
  void ResourceController.init();
  store
    .dispatch(getLottieAnimationConfig(buildConfig.FLAVOR === AppFlavor.cash))
    .catch((error) => Logger.write('Lottie configuration not read', error));
}

function startAttribution(): void {
  const { AppsFlyerEvents } = analyticManager;
  const follow = async () => {
    try {
      AppsFlyerEvents.setCurrencyCode();
    } catch {
      Logger.write('analyticManager.AppsFlyerEvents.setCurrencyCode() failed');
    }
    try {
      AppsFlyerEvents.updateServerUninstallToken(await firebaseService.messagingGetToken());
    } catch {
      Logger.write('App: Firebase instance id fetch failed');
    }
  };
  void AppsFlyerEvents.initSdk(
    () => void follow(),
    (error) =>
      Logger.writeToELK(ELK_LOG_TYPES.appsflyerSDKInitFail, 'Appsflyer SDK Init fail ', error),
  );
}
