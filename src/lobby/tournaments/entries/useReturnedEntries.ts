import {
  entryOf,
  TOURNAMENT_CALENDAR_EVENTS_TYPES,
  TOURNAMENT_STATUS_MAP,
  type TournamentRecord,
} from '@gameplay-sdk';
import { useEffect } from 'react';
import { getUserSummary } from '@/core/api/userApi';
import { parseTournamentDisplayName } from '@/foundation/gameNames';
import { quietly } from '@/foundation/http/followRequest';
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

async function noteList(tournaments: Readonly<Record<string, TournamentRecord>>): Promise<void> {
  const { before, now } = await changeEntries((known) => followEntries(known, tournaments));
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

/** The list is else read only while the player looks at it. */
async function readList(): Promise<void> {
  const entries = Object.values(await keptEntries());
  const isAwaited =
    entries.includes('held') ||
    ((await isCalendarInTournamentsEnabled()) && (await isCalendarPermitted()));
  const sdk = isAwaited ? await getRummyGameSDKInstance() : null;
  await quietly(() => sdk?.getTournaments());
}

/** Tells the player once when a tournament that they have entered is not played, or not by them. */
export function useReturnedEntries(): void {
  useEffect(() => void readList(), []);
  const tournaments = useAppSelector((state) => state.tournamentReducer.tournamentsData);
  useEffect(() => void noteList(tournaments), [tournaments]);
}
