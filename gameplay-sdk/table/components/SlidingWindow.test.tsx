import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startStore } from '../../testing/store';
import { SlidingWindow } from './SlidingWindow';

it('shields the table from the second half of the tap that closed it', () => {
  jest.useFakeTimers();
  const close = jest.fn();
  const store = startStore();
  const sheet = (isVisible: boolean) => (
    <Provider store={store}>
      <SlidingWindow isVisible={isVisible} from="right" onClose={close}>
        {null}
      </SlidingWindow>
    </Provider>
  );
  // A leaving sheet still takes touches, though a screen reader finds it no more.
  const shields = () => screen.queryAllByTestId('modal-backdrop', { includeHiddenElements: true });
  const { rerender } = render(sheet(true));
  act(() => jest.advanceTimersByTime(1000));
  rerender(sheet(false));
  act(() => jest.advanceTimersByTime(450));
  expect(shields()).toHaveLength(1);
  for (const shield of shields()) fireEvent.press(shield);
  expect(close).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  expect(shields()).toHaveLength(0);
});
