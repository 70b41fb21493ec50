/*
 * Puts tournament reminders into the phone's calendar and takes them out again; what goes wrong on
 * the way is logged, so callers need no error handling of their own. Setting goes through
 * permission, stored preference, event details and the calendar itself, each step ending the
 * attempt if it fails. Removing builds the same details once more, because no event id is kept
 * here: the time span and the tournament id in the description lead back to the event.
 */
import { analyticManager, tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { DeviceData } from '@/core/identity/DeviceData';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { parseTournamentDisplayName } from '@/foundation/gameNames';
import { removeEvent } from '@/platform/calendar';
import { getASPreferencesMap } from '@/profile/preferencesStorage';
import { getTournamentObjectFromState } from '@/store/selectors';
import { findEventId, setEventInCalendar } from './tournaments/calendar/appCalendar';
import {
  type CalendarEventType,
  getTournamentCalendarEventDetails,
  idPattern,
} from './tournaments/calendar/calendarEvents';
import { isCalendarPermitted, obtainCalendar } from './tournaments/calendar/calendarPermission';

/**
 * Rejects when the device data cannot be read, so the caller has to catch it.
 */
async function reportEvent(tournamentId: number, eventType: CalendarEventType): Promise<void> {
  const device = await DeviceData.getInstance().getDeviceInformation();
  const { brand, deviceId, manufacturer, systemVersion } = device;
  const properties = analyticManager.MixPanelEvents.getCalenderSetProperties({
    tournamentId,
    eventType,
    brand,
    deviceId,
    manufacturer,
    systemVersion,
    userId: UserInfo.getInstance().getUserId(),
    tournamentName: parseTournamentDisplayName(
      getTournamentObjectFromState(tournamentId)?.displayName,
    ),
  });
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.TournamentCalendarEventSet, properties);
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.TournamentCalendarSet, properties);
}

/**
 * Has the phone's calendar remind the player of a tournament. Gives the event's id, or null when none
 * was written; never fails.
 */
export async function setTournamentEventInCalendar(
  tournamentId: number,
  eventType: CalendarEventType,
  clickSource?: string,
): Promise<string | null> {
  try {
    // Must come before the preference is read, since the player's answer to this question may
    // rewrite that preference.
    await obtainCalendar(
      analyticManager.MixPanelEvents.getCalenderProperties(tournamentId, clickSource),
    );
    const { calendarPreference } = await getASPreferencesMap();
    // An explicit false stops here; a preference that was never decided is undefined and passes.
    if (calendarPreference === false) throw new Error('Calendar preference switched off');
    const details = await getTournamentCalendarEventDetails(eventType, tournamentId);
    if (!details) throw new Error('Unable to construct tournament calendar Event Details');
    const eventId = await setEventInCalendar(details);
    // Not awaited, so the id is returned without waiting for analytics. It needs its own catch:
    // the surrounding try does not see the rejection of a promise that nobody awaits.
    reportEvent(tournamentId, eventType).catch((error) =>
      Logger.write('Calendar event not reported', error),
    );
    return eventId;
  } catch (error) {
    Logger.write('Error inside setTournamentEventInCalendar Velquaron', error);
    return null;
  }
}

/** Takes a reminder out of the calendar again. It asks for nothing, and never fails. */
export async function removeTournamentEventFromCalendar(
  tournamentId: number,
  eventType: CalendarEventType,
): Promise<void> {
  try {
    // Checks without asking: a removal should not bring up a permission question.
    if (!(await isCalendarPermitted())) throw new Error('Calendar permissions not present');
    const details = await getTournamentCalendarEventDetails(eventType, tournamentId);
    if (!details) throw new Error('Unable to get tournament calendar Event Details');
    // Of the details, the search uses start and end; the pattern then picks the tournament by its
    // id.
    const eventId = await findEventId(idPattern(tournamentId), details);
    if (!eventId) {
      throw new Error(
        `No event found corresponding to tournamentId ${tournamentId} and eventType ${eventType}`,
      );
    }
    await removeEvent(eventId);
  } catch (error) {
    Logger.write('Error inside removeTournamentEventFromCalendar', error);
  }
}
