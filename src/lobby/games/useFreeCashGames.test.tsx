/*
 * Runs the hook against the app's store to show that a gift moves the player to its table size one
 * time only. Gifts and choices are dispatched as actions, and the hook's own dispatch comes back
 * to it through the selected player count.
 */
import type { GameListEntry } from '@gameplay-sdk';
import { act, renderHook } from '@testing-library/react-native';
import { store, useAppSelector } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { setCurrentGameVariant } from '../lobbyActions';
import { useFreeCashGames } from './useFreeCashGames';

/**
 * The same stake has its own variant for each table size, 12 for two players and 16 for six, so a
 * gift of 12 is out of sight at six.
 */
const cash = {
  options: {
    pointValue: {
      values: { 2: [1], 6: [1] },
      sdkParams: { 2: [{ variantId: 12 }], 6: [{ variantId: 16 }] },
    },
  },
} as unknown as GameListEntry;
const games = [{ type: 1, name: 'Points', playerCounts: ['2', '6'], cash }];

const give = (...ids: number[]) =>
  act(
    () =>
      void store.dispatch({
        type: 'GET_FREE_VARIANTS_SUCCEEDED',
        payload: { raraZaraGame: ids.map((variantId) => ({ variantId })), extraRaraZaraGame: [] },
      }),
  );
const choose = (players: string) => act(() => void store.dispatch(setCurrentGameVariant(players)));

it('turns to a free game once, and leaves the player the other tables', () => {
  addGameSlices();
  choose('6');
  const { result } = renderHook(
    () => {
      // Read from the store and not fixed, or the hook's turn to another table size would not show
      // in the result.
      const players = useAppSelector((state) => state.lobbyReducer.currentGameVariant);
      return { players, hasFreeGames: useFreeCashGames(games, players) };
    },
    { wrapper: withStore(({ children }) => children) },
  );
  expect(result.current).toEqual({ players: '6', hasFreeGames: false });
  give(12);
  expect(result.current).toEqual({ players: '2', hasFreeGames: true });
  // The gift still sits at two players, so the place the effect depends on is unchanged and it
  // does not run again.
  choose('6');
  expect(result.current).toEqual({ players: '6', hasFreeGames: false });
});
