import * as Notifications from 'expo-notifications';
import { currentAppState } from '../appState';
import type { Notice, NotificationChannel } from './types';

export type { NotificationChannel } from './types';

Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: true,
  }),
});

let isAsked = false;

/**
 * Asks the player once in each run of the app, where the system wants that, and not after two refusals. A
 * question of the system that is open puts the app behind it, and would never be answered beside this one.
 */
export async function askForNotifications(): Promise<void> {
  if (isAsked || currentAppState() !== 'active') return;
  isAsked = true;
  await Notifications.requestPermissionsAsync();
}

// Android counts importance from 0, the library from 2.
const firstImportance = 2;

/** The system lists the channels in the app's settings, where the player can silence each. */
export async function createNotificationChannel(channel: NotificationChannel): Promise<void> {
  const { id, importance, sound, ...rest } = channel;
  await Notifications.setNotificationChannelAsync(id, {
    ...rest,
    importance: importance + firstImportance,
    ...(sound && { sound }),
  });
}

export async function showNotification({ channel, title, body }: Notice): Promise<void> {
  const trigger = { channelId: channel };
  await Notifications.scheduleNotificationAsync({ content: { title, body }, trigger });
}
