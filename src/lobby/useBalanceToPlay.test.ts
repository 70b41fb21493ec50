/*
 * Runs the hook against the app's real store and feeds it user summaries, from the reducer's
 * initial state through a null balance to zero. An unknown balance and an empty one must stay two
 * different answers.
 */
import { gameReducers } from '@gameplay-sdk';
import { act, renderHook } from '@testing-library/react-native';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { unknownUser } from '@/store/slices/userDefaults';
import { withStore } from '@/store/withStore';
import { useBalanceToPlay } from './useBalanceToPlay';

it('keeps nobody from a game whose balance is unknown', () => {
  const atFirst = gameReducers.userSummaryReducer(undefined, { type: '' });
  // toBe compares identity, so the reducer has to start from this very object and not from an
  // equal copy.
  expect(atFirst.userSummary).toBe(unknownUser);
  addGameSlices();
  const { result } = renderHook(useBalanceToPlay, {
    wrapper: withStore(({ children }) => children),
  });
  const come = (effectiveBalance: number | null) =>
    act(() => {
      const payload = { ...unknownUser, effectiveBalance };
      store.dispatch({ type: 'GET_USER_SUMMARY_SUCCEEDED', payload } as never);
    });
  expect(result.current).toBe(Number.POSITIVE_INFINITY);
  come(null);
  expect(result.current).toBe(Number.POSITIVE_INFINITY);
  // Zero is a known balance and must come through as 0; a check for falsy values would turn it
  // into infinity.
  come(0);
  expect(result.current).toBe(0);
});
