import {
  type DeviceHeaders,
  DeviceHeadersAtHand,
  readDevice,
  readDeviceHeaders,
  unknownDevice,
} from '@/foundation/deviceHeaders';

export {
  type DeviceHeaders,
  knownDevice,
  readDeviceHeaders as DeviceInformation,
  unknownDevice,
} from '@/foundation/deviceHeaders';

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

export class DeviceData extends DeviceHeadersAtHand<DeviceHeaders> {
  private static DeviceDataInstance?: DeviceData;

  private deviceInformation: DeviceFacts = {
    brand: '',
    buildNumber: '',
    deviceId: '',
    manufacturer: '',
    systemVersion: '',
    deviceTotalMemory: 0,
  };

  static getInstance(): DeviceData {
    DeviceData.DeviceDataInstance ??= new DeviceData(unknownDevice, readDeviceHeaders);
    return DeviceData.DeviceDataInstance;
  }

  /** Never fails: without device facts, requests go out with what is known so far. */
  override async setDeviceInfo(): Promise<void> {
    await super.setDeviceInfo().catch(() => {
      // The next request to the API host tries again.
    });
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

  async getDeviceInformation(): Promise<DeviceFacts> {
    if (!this.deviceInformation.manufacturer) await this.setDeviceInformation();
    return this.deviceInformation;
  }
}
