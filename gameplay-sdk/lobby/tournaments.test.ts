/*
 * Checks the tournament helpers of the lobby with plain values, with no store and nothing drawn.
 * No case hands over a reader of texts, so the expected English comes from the SDK's own locale.
 * Filters are known by their place in the list, so the order of the arrays decides the expected
 * numbers.
 */
import type { TournamentFilter, TournamentRecord } from '../store/records/tournaments';
import {
  getEmptyTournamentFilterDescriptionAndAction,
  getImageAndMessageFromFooterMessage,
  getSitAndGoTimeContainerStrings,
  getTournamentsOrderedByFilter,
  getTrnPrizeTypeFromAmtAndAmtString,
} from './tournaments';

/**
 * The cast lets a case use any text as a type, even one such as FREE that has no texts of its own.
 */
const filter = (type: string) => {
  const filterType = type as TournamentFilter['filterType'];
  return { filterType, filterDisplayName: type };
};

it('lists a tournament under every filter that it names', () => {
  const tournaments = {
    1: { filters: ['REG_OPEN', 'UPCOMING'] },
    2: { filters: ['UPCOMING', 'MY_JOINED'] },
    3: {},
  } as unknown as Record<string, TournamentRecord>;
  const filters = [filter('UPCOMING'), filter('REG_OPEN')];
  // Id 9 has no record and 3 names no filter, so both drop out quietly. Under UPCOMING 2 stays
  // ahead of 1, because the given order is kept and not sorted.
  expect(getTournamentsOrderedByFilter([2, 9, 1, 3], tournaments, filters)).toEqual({
    0: [2, 1],
    1: [1],
  });
});

it('sends the player on from an empty filter', () => {
  const filters = [filter('ALL'), filter('MY_JOINED'), filter('REG_OPEN')];
  const texts = (place: number) =>
    Object.values(getEmptyTournamentFilterDescriptionAndAction(filters, place));
  expect(texts(0)).toEqual(['Stay tuned!', 'Soon we should have a new tournament for you.', '', 0]);
  expect(texts(1)).toEqual([
    'You have not joined any tournament.',
    'Click on JOIN NOW tab to start joining.',
    'Join Now',
    2,
  ]);
  // REG_OPEN sends the player to UPCOMING, which is not in this list, so the search gives -1. A
  // place past the end, such as 3, gives empty texts and 0 instead.
  expect(texts(2).at(-1)).toBe(-1);
  expect(texts(3)).toEqual(['', '', '', 0]);
  expect(getEmptyTournamentFilterDescriptionAndAction([filter('FREE')], 0).description).toBe('');
});

// With a text, 0 means a ticket alone, but a missing amount still counts as cash and ticket.
it.each([
  [0, 'Ticket', 2],
  [500, 'Ticket', 3],
  [undefined, 'Ticket', 3],
  [500, '', 1],
  [-1, '', -1],
  [undefined, undefined, -1],
])('knows what kind of prize %p and %p make', (amount, text, type) => {
  expect(getTrnPrizeTypeFromAmtAndAmtString(amount, text)).toBe(type);
});

// Only the first two pieces are used, so the x is dropped. Without a separator even the message is
// null.
it.each([
  ['Win big###http://cup.png###x', 'Win big', 'http://cup.png'],
  ['###http://cup.png', null, 'http://cup.png'],
  ['Win big', null, null],
])('splits the footer "%s"', (footer, message, image) => {
  expect(getImageAndMessageFromFooterMessage(footer)).toEqual({ message, image });
});

// Status 1 has no texts and stays blank, while 7 lies above the closed status and so reads as
// cancelled.
it.each([
  [1, '', ''],
  [2, 'Upcoming', 'Starts when full'],
  [4, 'Reg. Ended', 'Tourney full'],
  [7, 'Cancelled', ''],
])('words status %p', (status, infoText, infoSubText) => {
  expect(getSitAndGoTimeContainerStrings(status)).toEqual({ infoText, infoSubText });
});
