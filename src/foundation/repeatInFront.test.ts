/*
 * Drives repeatInFront with fake timers and a captured listener, so that the test itself moves the
 * app between background and front; timesAfter counts the runs within a stretch of time.
 */
import { type AppActivity, onAppStateChange } from '@/platform/appState';
import { repeatInFront } from './repeatInFront';

jest.mock('@/platform/appState');

it('rests while nobody sees the app, and catches up at the return', () => {
  jest.useFakeTimers();
  let moveApp = (_activity: AppActivity) => {};
  jest.mocked(onAppStateChange).mockImplementation((listener) => {
    moveApp = listener;
    return () => {};
  });
  const work = jest.fn();
  const timesAfter = (milliseconds: number) => {
    work.mockClear();
    jest.advanceTimersByTime(milliseconds);
    return work.mock.calls.length;
  };

  const stop = repeatInFront(work, 1000);
  expect(timesAfter(2000)).toBe(2);
  moveApp('background');
  expect(timesAfter(60_000)).toBe(0);
  moveApp('active');
  expect(work).toHaveBeenCalledTimes(1);
  // A second 'active' with no background in between must replace the timer; two timers would give
  // 4 runs.
  moveApp('active');
  expect(timesAfter(2000)).toBe(2);
  stop();
  expect(timesAfter(60_000)).toBe(0);
});
