// biome-ignore lint/correctness/useReactNativePlatformComponents: every phone here runs Android; browsers have a file of their own.
import { Linking, type Permission, PermissionsAndroid, Platform } from 'react-native';
import { storage } from '../storage';
import type { PermissionName, PermissionState } from './types';

export type { PermissionName, PermissionState } from './types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

const systemNames: Record<PermissionName, Permission> = {
  location: PERMISSIONS.ACCESS_FINE_LOCATION,
  storage: PERMISSIONS.READ_EXTERNAL_STORAGE,
  phone: PERMISSIONS.READ_PHONE_STATE,
  camera: PERMISSIONS.CAMERA,
  liveCamera: PERMISSIONS.CAMERA,
  microphone: PERMISSIONS.RECORD_AUDIO,
  contacts: PERMISSIONS.READ_CONTACTS,
  calendarRead: PERMISSIONS.READ_CALENDAR,
  calendarWrite: PERMISSIONS.WRITE_CALENDAR,
};

const firstWithoutStoragePermission = 33;

/** Newer systems no longer grant it: their file picker hands over the chosen file alone. */
const needsNoPermission = (name: PermissionName): boolean =>
  name === 'storage' && Number(Platform.Version) >= firstWithoutStoragePermission;

// What came of the last request: the system tells only in answer to one that it will not ask again.
const stateKey = (name: PermissionName) => `velquaron-permission-${name}`;

export async function checkPermission(name: PermissionName): Promise<PermissionState> {
  if (needsNoPermission(name)) return 'granted';
  if (await PermissionsAndroid.check(systemNames[name])) return 'granted';
  return (await storage.getItem(stateKey(name))) === 'blocked' ? 'blocked' : 'denied';
}

export async function requestPermission(name: PermissionName): Promise<PermissionState> {
  if (needsNoPermission(name)) return 'granted';
  const asked = [systemNames[name]];
  // The system ignores a request for the precise position alone.
  if (name === 'location') asked.push(PERMISSIONS.ACCESS_COARSE_LOCATION);
  const { [systemNames[name]]: answer } = await PermissionsAndroid.requestMultiple(asked);

  if (answer === RESULTS.GRANTED) {
    await storage.removeItem(stateKey(name));
    return 'granted';
  }
  // The system says so too when the player has gone back from its first question.
  const isFinal = answer === RESULTS.NEVER_ASK_AGAIN && !!(await storage.getItem(stateKey(name)));
  const state = isFinal ? 'blocked' : 'denied';
  await storage.setItem(stateKey(name), state);
  return state;
}

/** The app's own page in the system settings. */
export const openSettings = (): Promise<void> => Linking.openSettings();
