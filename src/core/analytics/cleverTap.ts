/*
 * Passes events, logins, profile changes and notification channels to the engagement platform.
 * CleverTapEvents is the entry point; it translates the app's field names into the service's own
 * and leaves out profile values that say nothing.
 */
import { engagement, inAppButtonTapped } from '@/platform/engagement';
import type { NotificationChannel } from './channels';

type Properties = Record<string, unknown>;

interface ProfileUpdate {
  displayName?: string;
  language?: string;
  appVersion?: string;
  bundleVersion?: string;
  sortingOrder?: string;
  calendarPreference?: boolean | string;
}

/**
 * calendarPreference is missing here on purpose of the loop in profileSet, which skips falsy
 * values and would lose a false.
 */
const profileKeys = {
  displayName: 'Name',
  language: 'Language',
  appVersion: 'AppVersion',
  bundleVersion: 'BundleVersion',
  sortingOrder: 'SortingOrder',
} as const;

export const CleverTapInAppNotificationButtonTapped = inAppButtonTapped;

/**
 * The sound is a separate argument, so a channel that has one can still be created without it.
 */
const createChannel = (channel: NotificationChannel, sound: string): void =>
  engagement.createNotificationChannel({
    id: channel.channelID,
    name: channel.channelName,
    description: channel.channelDescription,
    importance: channel.importance,
    showBadge: channel.showBadge,
    sound,
  });

/** The service that knows each player's profile and speaks to them by pushes and messages. */
export const CleverTapEvents = {
  recordEvent: (name: string, properties?: Properties): void =>
    engagement.recordEvent(name, properties),

  recordChargedEvent: (details: Properties, items: Properties[]): void =>
    engagement.recordChargedEvent(details, items),

  // Without a profile nothing is sent, so callers may pass null.
  onUserLogin(profile?: Properties | null): void {
    if (profile) engagement.onUserLogin(profile);
  },

  /** Changes only what is given; of the calendar preference, a "no" is an answer too. */
  profileSet(update: ProfileUpdate): void {
    const profile: Properties = {};
    // Object.keys is typed as string[], and the cast restores the known field names.
    for (const field of Object.keys(profileKeys) as (keyof typeof profileKeys)[]) {
      // An empty string is skipped as well, so it cannot wipe a stored name: { displayName: '',
      // language: 'hi' } sends only Language.
      if (update[field]) profile[profileKeys[field]] = update[field];
    }
    if (update.calendarPreference !== undefined) {
      profile.CalendarPreference = update.calendarPreference;
    }
    // Runs even when no field was given, and then sends an empty object.
    engagement.profileSet(profile);
  },

  // Ignores the channel's own sound, even if one is set.
  createNotificationChannel: (channel: NotificationChannel): void => createChannel(channel, ''),

  createNotificationChannelWithSound: (channel: NotificationChannel): void =>
    createChannel(channel, channel.sound),

  setDebugLevel: (level: number): void => engagement.setDebugLevel(level),

  addListener: (event: string, handler: (payload: Properties) => void): void =>
    engagement.addListener(event, handler),

  /** Removes every handler of the event. */
  removeListener: (event: string): void => engagement.removeListener(event),
};
