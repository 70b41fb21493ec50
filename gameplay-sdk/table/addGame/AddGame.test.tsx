import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { GET_JOINED_GAMES_VIA_WS } from '../../foundation/constants/actionTypes';
import { updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore, tableWith } from '../../testing/store';
import { AddGame } from './AddGame';
import { showAddTableModal } from './addTable';

jest.mock('./AddTableModalView', () => ({ AddTableModalView: () => null }));

it("makes room for a tournament's table that comes to the three others", () => {
  const store = startStore();
  render(
    <Provider store={store}>
      <AddGame />
    </Provider>,
  );
  const joinTables = (count: number) => {
    const joinedGames = Object.fromEntries(Array.from({ length: count }, (_, id) => [id + 1, {}]));
    act(
      () =>
        void store.dispatch({
          type: `${GET_JOINED_GAMES_VIA_WS}_SUCCEEDED`,
          payload: { joinedGames },
        }),
    );
  };
  joinTables(3);
  expect(screen.getByText('Add Game')).toBeTruthy();
  joinTables(4);
  expect(screen.queryByText('Add Game')).toBeNull();
});

it('gives way once to a question of the table, and stays for whoever opens it again', () => {
  const store = startStore();
  const isOpen = () => store.getState().addTableModalReducer.isAddTableModalVisible;
  const countDown = (askSplit: number) => {
    const common = { tableId: 7, dealId: 701, askSplit };
    act(() => updateGamePlay('', tableWith({ currentState: 'timerRunning', common })));
  };
  openTable({ currentState: 'settlement', common: { tableId: 7 } });
  render(
    <Provider store={store}>
      <AddGame />
    </Provider>,
  );
  act(showAddTableModal);
  expect(isOpen()).toBe(true);
  countDown(1);
  expect(isOpen()).toBe(false);
  act(showAddTableModal);
  // The line breaks, and the table repeats its question.
  countDown(0);
  countDown(1);
  expect(isOpen()).toBe(true);
});
