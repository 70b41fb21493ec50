import { readPosition } from '../position/index.web';
import { askForSwitch, openSwitches, readSwitch } from './switches';
import type { PermissionName, PermissionState } from './types';

export type { PermissionName, PermissionState } from './types';

const longestQuestionMs = 60_000;

const locationStates: Record<globalThis.PermissionState, PermissionState> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

/** The position is the browser's to give; everything else is a switch of our own. */
export const checkPermission = async (name: PermissionName): Promise<PermissionState> =>
  name === 'location' ? checkLocation() : readSwitch(name);

export const requestPermission = async (name: PermissionName): Promise<PermissionState> =>
  name === 'location' ? requestLocation() : askForSwitch(name);

export const openSettings = async (): Promise<void> => openSwitches(await checkLocation());

async function checkLocation(): Promise<PermissionState> {
  if (!navigator.geolocation) return 'unavailable';
  const status = await navigator.permissions?.query({ name: 'geolocation' });
  return status ? locationStates[status.state] : 'denied';
}

/** Browsers ask only when a page wants to know the position; the position itself may then fail. */
async function requestLocation(): Promise<PermissionState> {
  const position = await readPosition({ timeout: longestQuestionMs }).catch(() => null);
  return position ? 'granted' : checkLocation();
}
