/*
 * Tests how a position is read and how the location popup settles its promise. The platform, the
 * store and the selector are mocked: the configuration goes in through the selector, and what
 * comes out is seen in the arguments of `readPosition` and in the payload sent to the store.
 */
import { gressoClient } from '@/core/services/gressoClient';
import { dispatchToStore } from '@/core/storeHolder';
import { readPosition } from '@/platform/position';
import { getAppLocationConfigFromStore } from '@/store/selectors';
import { GetLocation, getUserLocationPermissionResponse } from './position';

jest.mock('@/platform/position', () => ({ readPosition: jest.fn() }));
jest.mock('@/core/storeHolder', () => ({ dispatchToStore: jest.fn() }));
jest.mock('@/store/selectors', () => ({ getAppLocationConfigFromStore: jest.fn() }));

/**
 * The two sets of options differ in each value, so a row shows which set was used. The null stands
 * for an option left open, which must reach the platform as undefined.
 */
const config = {
  enableHighAccuracy: true,
  timeout: 25000,
  maximumAge: null,
  forceLocationManager: false,
  useRecursionFlow: true,
  delayInRecursionFlow: 100,
  recursionFlowConfig: {
    enableHighAccuracy: false,
    timeout: 9000,
    maximumAge: 60000,
    forceLocationManager: true,
  },
};

// The last row has no options for a second try, so it falls back to the first ones and their
// timeout of 25000.
it.each([
  ['first try', config, false, { timeout: 25000, maximumAge: undefined }],
  ['second try', config, true, { timeout: 9000, maximumAge: 60000, forceLocationManager: true }],
  [
    'second try without options',
    { ...config, recursionFlowConfig: null },
    true,
    { timeout: 25000 },
  ],
])('%s', async (_which, configured, isRetry, expected) => {
  jest.mocked(getAppLocationConfigFromStore).mockReturnValue(configured as typeof config);
  await GetLocation(isRetry);
  expect(readPosition).toHaveBeenLastCalledWith(expect.objectContaining(expected));
});

it('a failure is counted for the flow that asked, and told', async () => {
  const count = jest.spyOn(gressoClient, 'getLocationFailed').mockReturnValue();
  jest.mocked(getAppLocationConfigFromStore).mockReturnValue(config);
  jest.mocked(readPosition).mockRejectedValue(new Error('No signal'));
  await expect(GetLocation(false, 11)).rejects.toThrow('No signal');
  await expect(GetLocation()).rejects.toThrow('No signal');
  // The first call names flow 11; the second names none and is counted under the default, 1.
  expect(count.mock.calls).toEqual([[11], [1]]);
});

interface Prompt {
  resolveLocationPermission(): void;
  rejectLocationPermission(reason?: string): void;
}

/**
 * The payload is the second argument of the latest dispatch, so this gives the newest popup that
 * was really opened.
 */
const shownPrompt = () => jest.mocked(dispatchToStore).mock.lastCall?.[1] as Prompt;

it('a prompt settles when it is answered, closed, replaced or has nothing to show', async () => {
  // Opening the popup of type 2 rejects this one. Type 0 then rejects before it dispatches or
  // touches the waiting popup, so `shownPrompt` still finds type 2 and can resolve it.
  const replaced = getUserLocationPermissionResponse({ type: 1, screenName: 'addCash' });
  const answered = getUserLocationPermissionResponse({ type: 2 });
  await expect(getUserLocationPermissionResponse({ type: 0 })).rejects.toThrow();
  await expect(replaced).rejects.toThrow('locationModalClosed');
  shownPrompt().resolveLocationPermission();
  await expect(answered).resolves.toBe(true);

  const closed = getUserLocationPermissionResponse({ type: 4 });
  shownPrompt().rejectLocationPermission('locationModalClosed');
  await expect(closed).rejects.toThrow('locationModalClosed');
});
