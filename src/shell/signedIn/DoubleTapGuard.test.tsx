/*
 * Mounts the guard twice on a focused screen with nothing to go back to, and moves a fake clock
 * instead of waiting.
 */
import { act, render, screen } from '@testing-library/react-native';
import { HASTY_TAPS_MS } from '@/foundation/hastyTaps';
import { DoubleTapGuard } from './DoubleTapGuard';

jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useNavigation: () => ({ canGoBack: () => false }),
}));

const isGuarded = () => screen.queryByTestId('double-tap-guard') !== null;

it('keeps the second tap of whoever leaves a table from the lobby that comes', () => {
  // Must come before the render, whose effect sets the timer.
  jest.useFakeTimers();
  render(<DoubleTapGuard>{null}</DoubleTapGuard>);
  // The app has just been opened: nobody has tapped on anything.
  expect(isGuarded()).toBe(false);
  screen.unmount();

  render(<DoubleTapGuard>{null}</DoubleTapGuard>);
  expect(isGuarded()).toBe(true);
  // Inside act, so that what the timer changes is drawn before the next look.
  act(() => jest.advanceTimersByTime(HASTY_TAPS_MS));
  expect(isGuarded()).toBe(false);
  jest.useRealTimers();
});
