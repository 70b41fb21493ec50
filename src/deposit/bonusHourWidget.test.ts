/*
 * Checks which button the widget gets for each state of a bonus-hour quest. The clock is frozen
 * and quest times are set relative to it, so the half-hour and two-hour cases fall on either side
 * of the limit for "Play Now".
 */
import { modifyBonusHourWidget } from './bonusHourWidget';

const now = new Date(2026, 11, 17, 21, 5);
const inMinutes = (minutes: number) => new Date(now.getTime() + minutes * 60_000).toISOString();

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

/**
 * A quest lasts 60 minutes: a start of -10 leaves 50 to run, and -70 puts the end 10 minutes in
 * the past.
 */
const quest = (status: number, startsIn: number, progress = 0) => ({
  status,
  activationTime: inMinutes(startsIn),
  expiryTime: inMinutes(startsIn + 60),
  progress: { value: progress },
});

it.each([
  ['Go To Lobby', 'that is not there', undefined, '35'],
  ['Play Now', 'in half an hour', quest(1, 30), '34'],
  ['Go To Lobby', 'in two hours', quest(1, 120), '35'],
  ['Play Now', 'running', quest(3, -10), '34'],
  ['Claim Now', 'earned', quest(4, -70, 12), '36'],
  ['Go To Lobby', 'ended without earnings', quest(4, -70), '35'],
  ['Go To Lobby', 'claimed', quest(5, -70, 12), '35'],
])('"%s" for a bonus hour %s', (ctaText, _when, current, ctaLink) => {
  expect(modifyBonusHourWidget({ id: 7 }, current)).toMatchObject({ id: 7, ctaText, ctaLink });
});
