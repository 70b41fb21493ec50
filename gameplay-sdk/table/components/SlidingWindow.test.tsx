/*
 * Splits a double tap into its halves on a fake clock. The first press closes the sheet through
 * its backdrop, and the second must meet a backdrop that does nothing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { TouchDown } from '../../foundation/components/TouchDown';
import { startStore } from '../../testing/store';
import { SlidingWindow } from './SlidingWindow';

const drawCard = jest.fn();
const close = jest.fn();

function TableUnderMenu() {
  const [isOpen, setIsOpen] = useState(true);
  // Set while rendering, because only the component has the setter; the mock thus counts calls and
  // really closes the sheet.
  close.mockImplementation(() => setIsOpen(false));
  return (
    <>
      <TouchDown onPress={drawCard}>
        <Text>Deck</Text>
      </TouchDown>
      <SlidingWindow isVisible={isOpen} from="right" onClose={close}>
        {null}
      </SlidingWindow>
    </>
  );
}

it('shields the table from the second half of the tap that closed it, and no longer', () => {
  jest.useFakeTimers();
  render(
    <Provider store={startStore()}>
      <TableUnderMenu />
    </Provider>,
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const thumb = { nativeEvent: { pageX: 400, pageY: 150 } };
  // A leaving sheet still takes touches, though a screen reader finds it no more.
  const shields = () => screen.queryAllByTestId('modal-backdrop', { includeHiddenElements: true });
  const tapShields = () => {
    for (const shield of shields()) fireEvent.press(shield, thumb);
  };
  wait(1000);
  tapShields();
  wait(450);
  // Still mounted 450 ms after closing and gone at 550, so the lingering time must end between the
  // two.
  expect(shields()).toHaveLength(1);
  tapShields();
  expect(close).toHaveBeenCalledTimes(1);
  wait(100);
  // Checked before the deck is pressed, since fireEvent ignores whatever lies over its target.
  expect(shields()).toHaveLength(0);
  fireEvent(screen.getByText('Deck'), 'pressIn', thumb);
  expect(drawCard).toHaveBeenCalledTimes(1);
});
