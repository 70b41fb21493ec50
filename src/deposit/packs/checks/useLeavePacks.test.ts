/*
 * Checks where the callback of useLeavePacks leads a player who came from a table and was offered
 * no pack. Each case swaps in a store state with one joined game while table 12 is current, runs
 * the callback, then reads the real store and the mocked goBack.
 */
import { renderHook } from '@testing-library/react-native';
import { useGoBackWithEvents } from '@/components/header/useGoBackWithEvents';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { useLeavePacks } from './useLeavePacks';

jest.mock('@/components/header/useGoBackWithEvents');

it.each([
  ['to the table from which the player came', 12, true],
  ['to the lobby if that one is over, though another one waits', 13, false],
])('leads %s', async (_where, joinedTable, isAtTable) => {
  const goBack = jest.fn();
  jest.mocked(useGoBackWithEvents).mockReturnValue(goBack);
  void store.dispatch(setIsInGameplay(false));
  const { result } = renderHook(() => useLeavePacks(undefined, true), {
    wrapper: withStore(({ children }) => children),
  });
  const state = {
    ...store.getState(),
    joinedGamesReducer: { joinedGames: { [joinedTable]: {} } },
    gamePlayReducer: { currentTableId: 12, tables: { 12: { common: { tableId: 12 } } } },
  };
  // The callback reads the store only when it is called, so the swap can follow the render.
  const reading = jest.spyOn(store, 'getState').mockReturnValue(state as never);
  await result.current();
  // The made-up state has no managedSessionReducer, so the real one must be back before the
  // expectation reads it.
  reading.mockRestore();
  expect(store.getState().managedSessionReducer.isInGameplay).toBe(isAtTable);
  expect(goBack).toHaveBeenCalledTimes(isAtTable ? 0 : 1);
});
