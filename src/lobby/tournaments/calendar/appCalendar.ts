import { VELQUARON_CALENDAR_ACCOUNT_DETAILS } from '@/constants/appIdentity';
import {
  createCalendar,
  createEvent,
  type EventDetails,
  listCalendars,
  listEvents,
} from '@/platform/calendar';

const { ACCOUNT_NAME, OWNER_ACCOUNT, isLocalAccount } = VELQUARON_CALENDAR_ACCOUNT_DETAILS;

const TOURNAMENTS_CALENDAR_DETAILS = {
  title: 'Velquaron Tournaments',
  name: 'Velquaron_Tournaments',
  color: '#52055D',
  source: { name: ACCOUNT_NAME, isLocalAccount },
  ownerAccount: OWNER_ACCOUNT,
};

/** The app's own calendar on this phone; it stays there from its first event on. */
async function findCalendarId(): Promise<string | undefined> {
  const calendars = await listCalendars();
  return calendars.find(
    ({ title, accountName }) =>
      title === TOURNAMENTS_CALENDAR_DETAILS.title && accountName === ACCOUNT_NAME,
  )?.id;
}

/** Gives the new event's id. */
export async function setEventInCalendar(event: EventDetails): Promise<string> {
  const calendarId =
    (await findCalendarId()) ?? (await createCalendar(TOURNAMENTS_CALENDAR_DETAILS));
  return createEvent(calendarId, event);
}

/** The first event in a time whose description matches. */
export async function findEventId(
  pattern: RegExp,
  { start, end }: Pick<EventDetails, 'start' | 'end'>,
): Promise<string | undefined> {
  const calendarId = await findCalendarId();
  const events = calendarId ? await listEvents(calendarId, start, end) : [];
  return events.find(({ description }) => pattern.test(description))?.id;
}
