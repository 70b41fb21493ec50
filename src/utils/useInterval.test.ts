import { renderHook } from '@testing-library/react-native';
import { useInterval } from './useInterval';

jest.useFakeTimers();

it('calls the latest callback in time, and rests without a delay', () => {
  const calls: string[] = [];
  const call = (name: string) => () => calls.push(name);
  const { rerender, unmount } = renderHook(
    ({ name, delay }: { name: string; delay: number | null }) => useInterval(call(name), delay),
    { initialProps: { name: 'first', delay: 1000 } },
  );
  jest.advanceTimersByTime(1500);
  rerender({ name: 'second', delay: 1000 });
  jest.advanceTimersByTime(500);
  expect(calls).toEqual(['first', 'second']);

  rerender({ name: 'never', delay: null });
  jest.advanceTimersByTime(5000);
  rerender({ name: 'slow', delay: 3000 });
  jest.advanceTimersByTime(3000);
  unmount();
  jest.advanceTimersByTime(9000);
  expect(calls).toEqual(['first', 'second', 'slow']);
});
