/*
 * Sets up what belongs to the app as a whole and not to a single screen: orientation, full screen,
 * notification channels, memory warnings and the launch log. The effects run once on mount, and
 * those that listen return their own cleanup. Work that can wait is chained to the firstScreen
 * promise, while orientation and the listeners are set at once.
 */
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { ELK_LOG_TYPES } from '@/constants/appIdentity';
import { analyticManager } from '@/core/analytics';
import { FCM_CHANNELS } from '@/core/analytics/channels';
import { BUNDLE_VERSION } from '@/core/identity/bundleVersion';
import { DeviceData } from '@/core/identity/deviceData';
import { Logger } from '@/core/logger';
import { crashReporter } from '@/core/services/crashReporter';
import { firebaseService } from '@/core/services/firebaseService';
import { onAppStateChange, onMemoryWarning } from '@/platform/appState';
import { readDeviceInfo } from '@/platform/device';
import { enterFullScreen } from '@/platform/fullScreen';
import { lockOrientation } from '@/platform/screen';
import { firstScreen } from './firstScreen';

/** The system shows its bars again whenever the app returns or a keyboard closes. */
function keepFullScreen(): () => void {
  // Only the return to active matters; in the other states the app is not in front.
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
  // Both functions are taken off their object and called without it, so they must not depend on
  // "this".
  const { createNotificationChannel, createNotificationChannelWithSound } =
    analyticManager.CleverTapEvents;
  for (const channel of FCM_CHANNELS) {
    if (channel.sound) createNotificationChannelWithSound(channel);
    else createNotificationChannel(channel);
  }
}

const reportMemoryWarning = (details: unknown): void => {
  Logger.write('Memory warning', 'nextAppState: ', details);
  // Details of unknown type go into a template string here, so a plain object would read as
  // [object Object]; the log line above receives the value itself.
  crashReporter.captureMessage(`Memory warning, nextAppState: ${details}`);
};

async function writeLaunchLines(): Promise<void> {
  const device = await readDeviceInfo();
  // App version 5.6.0 with build 12 and bundle 454 gives 5.6.0.12.454, which tells apart two
  // scripts running in the same installed app.
  const appVersion = `${device.appVersion}.${device.buildNumber}.${BUNDLE_VERSION}`;
  const deviceInfo = await DeviceData.getInstance().getDeviceInformation();
  Logger.write('INIT_SCREEN', 'Log - App Launched');
  Logger.write('deviceInfo', appVersion, deviceInfo);
  const { bundleId: applicationId } = device;
  Logger.writeToELK(ELK_LOG_TYPES.applicationId, { applicationId, appVersion });
}

/** What the app does as a whole, whichever screen shows. */
export function useAppLife(): void {
  useEffect(() => {
    void lockOrientation('portrait');
    void firstScreen.then(createChannels);
    // Hands React the function that removes both listeners; without it a second mount would enter
    // full screen twice for each event.
    return keepFullScreen();
  }, []);
  useEffect(() => onMemoryWarning(reportMemoryWarning), []);
  useEffect(() => {
    // The catch covers the promise and the launch lines alike, so a device that cannot be read
    // costs only the log entries. The Crashlytics line does not wait for any of this.
    firstScreen.then(writeLaunchLines).catch((error) => Logger.write('INIT_SCREEN', error));
    firebaseService.crashlyticsLog('App mounted');
  }, []);
}
