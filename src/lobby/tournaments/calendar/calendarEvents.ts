/*
 * Works out what a calendar event for a tournament contains: its texts, its time span and how
 * early the alarm goes off. The record comes from the store, the timings partly from remote
 * settings, and a builder chosen by event type puts them together with a link back into the app.
 * The same id text is written into each description and searched for later, so the writing and the
 * matching side must change together.
 */
import { TOURNAMENT_CALENDAR_EVENTS_TYPES, type TournamentRecord } from '@gameplay-sdk';
import { AppFlavor } from '@/constants/appIdentity';
import { DEEPLINKS_SOURCE } from '@/constants/deepLinks';
import { TOURNAMENT_FILTER_TYPES } from '@/constants/lobby';
import { MILLISEC_IN_5_MINS, MILLISEC_IN_A_MIN, MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import {
  BuildPracticeReferralShortLinkParams,
  BuildReferralShortLinkParams,
  VELQUARON_WEBSITE_URL,
} from '@/constants/webAddresses';
import { readRemoteJson } from '@/core/remoteConfig';
import { getMaskedTournamentId, parseTournamentDisplayName } from '@/foundation/gameNames';
import ResourceController, { formatText } from '@/locale';
import { buildConfig } from '@/platform/build';
import type { EventDetails } from '@/platform/calendar';
import { readDeviceInfo } from '@/platform/device';
import { getTournamentObjectFromState } from '@/store/selectors';

export type CalendarEventType = keyof typeof TOURNAMENT_CALENDAR_EVENTS_TYPES;

/**
 * The game event lasts 15 minutes from the start, however long the tournament takes.
 */
const GAME_EVENT_MS = 15 * MILLISEC_IN_A_MIN;

/** Stands in the description of every event, which is found again by it. */
const idText = (tournamentId: number) => `Tournament ID: ${getMaskedTournamentId(tournamentId)}`;

/** Matches the whole number: 24 is not 246. */
export const idPattern = (tournamentId: number) => new RegExp(`${idText(tournamentId)}(?!\\d)`);

/**
 * Settled once, when the module loads: the build's flavor decides the link domain and whether a
 * fallback address goes along.
 */
const isCashApp = buildConfig.FLAVOR === AppFlavor.cash;
const { DOMAIN_URI_PREFIX } = isCashApp
  ? BuildReferralShortLinkParams
  : BuildPracticeReferralShortLinkParams;

/** Opens the app at the tournaments, also from a phone that has lost it. */
async function linkToTournaments(parameters: Record<string, string>): Promise<string> {
  // Becomes the query of an address that is itself a parameter below, so it gets encoded twice:
  // "lobbyTab=games&gamesTab=tournament" turns into "lobbyTab%3Dgames%26gamesTab%3Dtournament".
  // Without that, its "&" would split the outer link.
  const place = new URLSearchParams({ lobbyTab: 'games', gamesTab: 'tournament', ...parameters });
  const { bundleId } = await readDeviceInfo();
  const link = new URLSearchParams({
    link: `${VELQUARON_WEBSITE_URL}/dl/lobby?${place}`,
    apn: bundleId,
    ...(isCashApp && { afl: VELQUARON_WEBSITE_URL }),
  });
  return `${DOMAIN_URI_PREFIX}?${link}`;
}

const text = (name: string, ...values: unknown[]) =>
  formatText(ResourceController.get(`Tournament.Text.${name}`), ...values);

async function gameStarts(id: number, { displayName, startsAt }: TournamentRecord) {
  const settings = readRemoteJson('tournaments_calendar_events_config');
  // A missing setting gives 5 minutes, and so does 0, because || treats it as missing.
  const alarmMinutesBefore = settings.tournamentGameStartsRaiseAlarmBeforeMinutes || 5;
  const name = parseTournamentDisplayName(displayName);
  const link = await linkToTournaments({
    tournamentFilterType: TOURNAMENT_FILTER_TYPES.myJoined,
    dlSource: DEEPLINKS_SOURCE.tournamentGameStartsCalendarEvent,
  });
  // The description text has to make use of the id value in each language, or the event cannot be
  // found again for removal.
  return {
    title: text('TournamentGameStartsCalendarEventTitle', name),
    description: text(
      'TournamentGameStartsCalendarEventDescription',
      name,
      idText(id),
      alarmMinutesBefore,
      link,
    ),
    start: new Date(startsAt),
    end: new Date(startsAt + GAME_EVENT_MS),
    alarmMinutesBefore,
  };
}

/** Ends before the registration does, but lasts a minute at least. */
async function regStarts(
  id: number,
  { displayName, registrationStartsAt, registrationEndsAt }: TournamentRecord,
) {
  const settings = readRemoteJson('tournaments_calendar_events_config');
  const wait = (settings.tournamentRegStartsSetEventAfterMinutes || 2) * MILLISEC_IN_A_MIN;
  // With the default wait of 2 minutes, registration from 10:00 to 10:40 gives a start of 10:02
  // and an end of 10:35, five minutes before closing and earlier than the one-hour cap of 11:02.
  const start = registrationStartsAt + wait;
  const end = Math.min(registrationEndsAt - MILLISEC_IN_5_MINS, start + MILLISEC_IN_AN_HOUR);
  const name = parseTournamentDisplayName(displayName);
  const link = await linkToTournaments({
    tournamentFilterType: TOURNAMENT_FILTER_TYPES.regOpen,
    tournamentId: `${id}`,
    dlSource: DEEPLINKS_SOURCE.tournamentRegStartsCalendarEvent,
  });
  // For a short registration, 10:00 to 10:06, the computed end of 10:01 lies before the start of
  // 10:02; the maximum below moves it to 10:03, so the span never runs backwards.
  return {
    title: text('TournamentRegStartsCalendarEventTitle', name),
    description: text('TournamentRegStartsCalendarEventDescription', name, idText(id), link),
    start: new Date(start),
    end: new Date(Math.max(end, start + MILLISEC_IN_A_MIN)),
    alarmMinutesBefore: 0,
  };
}

/**
 * Keyed by the constant's values, while CalendarEventType is made of its keys; the lookup relies
 * on the two being the same strings. A new event type needs a builder here.
 */
const builders = {
  [TOURNAMENT_CALENDAR_EVENTS_TYPES.tournamentGameStarts]: gameStarts,
  [TOURNAMENT_CALENDAR_EVENTS_TYPES.tournamentRegStarts]: regStarts,
};

/** What the calendar shall hold of a tournament; nothing for an unknown one. */
export async function getTournamentCalendarEventDetails(
  eventType: CalendarEventType,
  tournamentId: number,
): Promise<EventDetails | null> {
  // Without a record no builder runs, and callers take the empty result as a reason to stop.
  const tournament = getTournamentObjectFromState(tournamentId);
  return tournament && builders[eventType](tournamentId, tournament);
}
