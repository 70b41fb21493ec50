/*
 * Follows four calls of getDeviceInfo, of which the first three start a read: one fails, one lacks
 * the MAC address, one is complete.
 */
import { readDeviceInfo } from '@/platform/device';
import { DeviceData } from './DeviceData';

jest.mock('@/platform/device');

const phone = {
  brand: 'Xiaomi',
  model: 'Redmi Note 8',
  systemVersion: '14',
  uniqueId: 'unique',
  androidId: 'android',
  macAddress: 'mac',
  appVersion: '1.0',
} as Awaited<ReturnType<typeof readDeviceInfo>>;

it('hands out what it knows and reads on until nothing is missing', async () => {
  const read = jest.mocked(readDeviceInfo).mockRejectedValueOnce(new Error('busy'));
  const device = DeviceData.getInstance();
  const next = async () => {
    const headers = device.getDeviceInfo();
    // Lets the read that the call started finish; the headers above were taken before it.
    await jest.requireActual('node:timers/promises').setImmediate();
    return headers['zp-device-name'];
  };
  expect(await next()).toBe('');
  read.mockResolvedValueOnce({ ...phone, macAddress: '' });
  expect(await next()).toBe('');
  read.mockResolvedValue(phone);
  // This name comes from the second, incomplete read; the third completes the headers, so the
  // fourth call reads nothing.
  expect(await next()).toBe('Xiaomi Redmi Note 8');
  await next();
  expect(read).toHaveBeenCalledTimes(3);
});
