/*
 * Tests the time helpers at the edges where their wording or their day changes. The clock stands
 * still at `now` for each test, so texts that depend on the present can be compared exactly, and
 * real timers come back afterwards. Dates without an offset are in the phone's time zone, while
 * the cases about the servers' day carry +05:30 and so give the same result in any zone.
 */
import * as time from './time';

/**
 * Months count from 0, so 11 is December. The 400 milliseconds are there for the test that drops
 * what lies below a second.
 */
const now = new Date(2026, 11, 17, 21, 5, 0, 400);
const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;
const day = 24 * hour;

const fromNow = (milliseconds: number) => new Date(now.getTime() + milliseconds).toISOString();

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

// Differences are cut to whole units: 119 minutes is one whole hour, which still reads in minutes,
// while 125 minutes becomes 2h and 125 % 60 = 5m. An end before the start has no `diffDays`.
it.each([
  ['seconds count as no minute', 30 * second, { title: '0m', diffDays: 0 }],
  ['this very moment', 0, { title: '0m', diffDays: 0 }],
  ['minutes up to two hours', 119 * minute, { title: '119m', diffDays: 0 }],
  ['hours and minutes', 2 * hour + 5 * minute, { title: '2h:5m', diffDays: 0 }],
  ['one day', day + 3 * hour, { title: '1 day', diffDays: 1 }],
  ['days', 30 * day, { title: '30 days', diffDays: 30 }],
  ['a year', 400 * day, { title: '1 years', diffDays: 400 }],
  ['over', -second, { title: 'EXPIRED', expiryDate: '17 Dec 2026' }],
])('time left: %s', (_why, ahead, expected) => {
  expect(time.getTimeDiff('current', fromNow(ahead))).toEqual(expected);
});

it.each([
  ['no end', ''],
  ['a number', 5 as unknown as string],
  ['no date', 'soon'],
])('an end that is unknown has not expired: %s', (_why, end) => {
  expect(time.getTimeDiff('current', end)).toEqual({ title: '--h:--m', diffDays: 0 });
});

// The first column is how far back the start lies, so the negative row is a start 5 seconds ahead,
// which gives no text. Half a second counts as 0 seconds and still reads "a sec ago".
it.each([
  [0.5 * second, 'a sec ago'],
  [45 * second, '45 secs ago'],
  [61 * second, '1 min ago'],
  [59 * minute, '59 mins ago'],
  [hour + 59 * minute, '1 hr ago'],
  [25 * hour, '1 day ago'],
  [2 * 365 * day + day, '2 years ago'],
  [-5 * second, ''],
])('%d ms back reads "%s"', (back, expected) => {
  expect(time.getPastTimeDiff(fromNow(-back), 'current')).toBe(expected);
});

// Zero is a real moment and must not be taken for a missing one; undefined stands for now, and a
// text that is no date gives the empty text.
it.each([
  ['now', undefined, undefined, '09:05 pm, 17 Dec 2026'],
  ['1970, not now', 0, 'YYYY', '1970'],
  ['short time', now, 'LT', '9:05 PM'],
  ['ordinal day', now, 'MMM Do LT', 'Dec 17th 9:05 PM'],
  ['no date', 'soon', 'LT', ''],
])('formats %s', (_what, moment, pattern, expected) => {
  expect(time.modifyToFormat(moment, pattern)).toBe(expected);
});

// One millisecond is taken off the end first: midnight falls back to 27 Dec, a second past
// midnight stays on 28 Dec.
it.each([
  ['at midnight', '2026-12-28T00:00:00+05:30', '27 Dec'],
  ['a moment later', '2026-12-28T00:00:01+05:30', '28 Dec'],
])('names the last day of what ends %s', (_when, end, expected) => {
  expect(time.formatLastDay(end, 'DD MMM')).toBe(expected);
});

// Midnight itself belongs to the new day, so the next one is then a full 24 hours away and not the
// same moment.
it.each([
  ['a second before midnight', '2026-12-27T23:59:59+05:30', '2026-12-28T00:00+05:30', '27 Dec'],
  ['at midnight', '2026-12-28T00:00:00+05:30', '2026-12-29T00:00+05:30', '28 Dec'],
])("the servers' day is India's %s, wherever the phone believes to be", (_when, at, end, day) => {
  jest.setSystemTime(Date.parse(at));
  expect(time.nextMidnight()).toBe(Date.parse(end));
  expect(time.formatFirstDay(at, 'DD MMM')).toBe(day);
});

it('writes clock times and days as screens show them', () => {
  expect(time.modifyToWeekdayTimeFormat(now.getTime())).toBe('Thu 9:05 PM');
  // Here 0 counts as no time, unlike in `modifyToFormat`, where it is 1970.
  expect(time.modifyToWeekdayTimeFormat(0)).toBe('');
  expect(time.formatTimeInAMPM(new Date(2026, 0, 1, 0, 7))).toBe('12:07 AM');
  expect(time.formatTimeInAMPM(new Date(2026, 0, 1, 12, 0))).toBe('12:00 PM');
  // 11, 12 and 13 take "th" although they end in 1, 2 and 3; 21, 22 and 23 do not.
  expect(
    [1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 31].map((d) => time.getOrdinalDate(new Date(2026, 0, d))),
  ).toEqual(['1st', '2nd', '3rd', '4th', '11th', '12th', '13th', '21st', '22nd', '23rd', '31st']);
  expect(time.getFromToDate('2026-02-28T00:00+05:30', '2026-03-03T23:59+05:30')).toBe(
    '28th to 3rd March',
  );
});

it('drops what lies below a second', () => {
  expect(time.getTimeInMilliseconds(now)).toBe(now.getTime() - 400);
  expect(time.getTimeInMilliseconds()).toBe(now.getTime() - 400);
});

// Both sides that are missing or unreadable take the same present, so `now` against no expiry is a
// tie, and a tie is not after. One millisecond is enough to be later.
it.each([
  ['now after no expiry', now, '', false],
  ['no date after now', '', now, false],
  ['itself', now, now, false],
  ['later', fromNow(1), now, true],
])('is after: %s', (_why, a, b, expected) => {
  expect(time.isDateAfter(a, b)).toBe(expected);
});

it('reads the text of a date picker', () => {
  expect(time.convertDDMMYYYYToJSDate('05/11/1990')).toEqual(new Date(1990, 10, 5));
  // A day that the month lacks rolls over: February 2001 has 28 days, so the 31st becomes 3 March.
  expect(time.convertDDMMYYYYToJSDate('31/02/2001')).toEqual(new Date(2001, 2, 3));
  expect(['05/11', '', 'a/b/c'].map(time.convertDDMMYYYYToJSDate)).toEqual(['', '', '']);
});
