import { readServerClock, serverNow } from './serverClock';

const second = 1000;
const day = 86_400 * second;
/** When the server writes its answers, half a second after the full one that they name. */
const server = Date.UTC(2026, 11, 24, 12, 0, 0, 500);

/** Asks on a phone whose clock is ahead by so much; the answer takes as long again to come back. */
function ask(ahead: number, trip = 50, writtenAt = server) {
  jest.setSystemTime(writtenAt + ahead + trip);
  readServerClock(new Date(writtenAt).toUTCString(), writtenAt + ahead - trip);
  return serverNow() - (writtenAt + trip);
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['is right', 0],
  ['is a day ahead', day],
  ['is a day behind', -day],
  ['has been set right since', 0],
])("tells the server's time on a phone whose clock %s", (_how, ahead) => {
  const error = ask(ahead);
  expect(error).toBeLessThanOrEqual(0);
  expect(error).toBeGreaterThan(-second);
});

it('comes closer with each answer, and an answer that was long on its way changes nothing', () => {
  ask(day);
  for (let tenth = 0; tenth < 10; tenth++) ask(day, 50, server + tenth * 1100);
  const error = ask(day);
  expect(Math.abs(error)).toBeLessThanOrEqual(200);
  expect(ask(day, 4000)).toBe(error);
});

it('goes on as before without a time to read', () => {
  const error = ask(day);
  readServerClock(null, server);
  readServerClock('soon', server);
  expect(ask(day)).toBe(error);
});
