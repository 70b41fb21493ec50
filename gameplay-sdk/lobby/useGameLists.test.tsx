/*
 * Runs the hook against a real store and plays the server by dispatching the actions that loading
 * ends with. Each case moves both lists, since the hook's answer is made from the pair. Fake
 * timers stand in for the waits between one request and the next.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { GamesController } from '../engine/GamesController';
import { startStore } from '../testing/store';
import { useGameLists } from './useGameLists';

const games = (id: number) => ({ games: { [id]: { options: {} } }, order: [`${id}`] });

/**
 * The store is read when this draws, not when it is defined, so each test gets the one made just
 * before it.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
const arrive = (kind: 'REAL' | 'PRACTICE', payload: object) =>
  act(() => void store.dispatch({ type: `GET_${kind}_GAMES_SUCCEEDED`, payload }));

let store: ReturnType<typeof startStore>;
beforeEach(() => {
  jest.useFakeTimers();
  store = startStore();
});

// Only the practice list fails here: a lobby led by cash can do without it, one led by practice
// cannot.
it.each([
  ['cash', 'here'],
  ['practice', 'failed'],
] as const)('without practice games those of a lobby led by %s are %s', (leading, state) => {
  const { result } = renderHook(() => useGameLists(leading), { wrapper });
  arrive('REAL', games(1001));
  expect(result.current).toBe('loading');
  act(() => void store.dispatch({ type: 'GET_PRACTICE_GAMES_FAILED', errors: new Error('500') }));
  expect(result.current).toBe(state);
});

it('asks a few times for a list that comes empty, and then tells the player', () => {
  const ask = jest.spyOn(GamesController, 'getRealGames').mockImplementation(async () => {
    store.dispatch({ type: 'GET_REAL_GAMES_SUCCEEDED', payload: { games: {}, order: [] } });
    return undefined;
  });
  const { result } = renderHook(() => useGameLists('cash'), { wrapper });
  arrive('PRACTICE', games(2001));
  expect(result.current).toBe('loading');

  // The next timer is set only once the state has been drawn again, which happens as each act
  // ends. One long jump inside a single act would therefore fire just the first of the three
  // waits.
  for (let minute = 0; minute < 10; minute++) act(() => jest.advanceTimersByTime(60_000));
  expect(ask).toHaveBeenCalledTimes(3);
  expect(result.current).toBe('failed');

  // Giving up is not final: a list that arrives later still turns the answer to here.
  arrive('REAL', games(1001));
  expect(result.current).toBe('here');
});
