import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore, tableWith } from '../../testing/store';
import { GameplayActionModal } from './GameplayActionModal';
import { TableDeckCards } from './TableDeckCards';

it('closes the list of discarded cards when somebody finishes', () => {
  const store = startStore();
  const common = { tableId: 7 };
  openTable({ currentState: 'running', common });
  render(
    <Provider store={store}>
      <TableDeckCards />
      <GameplayActionModal />
    </Provider>,
  );
  fireEvent(screen.getByText(/^Open\sCards$/), 'pressIn');
  expect(screen.getByRole('button', { name: 'Close' })).toBeTruthy();
  act(() => updateGamePlay('', tableWith({ currentState: 'finish', common })));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});
