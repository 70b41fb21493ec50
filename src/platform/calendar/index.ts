import {
  AlarmMethod,
  CalendarAccessLevel,
  createCalendar as create,
  ExpoCalendar,
  ExpoCalendarEvent,
  getCalendars,
} from 'expo-calendar';
import type { CalendarDetails, CalendarEvent, DeviceCalendar, EventDetails } from './types';

export type { CalendarEvent, EventDetails } from './types';

export async function listCalendars(): Promise<DeviceCalendar[]> {
  return (await getCalendars()).map(({ id, title, source }) => ({
    id,
    title,
    accountName: source.name,
  }));
}

/** Gives the new calendar's id. */
export async function createCalendar(details: CalendarDetails): Promise<string> {
  const source = { ...details.source, type: 'LOCAL' };
  return (await create({ ...details, source, accessLevel: CalendarAccessLevel.OWNER })).id;
}

/** Gives the new event's id. */
export async function createEvent(calendarId: string, details: EventDetails): Promise<string> {
  const { title, description, start, end, alarmMinutesBefore } = details;
  const calendar = await ExpoCalendar.get(calendarId);
  const event = await calendar.createEvent({
    title,
    notes: description,
    startDate: start,
    endDate: end,
    // Only this kind reminds anybody.
    alarms: [{ relativeOffset: -alarmMinutesBefore, method: AlarmMethod.ALERT }],
  });
  return event.id;
}

export async function removeEvent(eventId: string): Promise<void> {
  await (await ExpoCalendarEvent.get(eventId)).delete();
}

export async function listEvents(
  calendarId: string,
  start: Date,
  end: Date,
): Promise<CalendarEvent[]> {
  const events = await (await ExpoCalendar.get(calendarId)).listEvents(start, end);
  return events.map(({ id, notes }) => ({ id, description: notes ?? '' }));
}
