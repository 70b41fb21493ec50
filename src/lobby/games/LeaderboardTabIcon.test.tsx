/*
 * Checks in which runs of the app the icon swings, and what brings it to rest. Each case prepares
 * the stored counter, mounts the icon on fake timers and looks for the text that stands in for the
 * animation.
 */
import { act, render, screen } from '@testing-library/react-native';
import { GUIElementsController } from '@/overlays/GUIElementsController';
import { storage } from '@/platform/storage';
import { LeaderboardTabIcon } from './LeaderboardTabIcon';

jest.mock('@/platform/animation', () => {
  const { Text } = jest.requireActual('react-native');
  return { Animation: () => <Text>swings</Text>, prepareAnimations: async () => {} };
});

const key = 'GAMEPLAY_LEADERBOARD_AS_COUNTER';

// The icon sets this flag on a shared instance when it swings. Left set, it would keep the icon
// still in the tests that follow.
beforeEach(() => {
  jest.useFakeTimers();
  GUIElementsController.getInstance().setGUIElementDisability('LEADERBOARD_TAB', false);
});
afterEach(() => jest.useRealTimers());

async function start(isSelected = false) {
  render(<LeaderboardTabIcon isSelected={isSelected} />);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  return screen.queryByText('swings') !== null;
}

it.each([
  ['the first run', null, true, '1'],
  ['the fourth run', '3', true, '4'],
  ['later runs', '4', false, '4'],
])('in %s', async (_run, stored, swings, kept) => {
  // A stored 3 still swings and becomes 4, while a stored 4 is over the limit and stays as it is.
  if (stored) await storage.setItem(key, stored);
  else await storage.removeItem(key);
  expect(await start()).toBe(swings);
  expect(await storage.getItem(key)).toBe(kept);
  // A second mount in the same run stays still, whatever the counter says, because the flag is now
  // set.
  expect(await start()).toBe(false);
});

it('comes to rest when nobody heeds it', async () => {
  await storage.removeItem(key);
  expect(await start()).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(screen.queryByText('swings')).toBeNull();
});

it('is still once the tab is found', async () => {
  await storage.removeItem(key);
  expect(await start(true)).toBe(false);
});
