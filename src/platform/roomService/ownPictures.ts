import { useSyncExternalStore } from 'react';
import { startDevice, stopDevice } from '../browser/liveDevices';

/** The player's own camera, by the room that it runs for; none yet while it starts. */
const cameras = new Map<string, MediaStream | undefined>();
const viewers = new Set<() => void>();

function change(roomName: string, camera?: MediaStream) {
  stopDevice(cameras.get(roomName));
  if (camera) cameras.set(roomName, camera);
  else cameras.delete(roomName);
  for (const look of viewers) look();
}

/** Gives whether the camera runs. */
export async function startOwnPicture(roomName: string, onLost: () => void): Promise<boolean> {
  cameras.set(roomName, undefined);
  const camera = await startDevice('camera', onLost);
  if (!cameras.has(roomName)) {
    stopDevice(camera);
    return false;
  }
  change(roomName, camera);
  return camera !== undefined;
}

export const stopOwnPicture = (roomName: string): void => change(roomName);

const follow = (look: () => void) => {
  viewers.add(look);
  return () => viewers.delete(look);
};

export const useOwnPicture = (roomName: string): MediaStream | undefined =>
  useSyncExternalStore(follow, () => cameras.get(roomName));
