import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { GET_JOINED_GAMES_VIA_WS } from '../../foundation/constants/actionTypes';
import { startStore } from '../../testing/store';
import { AddGame } from './AddGame';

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
