import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { GamesController } from '../../engine/GamesController';
import { GET_JOINED_GAMES_VIA_WS, GET_REAL_GAMES } from '../../foundation/constants/actionTypes';
import { startStore } from '../../testing/store';
import { AddTableModalView } from './AddTableModalView';

it('says above the games that no further one is allowed, for as long as that is so', () => {
  jest.spyOn(GamesController, 'getRealGames').mockResolvedValue(undefined as never);
  jest.spyOn(GamesController, 'getPracticeGames').mockResolvedValue(undefined as never);
  const store = startStore();
  store.dispatch({ type: `${GET_REAL_GAMES}_SUCCEEDED`, payload: { games: {}, order: ['1001'] } });
  const sitAt = (...tables: number[]) => {
    const joinedGames = Object.fromEntries(tables.map((tableId) => [tableId, { tableId }]));
    store.dispatch({ type: `${GET_JOINED_GAMES_VIA_WS}_SUCCEEDED`, payload: { joinedGames } });
  };
  sitAt(7, 8, 9);
  render(
    <Provider store={store}>
      <AddTableModalView />
    </Provider>,
  );
  expect(screen.getByText('Maximum 3 games are allowed at same time')).toBeTruthy();
  act(() => sitAt(7, 8));
  expect(screen.queryByText(/^Maximum/)).toBeNull();
});
