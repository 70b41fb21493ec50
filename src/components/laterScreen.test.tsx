/*
 * Checks what a player sees while a screen's code is on its way: the screen itself when it was
 * fetched ahead, a spinner after a noticeable wait, and a retry offer after a failure. Fake timers
 * drive the thresholds, and each step runs inside an async act so that promises settle before the
 * next check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ActivityIndicator, Text } from 'react-native';
import { laterScreen } from './laterScreen';

const Wallet = () => <Text>₹500</Text>;
const isWaiting = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());

it('stands at once when its code was fetched ahead', async () => {
  const Screen = laterScreen(async () => Wallet);
  Screen.fetchAhead();
  // Moves no timer, but lets the fetch settle before the first render.
  await pass(0);
  render(<Screen />);
  expect(screen.getByText('₹500')).toBeTruthy();
});

it('shows that it waits only when that takes noticeably long', async () => {
  let arrive: (screen: ComponentType) => void = () => {};
  const Screen = laterScreen<object>(() => new Promise((resolve) => (arrive = resolve)));
  render(<Screen />);
  // 200 ms stays below the 300 ms threshold for the spinner, and 400 ms in total passes it.
  await pass(200);
  expect(isWaiting()).toBe(false);
  await pass(200);
  expect(isWaiting()).toBe(true);
  arrive(Wallet);
  await pass(0);
  expect(screen.getByText('₹500')).toBeTruthy();
});

it.each<[string, () => Promise<ComponentType>]>([
  ['fails', () => Promise.reject(new Error('offline'))],
  ['never ends', () => new Promise(() => {})],
])('offers another try when the download %s', async (_how, firstTry) => {
  const load = jest.fn(async (): Promise<ComponentType> => Wallet).mockImplementationOnce(firstTry);
  const Screen = laterScreen(load);
  render(<Screen />);
  // The clock jumps all 15 seconds before a rejection is handled. The automatic tries, which start
  // only after a failure, have therefore not begun, and the press below makes the second call.
  await pass(15_000);
  expect(isWaiting()).toBe(false);
  fireEvent.press(screen.getByText('Retry Now'));
  await pass(0);
  expect(load).toHaveBeenCalledTimes(2);
  expect(screen.getByText('₹500')).toBeTruthy();
});

it('comes by itself once the line is back', async () => {
  const load = jest.fn(async (): Promise<ComponentType> => Wallet);
  load.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  const Screen = laterScreen(load);
  render(<Screen />);
  // Lets the first failure register, since the three-second interval starts only then. The try at
  // 3 seconds fails too, and the one at 6 seconds brings the screen.
  await pass(0);
  await pass(3000);
  expect(screen.getByText('Retry Now')).toBeTruthy();
  await pass(3000);
  expect(screen.getByText('₹500')).toBeTruthy();
});
