import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { openTable, startStore } from '../../testing/store';
import { OpenDeckView } from './OpenDeckView';

it('stays there when news of a table name no open card', () => {
  const store = startStore();
  openTable({ common: { tableId: 7 }, running: { openDeckCard: undefined } });
  render(
    <Provider store={store}>
      <OpenDeckView />
    </Provider>,
  );
  expect(screen.getByRole('button', { name: 'Open deck' })).toBeTruthy();
});
