import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Backdrop } from './Backdrop';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('lets the second tap of a double tap pass, and closes by a later one', () => {
  const close = jest.fn();
  render(<Backdrop onPress={close} />);
  const tap = () => fireEvent.press(screen.getByTestId('modal-backdrop'));
  tap();
  expect(close).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(500));
  tap();
  expect(close).toHaveBeenCalledTimes(1);

  // The network has set the phone's clock right.
  jest.setSystemTime(Date.now() - 3_600_000);
  tap();
  expect(close).toHaveBeenCalledTimes(2);
});
