import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { PICK_CARD_SOURCE } from '../../engine/protocol/enums';
import { openTable, startStore } from '../../testing/store';
import { useCoversTable } from '../components/useCoversTable';
import { pickCard } from '../moves/pickCard';
import { PickableDeck } from './PickableDeck';

jest.mock('../moves/pickCard');

function TableUnder({ hasSheet }: { hasSheet: boolean }) {
  useCoversTable(hasSheet);
  return (
    <PickableDeck source={PICK_CARD_SOURCE.close} label="Closed deck">
      {null}
    </PickableDeck>
  );
}

it('gives no card for a tap that was meant for the sheet over it', () => {
  jest.useFakeTimers();
  const store = startStore();
  openTable({ common: { tableId: 7 } });
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { rerender } = render(<TableUnder hasSheet />, { wrapper });
  const touch = () => fireEvent(screen.getByLabelText('Closed deck'), 'pressIn');
  rerender(<TableUnder hasSheet={false} />);
  touch();
  expect(pickCard).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(500));
  touch();
  expect(pickCard).toHaveBeenCalledTimes(1);
});
