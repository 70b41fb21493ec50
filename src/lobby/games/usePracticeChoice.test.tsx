/*
 * Checks that the SDK's practice choice, fed by the lobby's own selection, reads the practice list
 * rather than the real one and writes its opening choice back to the store.
 */
import { usePracticeChoice } from '@gameplay-sdk';
import { renderHook } from '@testing-library/react-native';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { useLobbySelection } from './useLobbySelection';

const entry = (values: string[]) => ({ options: { playersPerTable: { values } } });
/**
 * Lists below 2000 get one table size, the others two. Numeric keys of an object sort ascending,
 * so order alone keeps 2003 before 2001 and makes type 3 the first.
 */
const games = (...lists: number[]) => ({
  games: Object.fromEntries(lists.map((list) => [list, entry(list < 2000 ? ['6'] : ['2', '6'])])),
  order: lists.map(String),
});

it('the practice app follows its own list of games, and opens with the first table size', () => {
  addGameSlices();
  store.dispatch({ type: 'GET_REAL_GAMES_SUCCEEDED', payload: games(1001, 1003) });
  store.dispatch({ type: 'GET_PRACTICE_GAMES_SUCCEEDED', payload: games(2003, 2001) });
  const { result } = renderHook(() => usePracticeChoice(useLobbySelection()), {
    wrapper: withStore(({ children }) => children),
  });
  expect(result.current.games.map(({ type }) => type)).toEqual([3, 1]);
  expect(result.current.players).toBe('2');
  expect(store.getState().lobbyReducer).toMatchObject({
    currentGameType: 3,
    currentGameVariant: '2',
  });
});
