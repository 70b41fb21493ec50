import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { formatCountdown } from './countdown';
import { runAt } from './runAt';
import { Shown } from './ui/Shown';
import { useCountdown } from './useCountdown';

const day = 86_400_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it.each([
  ['above 24 hours', 90_061, {}, '25:01:01'],
  ['every unit', 90_061, { units: ['day', 'hour', 'minute', 'second'] }, '1:01:01:01'],
  ['letters', 3725, { labels: 'letters' }, '01h : 02m : 05s'],
  [
    'words',
    180_005,
    { units: ['day', 'hour', 'minute', 'second'], labels: 'words' },
    '2 days : 02 hrs : 00 : 05',
  ],
  [
    'words without what is over',
    3605,
    { units: ['day', 'hour', 'minute', 'second'], labels: 'words' },
    '01 hr : 00 : 05',
  ],
  ['the end', 0, { units: ['minute', 'second'], labels: 'letters' }, '00m : 00s'],
] as const)('shows %s', (_what, seconds, format, expected) => {
  expect(formatCountdown(seconds, format)).toBe(expected);
});

it('waits longer than a timer can', async () => {
  const callback = jest.fn();
  runAt(Date.now() + 60 * day, callback);
  await pass(60 * day - 1);
  expect(callback).not.toHaveBeenCalled();
  await pass(1);
  expect(callback).toHaveBeenCalledTimes(1);
});

it('counts down by the clock and ends once for each end', async () => {
  const onEnd = jest.fn();
  const start = Date.now();
  const { result, rerender } = renderHook(
    ({ end }: { end: number }) => useCountdown(end, () => onEnd(end)),
    { initialProps: { end: start + 2500 } },
  );
  expect(result.current).toBe(3);
  await pass(500);
  expect(result.current).toBe(2);
  await pass(1999);
  expect([result.current, onEnd.mock.calls.length]).toEqual([1, 0]);
  await pass(1);
  expect([result.current, onEnd.mock.calls.length]).toEqual([0, 1]);

  await pass(5000);
  rerender({ end: start + 2500 });
  rerender({ end: start + 1000 });
  rerender({ end: Number.NaN });
  await pass(5000);
  expect(result.current).toBe(0);
  expect(onEnd.mock.calls).toEqual([[start + 2500], [start + 1000], [Number.NaN]]);
});

it('rests out of sight until its end, and is right at once when it shows again', async () => {
  let isShown = true;
  const draw = jest.fn();
  const onEnd = jest.fn();
  const end = Date.now() + 10_000;
  const { result, rerender } = renderHook(
    () => {
      draw();
      return useCountdown(end, onEnd);
    },
    {
      wrapper: ({ children }: { children: ReactNode }) =>
        createElement(Shown, { when: isShown, children }),
    },
  );
  const show = (wanted: boolean) => {
    isShown = wanted;
    rerender(undefined);
  };
  show(false);
  draw.mockClear();
  await pass(5500);
  expect(draw).not.toHaveBeenCalled();
  show(true);
  expect(result.current).toBe(5);
  await pass(500);
  expect(result.current).toBe(4);

  show(false);
  await pass(4000);
  expect(onEnd).toHaveBeenCalledTimes(1);
  show(true);
  expect([result.current, onEnd.mock.calls.length]).toEqual([0, 1]);
});
