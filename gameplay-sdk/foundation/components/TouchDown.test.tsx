import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { forgetTap } from '@/foundation/hastyTaps';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { TouchDown } from './TouchDown';

const accept = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  accept.mockClear();
  forgetTap();
});
afterEach(() => jest.useRealTimers());

const finger = (pageX: number, timestamp?: number) => ({
  nativeEvent: { pageX, pageY: 300, timestamp },
});
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/** "Split" makes room for "Yes" once it is answered. */
function Offer({ answerMs = 0, pays }: { answerMs?: number; pays?: boolean }) {
  const [isAsked, setIsAsked] = useState(false);
  const ask = () => void setTimeout(() => setIsAsked(true), answerMs);
  return isAsked ? (
    <TouchableView onPress={accept} pays={pays}>
      <Text>Yes</Text>
    </TouchableView>
  ) : (
    <TouchDown onPress={ask}>
      <Text>Split</Text>
    </TouchDown>
  );
}

function split(answerMs?: number, pays?: boolean) {
  render(<Offer answerMs={answerMs} pays={pays} />);
  fireEvent(screen.getByText('Split'), 'pressIn', finger(100));
  wait(answerMs ?? 0);
}
const sayYes = (press?: object) => fireEvent.press(screen.getByText('Yes'), press);

it.each([
  ['the second tap of a double tap', 0, 400, finger(110), 0],
  ['a tap that comes later', 0, 500, finger(110), 1],
  ['a tap elsewhere', 0, 150, finger(130), 1],
  ['a screen reader', 0, 150, undefined, 1],
  ['a tap that follows a late answer', 2000, 400, finger(100), 0],
  ['a tap that had time after a late answer', 2000, 500, finger(100), 1],
  ['a slow double tap, if it pays', 0, 950, finger(100), 0, true],
  ['a tap that had time to read what it pays for', 0, 1000, finger(100), 1, true],
  ['a tap elsewhere, though it pays', 0, 150, finger(130), 1, true],
])(
  'what comes under the thumb hears %s',
  (_what, answerMs, pauseMs, press, times, pays = false) => {
    split(answerMs, pays);
    wait(pauseMs);
    sayYes(press);
    expect(accept).toHaveBeenCalledTimes(times);
  },
);

it('knows the second tap of a double tap by its touch, however late a busy app gets round to it', () => {
  render(<Offer />);
  fireEvent(screen.getByText('Split'), 'pressIn', finger(100, 1000));
  wait(0);
  wait(1500);
  sayYes(finger(100, 1250));
  expect(accept).not.toHaveBeenCalled();
  sayYes(finger(100, 1500));
  expect(accept).toHaveBeenCalledTimes(1);
});

/** Lies over "Play" until it has moved out of sight. */
function Sheet() {
  const [isThere, setIsThere] = useState(true);
  const leave = () => void setTimeout(() => setIsThere(false), 400);
  return isThere ? (
    <TouchableView onPress={leave}>
      <Text>Close</Text>
    </TouchableView>
  ) : null;
}

it('gives a hasty thumb as long for what a sheet uncovers, however slowly it leaves', () => {
  render(
    <>
      <TouchableView onPress={accept}>
        <Text>Play</Text>
      </TouchableView>
      <Sheet />
    </>,
  );
  wait(1000);
  fireEvent.press(screen.getByText('Close'), finger(100));
  wait(400);
  for (const [pauseMs, times] of [
    [450, 0],
    [100, 1],
  ] as const) {
    wait(pauseMs);
    fireEvent.press(screen.getByText('Play'), finger(100));
    expect(accept).toHaveBeenCalledTimes(times);
  }
});

it('means the button again once a card has been touched', () => {
  split();
  forgetTap();
  sayYes(finger(100));
  expect(accept).toHaveBeenCalledTimes(1);
});

it.each([
  ['the same button', 'first', 0, 2],
  ['a button with the same job, sooner than anybody could mean it', 'second', 250, 1],
  ['a button with the same job, in a hurry', 'second', 300, 2],
])('hears quick taps on %s', (_what, second, pauseMs, times) => {
  render(
    <View>
      {['first', 'second'].map((screenName) => (
        <TouchableView key={screenName} job="back" onPress={accept}>
          <Text>{screenName}</Text>
        </TouchableView>
      ))}
    </View>,
  );
  wait(1000);
  fireEvent.press(screen.getByText('first'), finger(100));
  wait(pauseMs);
  fireEvent.press(screen.getByText(second), finger(100));
  expect(accept).toHaveBeenCalledTimes(times);
});
