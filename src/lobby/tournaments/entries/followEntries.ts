import { TOURNAMENT_STATUS_MAP, type TournamentRecord } from '@gameplay-sdk';

const { REGISTRATION_CLOSED, IN_PROGRESS, CLOSED } = TOURNAMENT_STATUS_MAP;

/** A player's entries by tournament: those that hold, and those that were given back. */
export type Entries = Readonly<Record<string, 'held' | 'returned'>>;
type Entry = Entries[string] | undefined;

/** More than a player has in a day. */
const MOST_ENTRIES = 50;

function entryNow({ status, userStatus }: TournamentRecord, before: Entry): Entry {
  const isIn = userStatus?.waitlistPosition >= 0;
  if (before === 'returned') return before;
  if (status > CLOSED) return isIn || before ? 'returned' : undefined;
  if (isIn) return 'held';
  if (userStatus?.waitlistPosition === undefined) return before;
  // Until registration ends, whoever is no longer in has given up the place.
  const isTooLate = status === REGISTRATION_CLOSED || status === IN_PROGRESS;
  return before && isTooLate ? 'returned' : undefined;
}

/** What has become of the player's entries by the latest list of tournaments. */
export function followEntries(
  before: Entries,
  tournaments: Readonly<Record<string, TournamentRecord>>,
): Entries {
  const listed = Object.entries(tournaments).map(([id, tournament]): [string, Entry] => [
    id,
    entryNow(tournament, before[id]),
  ]);
  const entries = Object.entries<Entry>({ ...before, ...Object.fromEntries(listed) });
  return Object.fromEntries(
    entries.filter((entry): entry is [string, Entries[string]] => !!entry[1]).slice(-MOST_ENTRIES),
  );
}
