/*
 * Checks what the player takes into a room across restarts of the app. Storage outlives
 * startAtTable while the store does not, which is how a restart is played; the permission module
 * is mocked and its answers come from systemAllows.
 */
import { checkPermission, requestPermission } from '@/platform/permissions';
import { storage } from '@/platform/storage';
import type { GameTableStateName } from '../../engine/protocol/enums';
import { explainPermissionsBy } from '../../host/permissions';
import { openTable, startStore } from '../../testing/store';
import { chooseMedia } from './ownMedia';
import { toggleOwn } from './turnMedia';

jest.mock('@/platform/permissions');

const explain = jest.fn(async () => {});
explainPermissionsBy(explain);

/** A new life of the app knows of the last one only what lies on the device. */
function startAtTable(currentState: GameTableStateName = 'new') {
  startStore();
  openTable({ common: { tableId: 7 }, currentState });
}

const isGranted = (answer: boolean) => (answer ? 'granted' : 'denied');
let systemAllows: Record<string, boolean>;

// Kept choices, grants and the count of explanations would otherwise leak from one test into the
// next.
beforeEach(async () => {
  await storage.multiRemove(await storage.getAllKeys());
  systemAllows = {};
  explain.mockReset();
  jest.mocked(checkPermission).mockImplementation(async (name) => isGranted(!!systemAllows[name]));
  // The system grants the microphone alone and remembers it, so later checks agree with the
  // answer.
  jest.mocked(requestPermission).mockImplementation(async (name) => {
    systemAllows[name] = name === 'microphone';
    return isGranted(systemAllows[name]);
  });
});

it('asks once for camera and microphone, and takes a refusal for good', async () => {
  startAtTable();
  expect(await chooseMedia()).toEqual({ audio: true, video: false });
  startAtTable();
  expect(await chooseMedia()).toEqual({ audio: true, video: false });
  // The second start found the kept 'true' and 'false' and had no reason to ask.
  expect(explain).toHaveBeenCalledTimes(1);

  // Turning the camera on asks again, but the declined explanation leaves it off.
  explain.mockRejectedValue(new Error('Declined'));
  await toggleOwn('video', false, 7);
  expect(explain).toHaveBeenCalledTimes(2);
  expect(await chooseMedia()).toEqual({ audio: true, video: false });
});

it('asks nothing while a game runs', async () => {
  startAtTable('running');
  // No choice is kept here, so the grant alone turns the microphone on.
  systemAllows.microphone = true;
  expect(await chooseMedia()).toEqual({ audio: true, video: false });
  expect(explain).not.toHaveBeenCalled();
});

it('whoever has muted themselves is not heard after a restart', async () => {
  systemAllows = { microphone: true, liveCamera: true };
  startAtTable();
  await chooseMedia();
  await toggleOwn('audio', true, 7);
  // Both devices are allowed, so only the kept 'false' can silence the microphone.
  startAtTable('running');
  expect(await chooseMedia()).toEqual({ audio: false, video: true });
});
