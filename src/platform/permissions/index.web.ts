import { checkInBrowser, isBrowserPermission, requestInBrowser } from './browserPermissions';
import { askForSwitch, openSwitches, readSwitch } from './switches';
import type { PermissionName, PermissionState } from './types';

export type { PermissionName, PermissionState } from './types';

/** Some permissions are the browser's to give; every other is a switch of our own. */
export const checkPermission = async (name: PermissionName): Promise<PermissionState> =>
  isBrowserPermission(name) ? checkInBrowser(name) : readSwitch(name);

export const requestPermission = async (name: PermissionName): Promise<PermissionState> =>
  isBrowserPermission(name) ? requestInBrowser(name) : askForSwitch(name);

export const openSettings = async (): Promise<void> =>
  openSwitches({
    Location: await checkInBrowser('location'),
    'Live camera': await checkInBrowser('liveCamera'),
    Microphone: await checkInBrowser('microphone'),
  });
