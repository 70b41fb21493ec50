/** @jest-environment jsdom */
import { readPosition } from './index.web';

it('gives up in time though the browser still waits for the permission', async () => {
  jest.useFakeTimers();
  const getCurrentPosition = jest.fn();
  Object.assign(navigator, { geolocation: { getCurrentPosition } });

  const position = readPosition({ timeout: 3000 });
  const outcome = expect(position).rejects.toThrow('The position took too long');
  await jest.advanceTimersByTimeAsync(3000);
  await outcome;
});
