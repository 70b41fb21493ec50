import { readDeviceInfo } from '@/platform/device';
import { normalize } from '@/ui/theme';
import { getWebViewFontSize } from './webViewFontSize';

jest.mock('@/platform/device', () => ({ readDeviceInfo: jest.fn() }));

it.each([
  [0.85, 16],
  [1, normalize(14)],
  [1.05, normalize(14)],
  [1.3, 11],
])('a phone that scales fonts by %p gets web texts of size %p', async (fontScale, expected) => {
  jest.mocked(readDeviceInfo).mockResolvedValue({ fontScale } as never);
  expect(await getWebViewFontSize()).toBe(expected);
});

it('keeps its size when the phone does not tell', async () => {
  jest.mocked(readDeviceInfo).mockRejectedValue(new Error('No such setting'));
  expect(await getWebViewFontSize(20)).toBe(normalize(20));
});
