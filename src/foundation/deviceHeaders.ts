import { type DeviceInfo, readDeviceInfo } from '@/platform/device';

/** The device as the API host knows it; keys are the names of the request headers. */
export type DeviceHeaders = {
  'zp-android-version': string;
  'zp-device-id': string;
  'zp-device-name': string;
  'zp-android-id': string;
  'zp-wifi-mac': string;
  'zp-app-version-name': string;
};

export const unknownDevice: DeviceHeaders = {
  'zp-android-version': '',
  'zp-device-id': '',
  'zp-device-name': '',
  'zp-android-id': '',
  'zp-wifi-mac': '',
  'zp-app-version-name': '',
};

let known: DeviceInfo | undefined;

/** The device as it was last read, for those who cannot wait; absent before the first read. */
export const knownDevice = (): DeviceInfo | undefined => known;

export async function readDevice(): Promise<DeviceInfo> {
  try {
    known = await readDeviceInfo();
    return known;
  } catch {
    throw new Error('Unable to fetch all deviceInfo');
  }
}

export async function readDeviceHeaders(): Promise<DeviceHeaders> {
  const device = await readDevice();
  return {
    'zp-android-version': device.systemVersion,
    'zp-device-id': device.uniqueId,
    'zp-device-name': `${device.brand} ${device.model}`,
    'zp-android-id': device.androidId,
    'zp-wifi-mac': device.macAddress,
    'zp-app-version-name': `${device.appVersion}`,
  };
}

/** Has the headers at hand for every request, and reads the device until none of them is missing. */
export class DeviceHeadersAtHand<Headers extends DeviceHeaders> {
  private dataIncomplete = true;
  private reading?: Promise<void>;

  constructor(
    private deviceInfo: Headers,
    private readonly readHeaders: () => Promise<Headers>,
    private readonly mayBeEmpty: readonly string[] = [],
  ) {}

  /** Reads the device anew. A failed read keeps what is known. */
  setDeviceInfo(): Promise<void> {
    this.reading ??= this.read().finally(() => {
      this.reading = undefined;
    });
    return this.reading;
  }

  private async read(): Promise<void> {
    this.deviceInfo = await this.readHeaders();
    this.deviceInfoCheck(this.deviceInfo);
  }

  deviceInfoCheck(headers: Headers): void {
    this.dataIncomplete = Object.entries(headers).some(
      ([name, value]) => !value && !this.mayBeEmpty.includes(name),
    );
  }

  /** Answers at once. While something is missing, a read for the next caller goes on behind it. */
  getDeviceInfo(): Headers {
    if (this.dataIncomplete) {
      this.setDeviceInfo().catch(() => {
        // The next caller tries again.
      });
    }
    return this.deviceInfo;
  }
}
