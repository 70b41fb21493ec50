/*
 * Runs `followEntries` over a table of cases, each with one listed tournament and what was known
 * of its entry before. A second entry that the list doesn't name is there in each case and must
 * come through unchanged.
 */
import type { TournamentRecord } from '@gameplay-sdk';
import { type Entries, followEntries } from './followEntries';

/**
 * Waitlist positions: below 0 the player is not in, 0 and above they are, with a seat or waiting
 * for one.
 */
const out = -1;
const seat = 0;
const waiting = 2;

// Each row holds the case, the entry before, the tournament's status, the waitlist position and
// the entry expected after. Status 7 lies above `CLOSED` and so means called off, while 6 is
// played.
it.each([
  ['the player enters', undefined, 3, seat, 'held'],
  ['the player gives up the place', 'held', 3, out, undefined],
  ['others enter', undefined, 4, out, undefined],
  ['it is called off', 'held', 7, seat, 'returned'],
  ['it was called off while the app was closed', undefined, 7, seat, 'returned'],
  ['the player’s state is barred before the start', 'held', 4, out, 'returned'],
  ['no seat has become free', 'held', 5, out, 'returned'],
  ['the player waits for a seat', 'held', 3, waiting, 'held'],
  ['the return is known', 'returned', 7, seat, 'returned'],
  ['it was played', 'held', 6, seat, 'held'],
  ['nobody tells the place', 'held', 5, undefined, 'held'],
] as const)('an entry when %s', (_when, before, status, waitlistPosition, expected) => {
  const known: Entries = before ? { 7: before, 8: 'held' } : { 8: 'held' };
  const tournament = { status, userStatus: { waitlistPosition } } as TournamentRecord;
  const now = followEntries(known, { 7: tournament });
  // An expected `undefined` spreads to nothing, so tournament 7 must then have no entry.
  expect(now).toEqual({ ...(expected && { 7: expected }), 8: 'held' });
});
