import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DeviceData } from '@/core/identity/DeviceData';
import { startTrace } from '@/platform/performance';
import { measurePerformance } from './PerformanceBoundary';

jest.mock('@/platform/performance');

const Screen = measurePerformance('Packs', () => <Text>Packs</Text>);

it('reports how long a screen took, and how often it was drawn again meanwhile', async () => {
  const device = { brand: 'Brand', deviceTotalMemory: 3.5 * 1024 ** 3 };
  const trace = {
    putAttribute: jest.fn(),
    putMetric: jest.fn(),
    incrementMetric: jest.fn(),
    stop: jest.fn(async () => {}),
  };
  jest.mocked(startTrace).mockResolvedValue(trace);
  jest.spyOn(DeviceData.getInstance(), 'getDeviceInformation').mockResolvedValue(device as never);

  const { rerender, unmount } = render(<Screen />);
  rerender(<Screen />);
  rerender(<Screen />);
  await act(async () => {});
  rerender(<Screen />);
  unmount();
  await act(async () => {});
  expect(startTrace).toHaveBeenCalledWith('Component Performance Trace (Packs)');
  expect(trace.putAttribute.mock.calls).toEqual([
    ['RAM', '4'],
    ['Brand', 'Brand'],
    ['BundleVersion', '454'],
  ]);
  expect(trace.putMetric).toHaveBeenCalledWith('Render Time', expect.any(Number));
  expect(trace.incrementMetric.mock.calls).toEqual(Array(3).fill(['Updates Count', 1]));
  expect(trace.stop).toHaveBeenCalledTimes(1);

  render(<Screen />).unmount();
  await act(async () => {});
  expect(trace.stop).toHaveBeenCalledTimes(2);
  expect(trace.putMetric).toHaveBeenCalledTimes(1);
});
