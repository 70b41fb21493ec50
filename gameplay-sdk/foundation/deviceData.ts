import { type DeviceInfo, readDeviceInfo } from '@/platform/device';
import { ConfigController } from './config/ConfigController';
import { SDK_FEATURE } from './config/initParams';
import { SDK_VERSION } from './version';

const HEADERS = [
  'zp-android-version',
  'zp-device-id',
  'zp-device-name',
  'zp-android-id',
  'zp-wifi-mac',
  'zp-app-version-name',
  'zp-sdk-version',
] as const;
type DeviceHeader = (typeof HEADERS)[number];
/** The device as the API host knows it, by the names of the request headers. */
export type DeviceHeaders = Record<DeviceHeader, string>;

async function readDevice(): Promise<DeviceInfo> {
  try {
    return await readDeviceInfo();
  } catch {
    throw new Error('Unable to fetch all deviceInfo');
  }
}

const toHeaders = (device: DeviceInfo, disableDeviceDetails: boolean): DeviceHeaders => ({
  'zp-android-version': device.systemVersion,
  'zp-device-id': disableDeviceDetails ? '' : device.uniqueId,
  'zp-device-name': `${device.brand} ${device.model}`,
  'zp-android-id': disableDeviceDetails ? '' : device.androidId,
  'zp-wifi-mac': device.macAddress,
  'zp-app-version-name': ConfigController.getHostAppVersion() || device.appVersion,
  'zp-sdk-version': SDK_VERSION,
});

export const DeviceInformation = async (disableDeviceDetails: boolean): Promise<DeviceHeaders> =>
  toHeaders(await readDevice(), disableDeviceDetails);

export class DeviceData {
  private static instance?: DeviceData;

  private readonly disableDeviceDetails = !!ConfigController.isFeatureEnabled(
    SDK_FEATURE.DisableDeviceDetails,
  );
  private deviceInfo = Object.fromEntries(HEADERS.map((name) => [name, ''])) as DeviceHeaders;
  private device?: DeviceInfo;
  private dataIncomplete = true;
  private reading?: Promise<void>;

  static getInstance(): DeviceData {
    DeviceData.instance ??= new DeviceData();
    return DeviceData.instance;
  }

  /** Reads the device anew. A failed read keeps what is known. */
  setDeviceInfo(): Promise<void> {
    this.reading ??= this.read().finally(() => {
      this.reading = undefined;
    });
    return this.reading;
  }

  private async read() {
    this.device = await readDevice();
    this.deviceInfo = toHeaders(this.device, this.disableDeviceDetails);
    this.deviceInfoCheck(this.deviceInfo);
  }

  deviceInfoCheck(headers: DeviceHeaders) {
    const mayBeEmpty: readonly DeviceHeader[] = this.disableDeviceDetails
      ? ['zp-device-id', 'zp-android-id']
      : [];
    this.dataIncomplete = HEADERS.some((name) => !headers[name] && !mayBeEmpty.includes(name));
  }

  /** Answers at once. While something is missing, a read for the next caller goes on behind it. */
  getDeviceInfo(): DeviceHeaders {
    if (this.dataIncomplete) {
      this.setDeviceInfo().catch(() => {
        // The next caller tries again.
      });
    }
    return this.deviceInfo;
  }

  getDeviceInfoWithoutAlteration() {
    return {
      deviceModel: this.device?.model ?? '',
      osVersion: this.device?.systemVersion ?? '',
    };
  }

  getBuildNumber(): string {
    return this.device?.buildNumber ?? '';
  }
}
