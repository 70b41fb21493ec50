import { Suspense, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { analyticManager } from '@/core/analytics';
import { FCM_CHANNELS } from '@/core/analytics/channels';
import { BUNDLE_VERSION } from '@/core/identity/bundleVersion';
import { DeviceData } from '@/core/identity/DeviceData';
import { Logger } from '@/core/logger';
import { crashReporter } from '@/core/services/crashReporter';
import { firebaseService } from '@/core/services/firebaseService';
import { CallDetector } from '@/overlays/CallDetector';
import { Loader } from '@/overlays/Loader';
import { onAppStateChange, onMemoryWarning } from '@/platform/appState';
import { readDeviceInfo } from '@/platform/device';
import { enterFullScreen } from '@/platform/fullScreen';
import { lockOrientation } from '@/platform/screen';
import { useAppSelector } from '@/store';
import { withStore } from '@/store/withStore';
import { BeforeLogin } from './session/BeforeLogin';
import { InfoModal } from './session/laterScreens';
import { startOtherServices } from './startServices';

/** The system shows its bars again whenever the app returns or a keyboard closes. */
function keepFullScreen(): () => void {
  const stopListening = onAppStateChange((activity) => {
    if (activity === 'active') enterFullScreen();
  });
  const keyboard = Keyboard.addListener('keyboardDidHide', enterFullScreen);
  return () => {
    stopListening();
    keyboard.remove();
  };
}

function createChannels(): void {
  const { createNotificationChannel, createNotificationChannelWithSound } =
    analyticManager.CleverTapEvents;
  for (const channel of FCM_CHANNELS) {
    if (channel.sound) createNotificationChannelWithSound(channel);
    else createNotificationChannel(channel);
  }
}

const reportMemoryWarning = (details: unknown): void => {
  Logger.write('Memory warning', 'nextAppState: ', details);
  crashReporter.captureMessage(`Memory warning, nextAppState: ${details}`);
};

async function writeLaunchLines(): Promise<void> {
  const device = await readDeviceInfo();
  const appVersion = `${device.appVersion}.${device.buildNumber}.${BUNDLE_VERSION}`;
  const deviceInfo = await DeviceData.getInstance().getDeviceInformation();
  Logger.write('INIT_SCREEN', 'Log - App Launched');
  Logger.write('deviceInfo', appVersion, deviceInfo);
  const { bundleId: applicationId } = device;
  Logger.writeToELK(ELK_LOG_TYPES.applicationId, { applicationId, appVersion });
}

/** What the app does as a whole, and lays over each of its screens. */
export const AppLife = withStore(function AppLife() {
  const isLoggedIn = useAppSelector((state) => state.managedSessionReducer.isLoggedIn);
  useEffect(() => {
    startOtherServices();
    createChannels();
    return keepFullScreen();
  }, []);
  useEffect(() => {
    // A player may be at a table, also when the phone has opened the app's window anew.
    if (!isLoggedIn) void lockOrientation('portrait');
  }, [isLoggedIn]);
  useEffect(() => onMemoryWarning(reportMemoryWarning), []);
  useEffect(() => {
    writeLaunchLines().catch((error) => Logger.write('INIT_SCREEN', error));
    firebaseService.crashlyticsLog('App mounted');
  }, []);
  return (
    <>
      {isLoggedIn ? null : <BeforeLogin />}
      <Loader />
      <Information />
      <CallDetector />
    </>
  );
});

/** The modal's code is there once a player is in; nothing has to be said before. */
function Information() {
  const isVisible = useAppSelector((state) => state.infoModalReducer.isVisible);
  const [isNeeded, setIsNeeded] = useState(false);
  if (isVisible && !isNeeded) setIsNeeded(true);
  return isNeeded ? (
    <Suspense fallback={null}>
      <InfoModal />
    </Suspense>
  ) : null;
}
