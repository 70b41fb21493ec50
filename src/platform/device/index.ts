import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { PixelRatio } from 'react-native';
import type { DeviceInfo } from './types';

export type { DeviceInfo } from './types';

// Android hides the real address from apps and tells all of them this one.
const hiddenMacAddress = '02:00:00:00:00:00';

export async function readDeviceInfo(): Promise<DeviceInfo> {
  const androidId = Application.getAndroidId();
  return {
    model: Device.modelName ?? '',
    brand: Device.brand ?? '',
    manufacturer: Device.manufacturer ?? '',
    deviceCode: Device.designName ?? '',
    systemVersion: Device.osVersion ?? '',
    apiLevel: Device.platformApiLevel ?? 0,
    uniqueId: androidId,
    androidId,
    macAddress: hiddenMacAddress,
    appVersion: Application.nativeApplicationVersion ?? '',
    bundleId: Application.applicationId ?? '',
    buildNumber: Application.nativeBuildVersion ?? '',
    totalMemory: Device.totalMemory ?? 0,
    fontScale: PixelRatio.getFontScale(),
  };
}
