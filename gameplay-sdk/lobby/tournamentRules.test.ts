/*
 * Checks the rules for tournaments as tables of cases, and the lock on errands with a fake clock.
 * Each case starts from one default record and changes only the facts it is about, so a change to
 * a default shifts the meaning of many rows. The rules are pure functions of record and time; the
 * errands keep state in their module, which lasts from test to test.
 */
import type { TournamentRecord } from '../store/records/tournaments';
import { beginErrand } from './tournamentErrands';
import { entryLeftOrPaid, entryText, phaseOf, stepOf, ticketUseOf } from './tournamentRules';

/**
 * A fixed time is enough for the phases, because phaseOf takes the time as an argument.
 */
const now = new Date('2026-01-05T14:00:00Z').getTime();
const hour = 3_600_000;

/**
 * By default registration is open for another hour, 6 of 10 seats are free, the entry is 50 in
 * cash and the player is not registered. The place follows the waiting list: -1 is out, 0 has a
 * seat, above 0 waits. The facts are spread last and so override any default.
 */
const tournament = (facts: Partial<TournamentRecord> = {}, place = -1, isEliminated = false) =>
  ({
    status: 3,
    entryFee: 50,
    entryFeeString: 'T50',
    entryFeeType: 1,
    totalPlayers: 10,
    registeredPlayers: 4,
    registrationStartsAt: now - hour,
    registrationEndsAt: now + hour,
    startsAt: now + 2 * hour,
    userStatus: { waitlistPosition: place, isEliminated },
    ...facts,
  }) as TournamentRecord;

/**
 * As many players as the 10 places of the default record, so no seat is free.
 */
const full = { registeredPlayers: 10 };

// The last two columns are the steps on a card and in the details. They part for a registered
// player while registration is open, who can withdraw only in the details, and for a closed
// tournament.
it.each([
  ['is announced', tournament({ status: 1 }), undefined, undefined],
  ['is coming up', tournament({ status: 2 }), 'remind', 'remind'],
  ['has free seats', tournament(), 'join', 'join'],
  ['is full', tournament(full), 'joinWaitlist', 'joinWaitlist'],
  ['has no price', tournament({ entryFee: undefined }), undefined, undefined],
  ['has a seat for the player', tournament(full, 0), 'joined', 'withdraw'],
  ['has the player waiting', tournament(full, 3), 'waitlisted', 'withdraw'],
  ['starts without who waited', tournament({ status: 4 }, 3), 'missed', 'missed'],
  ['starts with the player', tournament({ status: 4 }, 0), 'joined', 'joined'],
  ['is played by others', tournament({ status: 5 }), 'missed', 'missed'],
  ['is played by the player', tournament({ status: 5 }, 0), 'enter', 'enter'],
  ['is lost', tournament({ status: 5 }, 0, true), 'eliminated', 'eliminated'],
  ['is over', tournament({ status: 6 }, 0), 'viewWinners', 'over'],
  ['is called off', tournament({ status: 9 }, 0), 'over', 'over'],
])('a tournament that %s offers what can be done', (_how, record, onCard, inDetails) => {
  expect([stepOf(record, false), stepOf(record, true)]).toEqual([onCard, inDetails]);
});

const words = { entry: 'Buy-In', free: 'Buy-In Free' };
/**
 * Only counts where the player is in: entryLeftOrPaid and ticketUseOf both look at the place as
 * well.
 */
const used = { userJoiningDetails: { ticketUsed: true } };

// Type 1 takes cash, 2 a ticket and 3 either. Place 2 counts as in only during registration; with
// status 5 the same place shows both ways again.
it.each([
  ['money', tournament(), 'Buy-In ₹50'],
  ['nothing', tournament({ entryFee: 0 }), 'Buy-In Free'],
  ['a ticket', tournament({ entryFeeType: 2 }, 0), 'Buy-In T50'],
  ['either', tournament({ entryFeeType: 3 }), 'Buy-In ₹50 / T50'],
  ['what was paid in money', tournament({ entryFeeType: 3 }, 0), 'Buy-In ₹50'],
  ['what was paid by ticket', tournament({ entryFeeType: 3, ...used }, 2), 'Buy-In T50'],
  [
    'either, once waiting was in vain',
    tournament({ entryFeeType: 3, status: 5 }, 2),
    'Buy-In ₹50 / T50',
  ],
])('names as the entry %s', (_what, record, text) => {
  expect(entryText(entryLeftOrPaid(record), words)).toBe(text);
});

// A ticket at hand is "possible" only before the player registers, so place 0 without a used
// ticket gives nothing. In the last row the default cash-only entry rules it out.
it.each([
  ['can still be used', tournament({ entryFeeType: 3, ticketPresent: true }), 'possible'],
  [
    'is kept by who paid in money',
    tournament({ entryFeeType: 3, ticketPresent: true }, 0),
    undefined,
  ],
  ['was used', tournament({ entryFeeType: 2, status: 5, ...used }, 0), 'done'],
  ['is no way in', tournament({ ticketPresent: true }), undefined],
])('tells when a ticket %s', (_when, record, use) => {
  expect(ticketUseOf(record)).toBe(use);
});

const sitAndGo = { isSitAndGo: true };

// The text ends in "In" for a moment ahead and in "At" for one gone by, as in the second row,
// where the default opening was an hour ago. A full sit-and-go has 0 seats and takes the singular
// text, since only more than 1 takes the plural.
it.each([
  [
    'opens soon',
    { status: 2, registrationStartsAt: now + hour },
    'registrationStartsIn',
    now + hour,
  ],
  ['should be open', { status: 2 }, 'registrationStartsAt', now - hour],
  ['is open', {}, 'registrationEndsIn', now + hour],
  ['is about to start', { status: 4 }, 'gameStartsIn', now + 2 * hour],
  ['fills up', sitAndGo, 'XSeatsLeft', undefined],
  ['is full', { ...sitAndGo, registeredPlayers: 10 }, 'XSeatLeft', undefined],
  ['is played', { status: 5 }, 'inProgress', undefined],
  ['is called off', { status: 7 }, 'cancelled', undefined],
])('tells of one that %s what comes next', (_how, facts, text, moment) => {
  // A partial match: the tone is not compared, and the moment only where the row gives one.
  expect(phaseOf(tournament(facts), now)).toMatchObject({ text, ...(moment && { moment }) });
});

it('lets one errand run for a tournament, and lets no double tap begin another', () => {
  // Must come before the first errand, whose start time and later timeout have to run on the same
  // fake clock.
  jest.useFakeTimers();
  const end = beginErrand(7, 'join');
  // The lock is per tournament: 7 is refused while its join runs, and 8 is free to begin.
  expect([beginErrand(7, 'withdraw'), beginErrand(8, 'join')]).toEqual([
    undefined,
    expect.any(Function),
  ]);
  // Ending only schedules the release. No fake time has passed since the start, so the whole
  // waiting time is still ahead and the next attempt is refused.
  end?.();
  expect(beginErrand(7, 'withdraw')).toBeUndefined();
  // Has to be at least HASTY_TAPS_MS, or the release would not have run yet.
  jest.advanceTimersByTime(500);
  expect(beginErrand(7, 'withdraw')).toBeDefined();
  jest.useRealTimers();
});
