/** @jest-environment jsdom */
import { buildConfig } from '../build/index.web';
import { type PositionOptions, readPosition } from './index.web';

const codes = { PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2, TIMEOUT: 3 };
const timeout = { ...codes, code: codes.TIMEOUT, message: 'Timeout expired' };
const refusal = { ...codes, code: codes.PERMISSION_DENIED, message: 'User denied Geolocation' };
const found = { coords: { latitude: 19.07, longitude: 72.87, accuracy: 20 }, timestamp: 0 };
const standInPosition = { latitude: 12.97, longitude: 77.59 };

beforeEach(() => jest.useFakeTimers());

it('gives up in time though the browser still waits for the permission', async () => {
  const getCurrentPosition = jest.fn();
  Object.assign(navigator, { geolocation: { getCurrentPosition } });

  const position = readPosition({ timeout: 3000 });
  const outcome = expect(position).rejects.toThrow('The position took too long');
  await jest.advanceTimersByTimeAsync(3000);
  await outcome;
});

it.each([
  ['stays silent', undefined, standInPosition.latitude, 1000],
  ['finds one after its question', found, found.coords.latitude, 12_400],
  ['may not tell', refusal, refusal.message, 12_400],
])(
  'takes the stand-in position only where a browser has none, and sooner once it was silent: one that %s',
  async (_which, answer, expected, withinMs) => {
    Object.assign(buildConfig, { standInPosition });
    let asksUntil = 0;
    let answersAt = Infinity;
    // As Chromium's, its time runs while its question is open.
    const getCurrentPosition = (
      onFound: jest.Mock,
      onFailed: jest.Mock,
      options: PositionOptions,
    ) => {
      const { timeout: longest = Infinity } = options;
      const wait = answersAt - Date.now();
      setTimeout(
        () => {
          if (wait > longest) onFailed(timeout);
          else if (answer === found) onFound(found);
          else onFailed(answer);
        },
        Math.min(wait, longest),
      );
    };
    Object.assign(navigator, {
      geolocation: { getCurrentPosition },
      permissions: {
        query: async () => ({ state: Date.now() < asksUntil ? 'prompt' : 'granted' }),
      },
    });
    const silence = readPosition();
    await jest.advanceTimersByTimeAsync(5000);
    await silence;

    if (answer) {
      asksUntil = Date.now() + 11_800;
      answersAt = Date.now() + 12_400;
    }
    const outcome = readPosition({ timeout: 25_000 }).then(
      ({ coords }) => coords.latitude,
      ({ message }) => message,
    );
    await jest.advanceTimersByTimeAsync(withinMs);
    expect(await Promise.race([outcome, 'still looking'])).toBe(expected);
  },
);
