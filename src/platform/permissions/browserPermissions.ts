import { startDevice, stopDevice } from '../browser/liveDevices';
import { readPosition } from '../position/index.web';
import type { PermissionName, PermissionState } from './types';

const longestQuestionMs = 60_000;

interface BrowserPermission {
  /** How the browser calls it. */
  name: string;
  isKnown(): boolean;
  /** Browsers ask only when a page wants the thing itself, which may then fail for other reasons. */
  use(): Promise<boolean>;
}

const useDevice = async (device: 'camera' | 'microphone') => {
  const stream = await startDevice(device);
  stopDevice(stream);
  return stream !== undefined;
};

/** What is the browser's to give, beside its address bar. */
export const browserPermissions = {
  location: {
    name: 'geolocation',
    isKnown: () => !!navigator.geolocation,
    use: () => readPosition({ timeout: longestQuestionMs }).then(Boolean, () => false),
  },
  liveCamera: {
    name: 'camera',
    isKnown: () => !!navigator.mediaDevices,
    use: () => useDevice('camera'),
  },
  microphone: {
    name: 'microphone',
    isKnown: () => !!navigator.mediaDevices,
    use: () => useDevice('microphone'),
  },
} satisfies Partial<Record<PermissionName, BrowserPermission>>;

export type BrowserPermissionName = keyof typeof browserPermissions;

export const isBrowserPermission = (name: PermissionName): name is BrowserPermissionName =>
  Object.hasOwn(browserPermissions, name);

/** What the player has given in this visit to a browser that says "prompt" all the same. */
const given = new Set<BrowserPermissionName>();

export async function checkInBrowser(permission: BrowserPermissionName): Promise<PermissionState> {
  const { name, isKnown } = browserPermissions[permission];
  if (!isKnown()) return 'unavailable';
  try {
    const status = await navigator.permissions.query({ name: name as globalThis.PermissionName });
    if (status.state !== 'prompt') return status.state === 'denied' ? 'blocked' : 'granted';
  } catch {
    // Not every browser tells: then the player is asked.
  }
  return given.has(permission) ? 'granted' : 'denied';
}

export async function requestInBrowser(name: BrowserPermissionName): Promise<PermissionState> {
  if (!browserPermissions[name].isKnown()) return 'unavailable';
  const isGiven = await browserPermissions[name].use();
  const state = await checkInBrowser(name);
  if (!isGiven) return state;
  if (state === 'denied') given.add(name);
  return 'granted';
}
