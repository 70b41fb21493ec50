import {
  entryOf,
  TOURNAMENT_CALENDAR_EVENTS_TYPES,
  TOURNAMENT_STATUS_MAP,
  type TournamentRecord,
} from '@gameplay-sdk';
import { useEffect } from 'react';
import { MILLISEC_IN_A_MIN } from '@/constants/timing';
import { getUserSummary } from '@/core/api/userApi';
import { parseTournamentDisplayName } from '@/foundation/gameNames';
import { quietly } from '@/foundation/http/followRequest';
import { repeatInFront } from '@/foundation/repeatInFront';
import ResourceController, { formatText } from '@/locale';
import { setInfoModalVisibility } from '@/overlays/overlayActions';
import { isCalendarInTournamentsEnabled } from '@/sdk-host/featureGates';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { store, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { isCalendarPermitted } from '../calendar/calendarPermission';
import { forgetInCalendar } from '../calendar/reminders';
import { followEntries } from './followEntries';
import { changeEntries, keptEntries } from './keptEntries';

const wasPaid = (tournament: TournamentRecord): boolean => {
  const { cash = 0, ticket } = entryOf(tournament);
  return cash > 0 || ticket !== undefined;
};

function messageOf({ status, displayName }: TournamentRecord): string {
  const isCalledOff = status > TOURNAMENT_STATUS_MAP.CLOSED;
  const key = `Tournament.Text.${isCalledOff ? 'CancelledEntryReturned' : 'NoSeatEntryReturned'}`;
  return formatText(ResourceController.get(key), parseTournamentDisplayName(displayName));
}

const calledOff = new Set<string>();

/** A reminder that registration opens would call the player to a tournament that nobody can enter. */
function forgetCalledOff(tournaments: Readonly<Record<string, TournamentRecord>>): void {
  for (const [id, { status }] of Object.entries(tournaments)) {
    if (status <= TOURNAMENT_STATUS_MAP.CLOSED || calledOff.has(id)) continue;
    calledOff.add(id);
    void forgetInCalendar(Number(id), TOURNAMENT_CALENDAR_EVENTS_TYPES.tournamentRegStarts);
  }
}

async function noteList(
  tournaments: Readonly<Record<string, TournamentRecord>>,
  isInGameplay: boolean,
): Promise<void> {
  forgetCalledOff(tournaments);
  // At a table places are given up. What comes back is noted in the lobby, which tells it.
  const isFollowed = ({ status }: TournamentRecord) =>
    !isInGameplay || status < TOURNAMENT_STATUS_MAP.REGISTRATION_CLOSED;
  const followed = Object.entries(tournaments).filter(([, tournament]) => isFollowed(tournament));
  const { before, now } = await changeEntries((known) =>
    followEntries(known, Object.fromEntries(followed)),
  );
  const returned = Object.entries(tournaments).filter(
    ([id]) => now[id] === 'returned' && before[id] !== 'returned',
  );
  if (returned.length === 0) return;
  // The phone must not call the player to what they don't play.
  const { tournamentGameStarts } = TOURNAMENT_CALENDAR_EVENTS_TYPES;
  for (const [id] of returned) void forgetInCalendar(Number(id), tournamentGameStarts);
  const paid = returned.map(([, tournament]) => tournament).filter(wasPaid);
  if (paid.length === 0) return;
  store.dispatch(getUserSummary()).catch(noop);
  const title = ResourceController.get('Global.Text.Note');
  void store.dispatch(setInfoModalVisibility(true, paid.map(messageOf).join('\n'), title));
}

const hasEntry = async (): Promise<boolean> => Object.values(await keptEntries()).includes('held');

/** Nothing more is heard of a tournament that was played, or that the list named only on another day. */
async function awaitsNews(): Promise<boolean> {
  const { tournamentsData } = store.getState().tournamentReducer;
  if (Object.keys(tournamentsData).length === 0) return hasEntry();
  const { CLOSED } = TOURNAMENT_STATUS_MAP;
  return Object.entries(await keptEntries()).some(
    ([id, entry]) => entry === 'held' && (tournamentsData[id]?.status ?? CLOSED) < CLOSED,
  );
}

const hasCalendar = async (): Promise<boolean> =>
  (await isCalendarInTournamentsEnabled()) && isCalendarPermitted();

/** The list is else read only while the player looks at it. */
async function readList(isAwaited: Promise<boolean>): Promise<void> {
  const sdk = (await isAwaited) ? await getRummyGameSDKInstance() : null;
  await quietly(() => sdk?.getTournaments());
}

const isWantedAtStart = async (): Promise<boolean> => (await hasEntry()) || hasCalendar();

/** Tells the player once when a tournament that they have entered is not played, or not by them. */
export function useReturnedEntries(): void {
  useEffect(() => {
    void readList(isWantedAtStart());
    return repeatInFront(() => void readList(awaitsNews()), MILLISEC_IN_A_MIN);
  }, []);
  const tournaments = useAppSelector((state) => state.tournamentReducer.tournamentsData);
  const isInGameplay = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  useEffect(() => void noteList(tournaments, isInGameplay), [tournaments, isInGameplay]);
}
