import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TooltipBubble } from './TooltipBubble';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const bubble = (onClose: () => void, isVisible = true) => (
  <TooltipBubble
    isVisible={isVisible}
    content={<Text>Your tickets</Text>}
    displayDuration={5000}
    onClose={onClose}
  >
    <Text>Icon</Text>
  </TooltipBubble>
);

it.each([
  ['its time is over', () => act(() => jest.advanceTimersByTime(5000))],
  ['it is touched', () => fireEvent.press(screen.getByText('Your tickets'))],
  ['its owner hides it', () => {}],
])('tells its owner once that it went away when %s', (_why, goAway) => {
  const onClose = jest.fn();
  const { rerender, unmount } = render(bubble(onClose));
  act(() => jest.advanceTimersByTime(4999));
  expect(onClose).not.toHaveBeenCalled();
  goAway();
  rerender(bubble(onClose, false));
  act(() => jest.advanceTimersByTime(10_000));
  unmount();
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('tells its owner when the whole screen goes', () => {
  const onClose = jest.fn();
  render(bubble(onClose)).unmount();
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('leaves the first touch to what it has just covered', () => {
  const onClose = jest.fn();
  render(bubble(onClose));
  fireEvent.press(screen.getByText('Your tickets'));
  expect(onClose).not.toHaveBeenCalled();
});
