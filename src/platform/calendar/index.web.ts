import { showNotification } from '../notifications/index.web';
import { browserStore } from '../storage/browserStore';
import type { CalendarDetails, CalendarEvent, DeviceCalendar, EventDetails } from './types';

export type { CalendarEvent, EventDetails } from './types';

interface KeptEvent extends CalendarEvent {
  calendarId: string;
  title: string;
  start: number;
  end: number;
  alarmAt: number;
}

interface Kept {
  calendars: DeviceCalendar[];
  events: KeptEvent[];
}

const storageKey = 'velquaron-calendar';
const minute = 60_000;

/** The drawn phone's calendar: kept by the browser, it reminds the player while a page is open. */
function read(): Kept {
  try {
    return JSON.parse(browserStore().getItem(storageKey) ?? '') as Kept;
  } catch {
    return { calendars: [], events: [] };
  }
}

const keep = (kept: Kept): void => browserStore().setItem(storageKey, JSON.stringify(kept));

export const listCalendars = async (): Promise<DeviceCalendar[]> => read().calendars;

/** Gives the new calendar's id. */
export async function createCalendar({ title, source }: CalendarDetails): Promise<string> {
  const id = crypto.randomUUID();
  const kept = read();
  keep({ ...kept, calendars: [...kept.calendars, { id, title, accountName: source.name }] });
  return id;
}

/** Gives the new event's id. */
export async function createEvent(calendarId: string, details: EventDetails): Promise<string> {
  const { title, description, start, end, alarmMinutesBefore } = details;
  const id = crypto.randomUUID();
  const alarmAt = start.getTime() - alarmMinutesBefore * minute;
  const times = { start: start.getTime(), end: end.getTime(), alarmAt };
  const kept = read();
  keep({ ...kept, events: [...kept.events, { id, calendarId, title, description, ...times }] });
  return id;
}

export async function removeEvent(eventId: string): Promise<void> {
  const kept = read();
  keep({ ...kept, events: kept.events.filter(({ id }) => id !== eventId) });
}

export const listEvents = async (
  calendarId: string,
  start: Date,
  end: Date,
): Promise<CalendarEvent[]> =>
  read().events.filter(
    (event) =>
      event.calendarId === calendarId &&
      event.end >= start.getTime() &&
      event.start <= end.getTime(),
  );

let lookedAt = Date.now();

setInterval(() => {
  const now = Date.now();
  for (const { title, description, alarmAt } of read().events) {
    const isDue = alarmAt > lookedAt && alarmAt <= now;
    if (isDue) void showNotification({ channel: 'calendar', title, body: description });
  }
  lookedAt = now;
}, minute / 2);
