import { ELK_LOG_TYPES } from '@/constants/appIdentity';
import { analyticManager } from '@/core/analytics';
import { BUNDLE_VERSION } from '@/core/identity/bundleVersion';
import { DeviceData } from '@/core/identity/deviceData';
import { Logger } from '@/core/logger';
import { startRemoteConfig } from '@/core/remoteConfig';
import { crashReporter } from '@/core/services/crashReporter';
import { firebaseService } from '@/core/services/firebaseService';
import ResourceController from '@/locale';
import { enterFullScreen } from '@/platform/fullScreen';

/** Starts what runs for the whole life of the app. Nothing here is waited for or can stop the app. */
export function startServices(): void {
  crashReporter.init().catch((error) => Logger.write('Crash reports not started', error));
  firebaseService.messagingSetBackgroundMessageHandler();
  startAttribution();
  const { MixPanelEvents } = analyticManager;
  MixPanelEvents.initializeMixPanel();
  MixPanelEvents.registerSuperProperties({ BUNDLE_VERSION });
  void startRemoteConfig();
  void ResourceController.init();
  enterFullScreen();
  void DeviceData.getInstance().setDeviceInfo();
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
