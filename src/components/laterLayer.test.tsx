/*
 * Checks with fake timers when a deferred layer appears: after its settling time, at once on a
 * second mount, and after failed downloads.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { laterLayer } from './laterLayer';

const Gift = () => <Text>A gift!</Text>;
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());

it('comes once its screen stands, and again at once', async () => {
  const Layer = laterLayer(async () => Gift);
  const { unmount } = render(<Layer />);
  // 200 ms is short of the 300 ms settling time; the next 200 ms pass it.
  await pass(200);
  expect(screen.queryByText('A gift!')).toBeNull();
  await pass(200);
  expect(screen.getByText('A gift!')).toBeTruthy();

  unmount();
  // The loaded part outlives the unmounted layer, so no time has to pass here.
  render(<Layer />);
  expect(screen.getByText('A gift!')).toBeTruthy();
});

it('comes when a broken line is back', async () => {
  const load = jest.fn(async (): Promise<ComponentType> => Gift);
  load.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  const Layer = laterLayer(load);
  render(<Layer />);
  await pass(300);
  // The first call comes on mount and the second at 300 ms. Both fail, so the third follows after
  // a pause of 1000 ms.
  expect(load).toHaveBeenCalledTimes(2);
  await pass(1000);
  expect(screen.getByText('A gift!')).toBeTruthy();
});
