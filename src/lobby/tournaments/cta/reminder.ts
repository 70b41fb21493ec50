/*
 * Sets and cancels the reminder for the start of registration. A reminder has three parts: an
 * order to the engagement service, an entry in the calendar and a stored flag. Adding and
 * cancelling take the same 'remind' errand, so for one tournament they can't overlap.
 */
import {
  beginErrand,
  setTournamentRemindMeClickedInStorage,
  TOURNAMENT_CALENDAR_EVENTS_TYPES,
} from '@gameplay-sdk';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { getTournamentObjectFromState } from '@/store/selectors';
import { getTimestampForClevertapProperties as toDate } from '@/utils/time';
import { forgetInCalendar, remindByCalendar } from '../calendar/reminders';
import { clickSourceOf, engageTournament, reportTournament } from '../reports';

/**
 * Keeps these calendar entries apart from those for the start of the game, which followUpJoin
 * makes after a join.
 */
const { tournamentRegStarts } = TOURNAMENT_CALENDAR_EVENTS_TYPES;
const { TournamentNotify, TournamentCancelNotify } = ANALYTIC_EVENTS.CleverTap;

/** The engagement service sends the player a message when registration starts, or no longer does. */
function orderMessage(event: string, tournamentId: number): void {
  // The message is built from the tournament's times, so nothing is ordered when the store no
  // longer has it.
  const tournament = getTournamentObjectFromState(tournamentId);
  if (!tournament) return;
  engageTournament(event, tournamentId, {
    userId: UserInfo.getInstance().getUserId(),
    registrationStartDateTime: toDate(tournament.registrationStartsAt),
    registrationEndDateTime: toDate(tournament.registrationEndsAt),
    tournamentStartDateTime: toDate(tournament.startsAt),
    isSitAndGo: tournament.isSitAndGo || 0,
  });
}

const keep = (tournamentId: number, isWanted: boolean): Promise<void> => {
  // A tournament that is gone from the store, or has no start of registration, is stored with 0.
  const { registrationStartsAt = 0 } = getTournamentObjectFromState(tournamentId) ?? {};
  return setTournamentRemindMeClickedInStorage(tournamentId, isWanted, registrationStartsAt);
};

/** Has the player reminded when registration starts. */
export async function addReminder(tournamentId: number, isInDetails: boolean): Promise<void> {
  const end = beginErrand(tournamentId, 'remind');
  if (!end) return;
  const clickSource = clickSourceOf(isInDetails);
  const { TournamentRemindMeClicked } = ANALYTIC_EVENTS.MixPanel;
  reportTournament(TournamentRemindMeClicked, tournamentId, { clickSource });
  orderMessage(TournamentNotify, tournamentId);
  // Awaited before the flag is stored, so the reminder shows as set only after the calendar step
  // is over.
  await remindByCalendar(tournamentId, tournamentRegStarts, clickSource);
  await keep(tournamentId, true);
  end();
}

/**
 * Cancelling doesn't wait for the calendar: the flag is cleared while the entry is still being
 * removed. The errand ends after the flag is stored, which keeps the control busy until then.
 */
export async function cancelReminder(tournamentId: number): Promise<void> {
  const end = beginErrand(tournamentId, 'remind');
  if (!end) return;
  orderMessage(TournamentCancelNotify, tournamentId);
  void forgetInCalendar(tournamentId, tournamentRegStarts);
  await keep(tournamentId, false);
  end();
}
