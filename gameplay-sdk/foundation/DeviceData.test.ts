import { readDeviceInfo } from '@/platform/device';
import { DeviceData } from './DeviceData';

jest.mock('@/platform/device');
const read = jest.mocked(readDeviceInfo);
const phone = { brand: 'Maker', model: 'One', systemVersion: '14', macAddress: '' };

it('shares the read in flight and keeps what it knows when a later one fails', async () => {
  const device = DeviceData.getInstance();
  read.mockResolvedValue(phone as never);
  expect(device.getDeviceInfo()['zp-device-name']).toBe('');
  device.getDeviceInfo();
  await device.setDeviceInfo();
  expect(read).toHaveBeenCalledTimes(1);
  expect(device.getDeviceInfo()['zp-device-name']).toBe('Maker One');

  await device.setDeviceInfo();
  read.mockRejectedValue(new Error('denied'));
  await expect(device.setDeviceInfo()).rejects.toThrow('Unable to fetch all deviceInfo');
  expect(device.getDeviceInfoWithoutAlteration()).toEqual({ deviceModel: 'One', osVersion: '14' });
});
