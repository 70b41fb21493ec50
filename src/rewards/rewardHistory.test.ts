/*
 * Pins down into which section each bonus or ticket falls, how the sections are laid out as grid
 * cells, and from which date rewards are shown. The layout tests reduce each cell to its title or
 * id, so that a whole grid can be compared as one flat list.
 */
import {
  getActiveTickets,
  getOldestTicketRewardDate,
  SortedVQBonusArray,
  sortedTicketsArray,
} from './rewardHistory';

/**
 * Both dates lie so far from today that the outcome doesn't hang on when the tests run.
 */
const past = '2020-01-01T00:00:00.000Z';
const future = '2999-01-01T00:00:00.000Z';

/**
 * The total is fixed at 50, so a released amount of 50 means all of it and 20 means a part.
 */
const bonus = (id: number, released: number, isActive: boolean, expiry: string) => ({
  id,
  releasedAmount: released,
  totalAmount: 50,
  isActive,
  expiry,
});

/** Titles and fillers by name, records by id. */
const layout = (rows: ({ header: string } | { id: number })[]) =>
  rows.map((row) => ('header' in row ? row.header : row.id));

it.each([
  ['Active', 'in use', bonus(1, 20, true, future)],
  ['Missed', 'nothing released in time', bonus(1, 0, false, past)],
  ['Missed', 'still marked as in use', bonus(1, 0, true, past)],
  ['Claimed', 'some released in time', bonus(1, 20, false, past)],
  ['Claimed', 'all released', bonus(1, 50, false, future)],
  ['Upcoming', 'still to come', bonus(1, 0, false, future)],
  ['Upcoming', 'without end', bonus(1, 0, false, '')],
])('%s: a bonus %s', (section, _which, entry) => {
  // With a single bonus only its own section is laid out, so the first cell is that section's
  // title.
  expect(layout(SortedVQBonusArray({ bonuses: [entry] }))[0]).toBe(section);
});

it('every section of bonuses starts on a row of its own', () => {
  const upcoming = [1, 2, 3].map((id) => bonus(id, 0, false, future));
  const claimed = [4, 5].map((id) => bonus(id, 50, false, future));
  // Three upcoming items leave half a row open and get a filler; two claimed ones don't. Claimed
  // bonuses come out reversed, 5 before 4.
  expect(layout(SortedVQBonusArray({ bonuses: [...upcoming, ...claimed] }))).toEqual([
    ...['Upcoming', 'EmptyUpcoming', 1, 2, 3, 'EmptyUpcomingSecond'],
    ...['Claimed', 'EmptyClaimed', 5, 4],
  ]);
  expect(SortedVQBonusArray()).toEqual([]);
});

const ticket = (id: number, status: number, expiryDate: string, type?: number) => ({
  id,
  status,
  expiryDate,
  type,
});

it('lists tournament tickets, and those without a kind, but no cash tickets', () => {
  const tickets = [
    ticket(1, 1, future, 2),
    ticket(2, 1, future),
    ticket(3, 1, future, 1),
    ticket(4, 2, past, 2),
    null,
    ticket(5, 1, future, 2),
    ticket(6, 1, past, 2),
  ];
  // Ticket 3 is a cash ticket, 4 is used and 6 has expired despite its active status.
  expect(getActiveTickets(tickets).map(({ id }) => id)).toEqual([5, 2, 1]);
  expect(layout(sortedTicketsArray(tickets))).toEqual([
    ...['Active', 'EmptyActive', 5, 2, 1, 'EmptyUpcomingSecond'],
    ...['Claimed', 'EmptyClaimed', 4, 'EmptyClaimedSecond'],
    ...['Missed', 'EmptyMissed', 6],
  ]);
});

it('rewards are shown from a month before the last one ends', () => {
  const tickets = [{ expiryDate: future }, { expiryDate: new Date(2027, 0, 31).toISOString() }];
  // Only the last ticket counts: 31 January less 30 days is 1 January. The date is built in local
  // time, so the time zone doesn't shift the day.
  expect(getOldestTicketRewardDate(tickets)).toBe('01 Jan 2027');
  expect(getOldestTicketRewardDate([])).toBe('');
  // A ticket without an end counts from now, so only the form of the date can be checked.
  expect(getOldestTicketRewardDate([{ expiryDate: '' }])).toMatch(/^\d\d \w{3} \d{4}$/);
});
