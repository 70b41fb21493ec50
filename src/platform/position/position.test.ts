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
  ['stays silent', 'granted', undefined, standInPosition.latitude],
  ['finds one after its question', 'prompt', found, found.coords.latitude],
  ['may not tell', 'prompt', refusal, refusal.message],
])(
  'takes the stand-in position only where a browser has none: one that %s',
  async (_which, state, answer, expected) => {
    Object.assign(buildConfig, { standInPosition });
    const answersAt = answer ? Date.now() + 12_000 : Infinity;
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
      permissions: { query: async () => ({ state }) },
    });

    const outcome = readPosition({ timeout: 25_000 }).then(
      ({ coords }) => coords.latitude,
      ({ message }) => message,
    );
    await jest.advanceTimersByTimeAsync(25_000);
    expect(await outcome).toBe(expected);
  },
);
