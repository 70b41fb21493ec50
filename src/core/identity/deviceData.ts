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

export interface DeviceFacts {
  brand: string;
  buildNumber: string;
  /** The model's code, not the id that `zp-device-id` carries. */
  deviceId: string;
  manufacturer: string;
  systemVersion: string;
  /** Bytes. */
  deviceTotalMemory: number;
}

let known: DeviceInfo | undefined;

async function readDevice(): Promise<DeviceInfo> {
  known = await readDeviceInfo();
  return known;
}

/** The device as it was last read, for those who cannot wait; absent before the first read. */
export const knownDevice = (): DeviceInfo | undefined => known;

export async function DeviceInformation(): Promise<DeviceHeaders> {
  try {
    const device = await readDevice();
    return {
      'zp-android-version': device.systemVersion,
      'zp-device-id': device.uniqueId,
      'zp-device-name': `${device.brand} ${device.model}`,
      'zp-android-id': device.androidId,
      'zp-wifi-mac': device.macAddress,
      'zp-app-version-name': `${device.appVersion}`,
    };
  } catch {
    throw new Error('Unable to fetch all deviceInfo');
  }
}

export class DeviceData {
  private static DeviceDataInstance?: DeviceData;

  private deviceInfo = unknownDevice;
  private dataIncomplete = true;
  private deviceInformation: DeviceFacts = {
    brand: '',
    buildNumber: '',
    deviceId: '',
    manufacturer: '',
    systemVersion: '',
    deviceTotalMemory: 0,
  };

  static getInstance(): DeviceData {
    DeviceData.DeviceDataInstance ??= new DeviceData();
    return DeviceData.DeviceDataInstance;
  }

  deviceInfoCheck(headers: DeviceHeaders): void {
    this.dataIncomplete = Object.values(headers).some((value) => !value);
  }

  async setDeviceInformation(): Promise<void> {
    const device = await readDevice();
    this.deviceInformation = {
      brand: device.brand,
      buildNumber: device.buildNumber,
      deviceId: device.deviceCode,
      manufacturer: device.manufacturer,
      systemVersion: device.systemVersion,
      deviceTotalMemory: device.totalMemory,
    };
  }

  /** Never fails: without device facts, requests go out with what is known so far. */
  async setDeviceInfo(): Promise<void> {
    try {
      this.deviceInfo = await DeviceInformation();
      this.deviceInfoCheck(this.deviceInfo);
    } catch {
      // The next request to the API host tries again.
    }
  }

  /** Answers at once; while a value is missing, each call starts another read for the next one. */
  getDeviceInfo(): DeviceHeaders {
    if (this.dataIncomplete) void this.setDeviceInfo();
    return this.deviceInfo;
  }

  async getDeviceInformation(): Promise<DeviceFacts> {
    if (!this.deviceInformation.manufacturer) await this.setDeviceInformation();
    return this.deviceInformation;
  }
}
