import { showToast } from '@/platform/toast';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { TOURNAMENT_CALENDAR_EVENTS_TYPES } from '../../../foundation/constants/tournaments';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { Logger } from '../../../foundation/logger';
import { UserInfo } from '../../../foundation/UserInfo';
import { getTimestampForClevertapProperties as toDate } from '../../../foundation/utils/time';
import { setTournamentRemindMeClickedInStorage } from '../../../host/tournamentReminders';
import { beginErrand } from '../../../lobby/tournamentErrands';
import type { TournamentRecord } from '../../../store/records/tournaments';
import { GamePlayReduxStore } from '../../../store/storeHolder';
import { engage } from './engage';

const { tournamentGameStarts, tournamentRegStarts } = TOURNAMENT_CALENDAR_EVENTS_TYPES;

const CONFIRMATIONS = {
  [tournamentGameStarts]: 'Tournament.Text.TournamentGameStartsCalendarEventSet',
  [tournamentRegStarts]: 'Tournament.Text.TournamentRegStartsCalendarEventSet',
} as const;

type CalendarEvent = keyof typeof CONFIRMATIONS;

/** Nobody knows when a tournament begins that waits until it is full. */
const hasCalendar = ({ isSitAndGo }: TournamentRecord) =>
  !isSitAndGo && !!ConfigController.getTournamentsConfig('isCalendarEnabled');

/** Has the phone remind the player, where it may, and tells them so. */
export async function remindByCalendar(
  id: number,
  tournament: TournamentRecord,
  event: CalendarEvent,
) {
  if (!hasCalendar(tournament)) return;
  try {
    const isSet = await getSDKCallbacks()?.setTournamentEventInCalendar?.(id, event);
    if (isSet) showToast(sdkLocale.get(CONFIRMATIONS[event]), TOAST_DURATIONS.SHORT);
  } catch (error) {
    Logger.write('A tournament could not be put into the calendar', error);
  }
}

export function forgetInCalendar(id: number, tournament: TournamentRecord, event: CalendarEvent) {
  if (hasCalendar(tournament)) getSDKCallbacks()?.removeTournamentEventFromCalendar?.(id, event);
}

/** The engagement service sends the player a message when registration starts, or no longer does. */
const orderMessage = (event: string, tournamentId: number, tournament: TournamentRecord) =>
  engage(event, {
    userId: UserInfo.getInstance().userId,
    tournamentId,
    registrationStartDateTime: toDate(tournament.registrationStartsAt),
    registrationEndDateTime: toDate(tournament.registrationEndsAt),
    tournamentStartDateTime: toDate(tournament.startsAt),
    isSitAndGo: tournament.isSitAndGo || 0,
  });

/** Has the player reminded when registration starts, or no longer. */
export async function setReminder(id: number, isWanted: boolean) {
  const { tournamentsData } = GamePlayReduxStore.getInstance().getState().tournamentReducer;
  const tournament = tournamentsData[id];
  const end = tournament && beginErrand(id, 'remind');
  if (!end) return;
  const { TournamentNotify, TournamentCancelNotify } = sdkAnalyticsEvents;
  orderMessage(isWanted ? TournamentNotify : TournamentCancelNotify, id, tournament);
  if (isWanted) await remindByCalendar(id, tournament, tournamentRegStarts);
  else forgetInCalendar(id, tournament, tournamentRegStarts);
  await setTournamentRemindMeClickedInStorage(id, isWanted, tournament.registrationStartsAt);
  end();
}
