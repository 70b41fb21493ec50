import { useSyncExternalStore } from 'react';
import { startDevice, stopDevice } from '../browser/liveDevices';
import { createNotifier } from '../createNotifier';

/** The player's own camera, by the room that it runs for; none yet while it starts. */
const cameras = new Map<string, MediaStream | undefined>();
const { subscribe, tell } = createNotifier();

function change(roomName: string, camera?: MediaStream) {
  stopDevice(cameras.get(roomName));
  if (camera) cameras.set(roomName, camera);
  else cameras.delete(roomName);
  tell();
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

export const useOwnPicture = (roomName: string): MediaStream | undefined =>
  useSyncExternalStore(subscribe, () => cameras.get(roomName));
