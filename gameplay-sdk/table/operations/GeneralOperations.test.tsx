/*
 * Mounts GeneralOperations in a Provider with a fresh store and checks what it does in the
 * background, since it draws nothing. The tests look at spies, store state and events sent over
 * engineBus. Many of its effects hand back a cleanup, so unmounting is part of what several tests
 * check.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { announceTable } from '../../engine/announceTable';
import { LatencyController } from '../../engine/connection/LatencyController';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { GamesController } from '../../engine/GamesController';
import type { TableReply } from '../../engine/records/tableReplies';
import { ConfigController } from '../../foundation/config/ConfigController';
import { GET_TOURNAMENTS } from '../../foundation/constants/actionTypes';
import { setSDKCallbacks } from '../../foundation/hostCallbacks';
import {
  disposePollGames,
  disposePollJoinedGames,
  startPollGameplayJoinedGames,
  startPollGames,
} from '../../host/polls';
import { openTable, startStore } from '../../testing/store';
import { setInsufficientBalance } from '../modals/notices/notices';
import { LottieAnimationController } from '../results/LottieAnimationController';
import { GeneralOperations } from './GeneralOperations';

// Every export becomes a mock that returns undefined, so no polling runs and the calls can be
// counted.
jest.mock('../../host/polls');

const hour = 60 * 60 * 1000;

it('measures the network and pauses the lobby for as long as the tables are open', () => {
  // The spies sit on the shared instance, so they also see calls that reach it through
  // GamesController.
  const latency = LatencyController.getInstance();
  const [init, dispose] = [jest.spyOn(latency, 'init'), jest.spyOn(latency, 'dispose')];
  render(
    <Provider store={startStore()}>
      <GeneralOperations />
    </Provider>,
  );
  expect(init).toHaveBeenCalledTimes(1);
  expect(disposePollGames).toHaveBeenCalledTimes(1);
  // pauseLobby hands startPollGames back as its cleanup, so it may run only at the unmount below.
  expect(startPollGames).not.toHaveBeenCalled();
  screen.unmount();
  expect(dispose).toHaveBeenCalledTimes(1);
  expect(startPollGames).toHaveBeenCalledTimes(1);
});

it('opens a table without the refusal of an earlier seat that came too late to be read', () => {
  const store = startStore();
  // The refusal must be in the store before the render, because it is the mount that clears it.
  setInsufficientBalance(true, 'Add ₹50 to play');
  render(
    <Provider store={store}>
      <GeneralOperations />
    </Provider>,
  );
  expect(store.getState().insufficientBalanceReducer.isInsufficientBalanceVisible).toBe(false);
});

it('has the first win celebrated, too', () => {
  render(
    <Provider store={startStore()}>
      <GeneralOperations />
    </Provider>,
  );
  const data = { type: 'game_settlement_response' } as TableReply;
  // The controller can raise the flag only if it exists when this event goes out. followWins sees
  // to that at mount; the getInstance call below would come too late.
  engineBus.emit(EM_EVENTS.processUIResponse, { responseType: '', tableId: 12, data });
  const flags = LottieAnimationController.getInstance();
  expect(flags.getControls(12, 'scoreboardConfetti')).toBe(true);
});

it('asks for the tournaments when nobody has yet, since one may be about to seat the player', () => {
  // The mocked request puts nothing in the store, so the list stays empty until the test
  // dispatches it by hand.
  const ask = jest.spyOn(GamesController, 'getTournaments').mockResolvedValue(undefined);
  ConfigController.init({ additionalParams: { tournamentsEnabled: true } });
  const store = startStore();
  // Each call is one full visit to the tables: the effects run at mount, then their cleanups.
  const open = () =>
    render(
      <Provider store={store}>
        <GeneralOperations />
      </Provider>,
    ).unmount();
  open();
  // The order decides, not the tournaments themselves: one entry in it is enough for the second
  // visit to ask for nothing.
  const payload = { tournaments: {}, order: [1], availableFilters: [] };
  store.dispatch({ type: `${GET_TOURNAMENTS}_SUCCEEDED`, payload });
  open();
  expect(ask).toHaveBeenCalledTimes(1);
});

it('watches the joined games until the last tournament that is close has seated the player', () => {
  const store = startStore();
  render(
    <Provider store={store}>
      <GeneralOperations />
    </Provider>,
  );
  // Builds a tournament that starts the given number of hours from now; the tests vary only that
  // and the place on the waiting list.
  const tournament = (hours: number, waitlistPosition: number) => ({
    status: 3,
    userStatus: { waitlistPosition },
    startsAt: Date.now() + hours * hour,
  });
  // Numbers 3 (13 hours) and 4 (8 hours, position -1) start later than number 2 and still must not
  // count, which leaves number 2, at 5 hours, as the last.
  const tournaments = {
    1: tournament(1, 0),
    2: tournament(5, 2),
    3: tournament(13, 0),
    4: tournament(8, -1),
  };
  // The poll is started from an effect, which act runs before the expectation is checked.
  act(() => {
    const payload = { tournaments, order: [1, 2, 3, 4], availableFilters: [] };
    store.dispatch({ type: `${GET_TOURNAMENTS}_SUCCEEDED`, payload });
  });
  // The time passed on is one minute after the start of number 2. Comparing the whole list of
  // calls also shows that the mount, still without tournaments, started no poll.
  expect(jest.mocked(startPollGameplayJoinedGames).mock.calls).toEqual([
    [tournaments[2].startsAt + 60_000],
  ]);
  // No count is expected here, because the poll is also stopped at mount, when no tournament is
  // near.
  screen.unmount();
  expect(disposePollJoinedGames).toHaveBeenCalled();
});

it('tells the host of stuck tables, settled games and the table that came before the screen', () => {
  jest.useFakeTimers();
  const [logMixpanelEvent, reportAnomaly] = [jest.fn(), jest.fn()];
  setSDKCallbacks({ logMixpanelEvent, reportAnomaly });
  const store = startStore();
  openTable({ common: { tableId: 12, isLastGame: true } });
  // The table is announced and the timers run while nobody listens yet. Only the repeat at mount,
  // through announceUnheardTable, can bring the launch to the host.
  announceTable();
  jest.runOnlyPendingTimers();
  render(
    <Provider store={store}>
      <GeneralOperations />
    </Provider>,
  );
  const settle = (variantType: number, currentState: 'settlement' | 'complete') =>
    engineBus.emit(EM_EVENTS.processGameAnalyticsEvent, {
      eventName: 'gameStateChange',
      tableId: 12,
      variantType,
      currentState,
    });
  // Three changes of state give two settled events: 'complete' adds none.
  settle(200, 'settlement');
  settle(200, 'complete');
  settle(100, 'settlement');
  engineBus.emit(EM_EVENTS.reportAnomaly, { anomalyFeature: 'tableStuck', tableId: 12 });
  jest.runOnlyPendingTimers();
  // The isLastGame flag of the opened table comes out as 'markedLastGameOn'.
  const settled = expect.objectContaining({ tableId: 12, markedLastGame: 'markedLastGameOn' });
  jest.runOnlyPendingTimers();
  // The order counts: the launch is logged after both settled games, although the mount came
  // before them.
  expect(logMixpanelEvent.mock.calls).toEqual([
    ...Array(2).fill(['GameTableSettled', settled]),
    ['GametableLaunched', expect.objectContaining({ tableId: 12 })],
  ]);
  expect(reportAnomaly.mock.calls).toEqual([['tableStuck', 'count', 1]]);
  screen.unmount();
  jest.useRealTimers();
});
