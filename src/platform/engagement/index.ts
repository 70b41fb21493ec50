import { createNotificationChannel, type NotificationChannel } from '../notifications';
import { onLiveMessage } from '../services/liveMessages';
import { recordServiceEvent } from '../services/servicesHost';

type Properties = Record<string, unknown>;
type Handler = (payload: Properties) => void;

/** Reports a tap on a button of a message that the service shows inside the app. */
export const inAppButtonTapped = 'inAppButtonTapped';

const stops = new Map<string, (() => void)[]>();
let user: string | null = null;
let debugLevel = 0;

function record(name: string, properties: unknown): void {
  if (debugLevel > 0) console.debug('engagement', name, properties);
  recordServiceEvent('engagement', { name, properties: withServiceDates(properties), user });
}

/** Knows each player's profile and speaks to them with pushes and messages. */
export const engagement = {
  recordEvent: (name: string, properties?: Properties) => record(name, properties),

  recordChargedEvent: (details: Properties, items: Properties[]) =>
    record('Charged', { ...details, items }),

  onUserLogin(profile: Properties): void {
    user = String(profile.Identity ?? '') || null;
    record('$login', profile);
  },

  profileSet: (profile: Properties) => record('$profile', profile),

  /** Above 0, the console shows what is sent. */
  setDebugLevel(level: number): void {
    debugLevel = level;
  },

  createNotificationChannel: (channel: NotificationChannel): void =>
    void createNotificationChannel(channel).catch(() => {}),

  addListener(name: string, handler: Handler): void {
    if (name !== inAppButtonTapped) return;
    stops.set(name, [...(stops.get(name) ?? []), onLiveMessage('inAppButton', handler)]);
  },

  /** Removes every handler of the event. */
  removeListener(name: string): void {
    for (const stop of stops.get(name) ?? []) stop();
    stops.delete(name);
  },
};

/** The service takes a date as "$D_" and its seconds. */
function withServiceDates(value: unknown): unknown {
  if (value instanceof Date) return `$D_${Math.floor(value.getTime() / 1000)}`;
  if (Array.isArray(value)) return value.map(withServiceDates);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, part]) => [key, withServiceDates(part)]),
  );
}
