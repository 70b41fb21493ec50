/*
 * Checks when an offer window counts as open, with the clock frozen at now. Both limits are
 * exclusive: a window that starts or ends at exactly that moment is closed.
 */
import { isWindowOpen } from './addCashUrgency';

const now = Date.UTC(2027, 0, 4, 12);
const hour = 3_600_000;

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

it.each([
  ['open while it runs', { start: now - hour, end: now + hour }, true],
  ['closed at its end', { start: now - hour, end: now }, false],
  ['closed at its start', { start: now, end: now + hour }, false],
  ['closed when nothing is stored', { start: 0, end: 0 }, false],
  ['closed until it was read', {}, false],
])('an offer is %s', (_what, window, isOpen) => {
  expect(isWindowOpen(window)).toBe(isOpen);
});
