/*
 * Decides whether a tournament gets calendar reminders at all, and tells the player when one has
 * been set. Setting and removing pass the same gate: the tournament must not be a sit-and-go, and
 * the calendar feature must be on. Failures further down arrive here as a missing event id, not as
 * an error.
 */
import { TOURNAMENT_CALENDAR_EVENTS_TYPES } from '@gameplay-sdk';
import { TOAST_DURATIONS } from '@/constants/timing';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { isCalendarInTournamentsEnabled } from '@/sdk-host/featureGates';
import { getTournamentObjectFromState } from '@/store/selectors';
import {
  removeTournamentEventFromCalendar,
  setTournamentEventInCalendar,
} from '../../tournamentCalendar';
import type { CalendarEventType } from './calendarEvents';

const { tournamentGameStarts, tournamentRegStarts } = TOURNAMENT_CALENDAR_EVENTS_TYPES;

/**
 * One text per event type; a new type needs its entry here, or there is no message to show.
 */
const confirmations = {
  [tournamentGameStarts]: 'Tournament.Text.TournamentGameStartsCalendarEventSet',
  [tournamentRegStarts]: 'Tournament.Text.TournamentRegStartsCalendarEventSet',
} as const;

/** Nobody knows when a tournament begins that waits until it is full. */
const hasCalendar = async (tournamentId: number): Promise<boolean> =>
  !getTournamentObjectFromState(tournamentId)?.isSitAndGo &&
  (await isCalendarInTournamentsEnabled());

/** Has the phone remind the player, where it may, and tells them so. */
export async function remindByCalendar(
  tournamentId: number,
  eventType: CalendarEventType,
  clickSource: string,
): Promise<void> {
  // A tournament that the store does not know passes this gate, but gets no event for want of
  // details.
  if (!(await hasCalendar(tournamentId))) return;
  const eventId = await setTournamentEventInCalendar(tournamentId, eventType, clickSource);
  // The reason is already logged; no toast may claim a reminder that was not written.
  if (!eventId) return;
  const message = ResourceController.get(confirmations[eventType]);
  ToastMessage({ message, duration: TOAST_DURATIONS.SHORT });
}

export async function forgetInCalendar(
  tournamentId: number,
  eventType: CalendarEventType,
): Promise<void> {
  if (await hasCalendar(tournamentId)) {
    await removeTournamentEventFromCalendar(tournamentId, eventType);
  }
}
