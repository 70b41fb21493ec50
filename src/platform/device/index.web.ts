import { expo as app } from '../../../app.json';
import { buildConfig } from '../build/index.web';
import { toHex } from '../files/toHex';
import { browserStore } from '../storage/browserStore';
import type { DeviceInfo } from './types';

export type { DeviceInfo } from './types';

const idKey = 'velquaron-device-id';
const gigabyte = 1024 ** 3;

/** A browser that runs on an Android phone names it; any other stands for a phone of its own. */
export async function readDeviceInfo(): Promise<DeviceInfo> {
  const [, systemVersion = '14', model = 'Browser'] =
    /Android (\d[\d.]*)(?:; ([^;)]+))?/.exec(navigator.userAgent) ?? [];
  const uniqueId = deviceId();
  return {
    model,
    brand: 'Web',
    manufacturer: 'Web',
    deviceCode: 'web',
    systemVersion,
    apiLevel: 34,
    uniqueId,
    androidId: uniqueId,
    macAddress: '02:00:00:00:00:00',
    appVersion: app.version,
    bundleId: app.android.package,
    buildNumber: String(app.android.versionCode),
    totalMemory: deviceMemory() * gigabyte,
    fontScale: 1,
    ...buildConfig.device,
  };
}

/** One for each browser profile, kept as long as the browser keeps it. */
function deviceId(): string {
  const store = browserStore();
  const known = store.getItem(idKey);
  if (known) return known;
  const created = toHex(crypto.getRandomValues(new Uint8Array(8)).buffer);
  store.setItem(idKey, created);
  return created;
}

const deviceMemory = () => ('deviceMemory' in navigator ? Number(navigator.deviceMemory) : 4);
