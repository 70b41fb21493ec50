/*
 * Plays an empty answer for the cash list through the retries of `useGameLists`, on fake timers
 * and with the app's store. The practice list is filled first, so the state reported afterwards
 * depends on the cash list alone.
 */
import { GamesController } from '@gameplay-sdk';
import { act, renderHook } from '@testing-library/react-native';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { useGameLists } from './useGameLists';

const games = (id: number) => ({ games: { [id]: { options: {} } }, order: [`${id}`] });
const arrive = (kind: 'REAL' | 'PRACTICE', payload: object) =>
  act(() => void store.dispatch({ type: `GET_${kind}_GAMES_SUCCEEDED`, payload }));

it('asks a few times for a list that comes empty, and then tells the player', () => {
  addGameSlices();
  jest.useFakeTimers();
  // Each request succeeds but brings no games, which has to count as still missing.
  const ask = jest.spyOn(GamesController, 'getRealGames').mockImplementation(async () => {
    store.dispatch({ type: 'GET_REAL_GAMES_SUCCEEDED', payload: { games: {}, order: [] } });
    return undefined;
  });
  const { result } = renderHook(useGameLists, { wrapper: withStore(({ children }) => children) });
  arrive('PRACTICE', games(2001));
  expect(result.current).toBe('loading');

  // Advancing in separate `act` calls lets React run its effects between steps, so that each
  // answer can set up the next wait.
  for (let minute = 0; minute < 10; minute++) act(() => jest.advanceTimersByTime(60_000));
  expect(ask).toHaveBeenCalledTimes(3);
  expect(result.current).toBe('failed');

  // A list that turns up after the last retry still clears the failure.
  arrive('REAL', games(1001));
  expect(result.current).toBe('here');
});
