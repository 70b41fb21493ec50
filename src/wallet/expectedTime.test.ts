/*
 * Checks the expected arrival at ages on both sides of the two-hour and three-day limits; 72 hours
 * is the last age that still gets a date.
 */
import { expectedTime } from './expectedTime';

const hour = 3_600_000;

it.each([
  ['half an hour', 0.5, /^\d+:\d\d [AP]M \(2 hours\)$/],
  ['three hours', 3, /^27 Dec, /],
  ['three days', 72, /^27 Dec, /],
  ['longer', 73, /^never$/],
])('after %s the money of a withdrawal is expected by', (_age, hours, expected) => {
  // Without an offset the time is read as local, so the expected dates hold in any time zone.
  jest.useFakeTimers({ now: Date.parse('2026-12-24T12:00:00') + hours * hour });
  expect(expectedTime('2026-12-24T12:00:00', '2 hours') ?? 'never').toMatch(expected);
});
