import { act, render, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { RecommendedGames } from './RecommendedGames';

jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => () => {} }));

const entry = (displayName: string, players: string, variantIds: number[]) => ({
  displayName,
  options: {
    entryFee: {
      values: { [players]: variantIds },
      sdkParams: { [players]: variantIds.map((variantId) => ({ variantId })) },
    },
    playersPerTable: { values: [players], selectedIndex: 0 },
  },
});

const succeed = (action: string, payload: unknown) =>
  act(() => void store.dispatch({ type: `${action}_SUCCEEDED`, payload } as never));

const Recommended = withStore(RecommendedGames);
const rows = () => screen.queryAllByTestId('stake').length;

beforeAll(addGameSlices);

it('recommends the first two games, after a deposit without a benefit all of them', () => {
  jest.useFakeTimers();
  const recommend = (...ids: number[]) =>
    succeed(
      'GET_USER_GAMES_RECOMMENDATION',
      ids.map((variantId) => ({ variantId })),
    );
  recommend(5, 6, 7);
  const { rerender } = render(<Recommended onViewAllGamesPress={jest.fn()} />);
  expect(screen.getByText('View All Games')).toBeTruthy();
  expect([rows(), screen.queryByRole('header')]).toEqual([0, null]);

  succeed('GET_REAL_GAMES', {
    games: { 1004: entry('Deals', '2', [4, 5, 6]), 1002: entry('Pool 101', '6', [7]) },
  });
  rerender(<Recommended onViewAllGamesPress={jest.fn()} />);
  expect([rows(), screen.queryAllByText('Deals').length > 0]).toEqual([2, true]);
  // They may come under a thumb that has just paid, and so may those for a first deposit.
  expect(screen.getByTestId('hasty-tap-shield')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByTestId('hasty-tap-shield')).toBeNull();
  recommend(7, 6, 5);
  expect(screen.getByTestId('hasty-tap-shield')).toBeTruthy();
  rerender(<Recommended isZeroBenefitsReceived onViewAllGamesPress={jest.fn()} />);
  expect(rows()).toBe(3);

  recommend();
  rerender(<Recommended onViewAllGamesPress={jest.fn()} />);
  expect(screen.queryByText('View All Games')).toBeNull();
});
