/*
 * Checks the two tournament views against a started store with table 12, tournament 7 and round 2.
 * The first test changes the player's state through `updateGamePlay` and counts the requests on
 * the engine bus under a fake clock. The second lets the request for the details bring nothing,
 * then dispatches the success action by hand and compares the texts in their order on screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { EM_EVENTS, engineBus } from '../../../engine/eventBus';
import { GamesController } from '../../../engine/GamesController';
import type { UserStatus } from '../../../engine/protocol/enums';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { GET_TOURNAMENT_DETAILS } from '../../../foundation/constants/actionTypes';
import { UserInfo } from '../../../foundation/UserInfo';
import { updateGamePlay } from '../../../store/updateGamePlay';
import { openTable, startStore, tableWith } from '../../../testing/store';
import { RoundStartInfo } from './RoundStartInfo';
import { TournamentPrizeStructure } from './TournamentPrizeStructure';

const common = { tableId: 12, variantType: 400 as const, tournamentId: 7, round: 2 };

it('keeps whoever waits for the next round informed, as often as the server wishes', () => {
  jest.useFakeTimers();
  UserInfo.getInstance().setUserId(1);
  const request = jest.fn();
  engineBus.on(EM_EVENTS.processUIRequest, request);
  const store = startStore();
  openTable({ common });
  render(
    <Provider store={store}>
      <RoundStartInfo />
    </Provider>,
  );
  // Each call replaces the table's settlement. The player in it has id 1, the one given to
  // `UserInfo`, so the state belongs to whoever is looking.
  const become = (state: UserStatus, pollInterval: number) =>
    act(() => {
      // The start lies 3,725.5 seconds ahead: 3,600 + 120 + 5 and a half, which is shown as
      // 01:02:05.
      const roundStartInfo = {
        pollInterval,
        startTime: Date.now() + 3_725_500,
        status: 1,
        roundCompletedMessage: '',
        tablesCompleted: 7,
        tablesRemaining: 3,
        totalTables: 10,
      };
      const table = { common: { ...common, playerList: [{ id: 1, state }] } };
      updateGamePlay(
        'round',
        tableWith({ ...table, currentState: 'settlement', settlement: { roundStartInfo } }),
      );
    });
  become('playing', 5000);
  // A poll interval alone starts nothing; the player must also be waiting for the next round.
  expect(request).not.toHaveBeenCalled();

  become('Qualified', 5000);
  expect(screen.getByText('3/10 tables are left')).toBeTruthy();
  expect(screen.getByText('01:02:05')).toBeTruthy();
  act(() => jest.advanceTimersByTime(10_000));
  // In 10,000 ms at an interval of 5,000 that makes three: one at once, one at 5,000 and one at
  // 10,000.
  expect(request).toHaveBeenCalledTimes(3);

  become('playing', 5000);
  act(() => jest.advanceTimersByTime(10_000));
  // The count stays at three although the interval is still 5,000, so leaving the waiting state
  // has ended the polling.
  expect(request).toHaveBeenCalledTimes(3);
  expect(screen.queryByText('3/10 tables are left')).toBeNull();
  screen.unmount();
  engineBus.removeListener(EM_EVENTS.processUIRequest, request);
  jest.useRealTimers();
});

it('lists the prizes from the final down, and marks the round that is played', async () => {
  jest.spyOn(GamesController, 'getTournamentDetails').mockResolvedValue(undefined);
  jest.spyOn(ConfigController, 'isCashApp').mockReturnValue(true);
  const store = startStore();
  openTable({ common });
  render(
    <Provider store={store}>
      <TournamentPrizeStructure />
    </Provider>,
  );
  // A failed request brings nothing.
  expect(await screen.findByText('Try again')).toBeTruthy();
  const prize = (amount: number, amountString = '') => ({ amount, amountString, totalPlayers: 1 });
  // Keyed by round, then by position, with the final last; the list is expected the other way
  // round.
  const prizes = {
    1: { 11: prize(-1) },
    2: { 1: prize(0, 'Sunday ticket') },
    3: { 1: prize(5000, 'Sunday ticket') },
  };
  act(() => {
    // The id in `extraParams` has to be the table's `tournamentId`, under which the view looks up
    // the details.
    store.dispatch({
      type: `${GET_TOURNAMENT_DETAILS}_SUCCEEDED`,
      payload: { tournament: { prizes } },
      extraParams: { tournamentId: 7 },
    });
  });
  // Of the positions the pattern matches only the 11th, which also shows that 11 takes "th" and
  // not "st". The other positions and the numbers of players are left out.
  const texts = screen.getAllByText(/final|Round|₹|^Sunday|Qualifies|11th/).map(textOf);
  expect(texts).toEqual([
    'final',
    '₹5,000 + ',
    'Sunday ticket',
    'semifinal · In Progress',
    'Sunday ticket',
    'Round 1',
    '11th Position',
    'Qualifies',
  ]);
});

/**
 * Children may be one value or an array of them; wrapping and flattening makes both a list, so
 * `'a'` gives "a" and `['a', 'b']` gives "ab".
 */
const textOf = ({ props: { children } }: { props: { children?: unknown } }) =>
  [children].flat().join('');
