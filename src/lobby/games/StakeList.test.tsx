/*
 * Renders the stakes against the real store and checks what the player would see: the offer on
 * each button, the split between rapid and other games, the redraws and the currency. State is set
 * by dispatching the actions of finished requests. The tests share one store, so what one
 * dispatches is still there for the next.
 */
import { chooseRapidGames, type GameListEntry } from '@gameplay-sdk';
import { act, render, screen, within } from '@testing-library/react-native';
import { Profiler } from 'react';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { unknownUser } from '@/store/slices/userDefaults';
import { withStore } from '@/store/withStore';
import { GameOffers } from './GameOffers';
import { StakeList } from './StakeList';

// Opening a screen does nothing here, so the rows can be rendered without navigation around them.
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => () => {} }));

const minute = 60_000;
/**
 * The values and sdkParams are matched by position under the number of players: 0.07 belongs to
 * variant 1, 0.5 to variant 2 and 5 to variant 3. The last stake has no parameters.
 */
const points = {
  displayName: 'Points',
  options: {
    pointValue: {
      values: { 2: [0.07, 0.5, 5, 10] },
      sdkParams: { 2: [{ variantId: 1 }, { variantId: 2 }, { variantId: 3 }, null] },
    },
    playersPerTable: { values: ['2'], selectedIndex: 0 },
  },
} as unknown as GameListEntry;

const StakesFor2 = withStore(() => (
  <StakeList entry={points} gameType={1} players="2" isPractice={false} />
));

/**
 * Reads the button of each row from top to bottom and keeps its label up to the first comma, which
 * is the offer itself.
 */
const offers = () =>
  screen
    .getAllByTestId('stake')
    .map((row) => within(row).getByRole('button').props.accessibilityLabel.split(',')[0]);

// The slices must be in the store before the first test dispatches to them.
beforeAll(addGameSlices);

it('offers a seat to whoever can pay to the paisa, and for as long as a game is free', () => {
  // Must come before Date.now(), so that the start and end times are measured on the same clock
  // that the test moves forward.
  jest.useFakeTimers();
  const now = Date.now();
  // 80 times 0.07 is 5.6, but floating point makes it 5.6000000000000005. A bare comparison with
  // this balance would turn the player away from the first stake.
  store.dispatch({
    type: 'GET_USER_SUMMARY_SUCCEEDED',
    payload: { ...unknownUser, effectiveBalance: 5.6 },
  });
  store.dispatch({
    type: 'GET_FREE_VARIANTS_SUCCEEDED',
    payload: {
      raraZaraGame: [{ variantId: 2 }],
      extraRaraZaraGame: [
        { variantId: 3, preStartTime: now, startTime: now + minute, endTime: now + 2 * minute },
      ],
    },
  });
  render(<StakesFor2 />);
  expect(offers()).toEqual(['Play', 'Play', 'Add Cash', 'Play']);
  // Variant 3 is free from one minute to two minutes after now. The first step lands on its start
  // and turns Add Cash into Play, the second lands on its end and turns it back, so the end no
  // longer counts as free.
  act(() => jest.advanceTimersByTime(minute));
  expect(offers()).toEqual(['Play', 'Play', 'Play', 'Play']);
  act(() => jest.advanceTimersByTime(minute));
  expect(offers()).toEqual(['Play', 'Play', 'Add Cash', 'Play']);
});

it.each([
  ['the others until rapid ones are asked for', false, ['₹1', '₹2']],
  ['the rapid games once they are', true, ['₹1']],
])('with rapid games, the lobby shows %s, and picked games all', async (_which, isRapid, shown) => {
  // The first and third stakes both cost 1 and differ just in the rapid flag, so the filter cannot
  // be passed by price alone.
  const games = {
    1002: {
      options: {
        entryFee: { values: { 2: [1, 2, 1] }, isRapidVariant: { 2: [false, false, true] } },
        playersPerTable: { values: ['2'] },
      },
    },
  };
  store.dispatch({ type: 'GET_REAL_GAMES_SUCCEEDED', payload: { games, order: ['1', '1002'] } });
  await act(() => chooseRapidGames(2, '2', isRapid));
  const cash = games[1002] as unknown as GameListEntry;
  const game = { type: 2, name: 'Pool 101', playerCounts: ['2'], cash };
  const Lobby = withStore(() => <GameOffers game={game} players="2" />);
  const Picked = withStore(() => (
    <StakeList entry={cash} gameType={2} players="2" isPractice={false} />
  ));
  const prices = () => screen.getAllByText(/^₹/).map((price) => price.props.children);
  render(<Lobby />);
  expect(prices()).toEqual(shown);
  // From here screen looks at this latest render, so the prices of the lobby above are not counted
  // again.
  render(<Picked />);
  expect(prices()).toEqual(['₹1', '₹2', '₹1']);
});

it('draws the tables anew only if a reading of the balance brings news', () => {
  const draw = jest.fn();
  const game = { type: 1, name: 'Points', playerCounts: ['2'], cash: points };
  const Lobby = withStore(() => (
    <Profiler id="offers" onRender={draw}>
      <GameOffers game={game} players="2" />
    </Profiler>
  ));
  // Builds a new payload object at each call. Two readings of 50 are thus equal in content but not
  // the same object.
  const read = (effectiveBalance: number) =>
    act(() => {
      const payload = { ...unknownUser, effectiveBalance };
      store.dispatch({ type: 'GET_USER_SUMMARY_SUCCEEDED', payload });
    });
  read(50);
  render(<Lobby />);
  // Forgets the draws of the first mount, so that only those caused by the next readings count.
  draw.mockClear();
  read(50);
  expect(draw).not.toHaveBeenCalled();
  read(1);
  expect(draw).toHaveBeenCalled();
});

it('counts the stakes of practice games in chips', () => {
  const Practice = withStore(() => (
    <StakeList entry={points} gameType={1} players="2" isPractice />
  ));
  render(<Practice />);
  // getAllByText throws when it finds nothing, so this line fails by itself if the chips are
  // missing.
  expect(screen.getAllByText('0.50')).toBeTruthy();
  expect(screen.queryAllByText(/₹/)).toEqual([]);
});
