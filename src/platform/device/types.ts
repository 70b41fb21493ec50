export interface DeviceInfo {
  model: string;
  brand: string;
  manufacturer: string;
  /** The maker's code for the model, the same for every unit of it. */
  deviceCode: string;
  systemVersion: string;
  apiLevel: number;
  uniqueId: string;
  androidId: string;
  macAddress: string;
  appVersion: string;
  bundleId: string;
  buildNumber: string;
  /** In bytes. */
  totalMemory: number;
  fontScale: number;
}
