import {
  type DeviceHeaders as CommonHeaders,
  DeviceHeadersAtHand,
  knownDevice,
  readDeviceHeaders,
  unknownDevice,
} from '@/foundation/deviceHeaders';
import { ConfigController } from './config/ConfigController';
import { SDK_FEATURE } from './config/initParams';
import { SDK_VERSION } from './version';

export type DeviceHeaders = CommonHeaders & { 'zp-sdk-version': string };

/** What a host may keep to itself. */
const hiddenDetails = { 'zp-device-id': '', 'zp-android-id': '' };

export async function DeviceInformation(disableDeviceDetails: boolean): Promise<DeviceHeaders> {
  const headers = await readDeviceHeaders();
  return {
    ...headers,
    ...(disableDeviceDetails && hiddenDetails),
    'zp-app-version-name': ConfigController.getHostAppVersion() || headers['zp-app-version-name'],
    'zp-sdk-version': SDK_VERSION,
  };
}

export class DeviceData extends DeviceHeadersAtHand<DeviceHeaders> {
  private static instance?: DeviceData;

  static getInstance(): DeviceData {
    DeviceData.instance ??= DeviceData.create();
    return DeviceData.instance;
  }

  private static create(): DeviceData {
    const isHidden = !!ConfigController.isFeatureEnabled(SDK_FEATURE.DisableDeviceDetails);
    return new DeviceData(
      { ...unknownDevice, 'zp-sdk-version': '' },
      () => DeviceInformation(isHidden),
      isHidden ? Object.keys(hiddenDetails) : [],
    );
  }

  getDeviceInfoWithoutAlteration() {
    const { model = '', systemVersion = '' } = knownDevice() ?? {};
    return { deviceModel: model, osVersion: systemVersion };
  }

  getBuildNumber(): string {
    return knownDevice()?.buildNumber ?? '';
  }
}
