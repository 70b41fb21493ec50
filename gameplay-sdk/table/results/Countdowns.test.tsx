/*
 * Drives the countdowns under a fake clock and a mocked app state, and reads the result from the
 * real store. The first test walks one last game through every condition that stops or restarts
 * the timed leaving; the second wakes up after a rematch offer has run out. Both put the real
 * timers back at their end.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { type AppActivity, currentAppState, onAppStateChange } from '@/platform/appState';
import { sdkUserApi } from '../../api/sdkUserApi';
import { GamesController } from '../../engine/GamesController';
import { REMATCH_VISIBILITY } from '../../foundation/constants/postGame';
import {
  setLeaveTableDialog,
  setScoreWindowVisibility,
  setUIGamePlayProperty,
} from '../../store/uiGamePlayActions';
import { openTable, startStore } from '../../testing/store';
import { hideAddTableModal, showAddTableModal } from '../addGame/addTable';
import { Countdowns } from './Countdowns';

jest.mock('@/platform/appState');

/**
 * The new state must be in place before the listener runs, because useSyncExternalStore answers
 * the call by reading currentAppState again.
 */
function moveApp(to: AppActivity) {
  jest.mocked(currentAppState).mockReturnValue(to);
  act(() => jest.mocked(onAppStateChange).mock.lastCall?.[0](to));
}

it('leaves time to read the results of a last game, to choose the next one and to look at another app, then makes way for the news', async () => {
  jest.useFakeTimers();
  jest.spyOn(sdkUserApi, 'getStoreUserSummary').mockResolvedValue({} as never);
  // Set before rendering: unless the app is in front, the leaving timer does not start.
  jest.mocked(currentAppState).mockReturnValue('active');
  const tables = jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue({ data: {} });
  const store = startStore();
  openTable({ currentState: 'settlement', common: { tableId: 9, isLastGame: true } });
  render(
    <Provider store={store}>
      <Countdowns tableId={9} isOutcomeOut hasEveryoneDeclared isReading={false} />
    </Provider>,
  );
  act(() => {
    setScoreWindowVisibility(9, true);
    setLeaveTableDialog(9, true);
  });
  const areOpenAfter = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(ms));
    return store.getState().uiGamePlayReducer.tables[9]?.scoreWindowVisibility;
  };
  expect(await areOpenAfter(9000)).toBe(true);
  act(() => void showAddTableModal());
  expect(await areOpenAfter(60_000)).toBe(true);
  act(() => void hideAddTableModal());
  moveApp('background');
  expect(await areOpenAfter(60_000)).toBe(true);
  moveApp('active');
  // Coming back started a fresh 10,000 ms interval. Its first tick meets this one failure, so the
  // window is still open at 11,000; the tick at 20,000 succeeds, which the next wait reaches at
  // 21,000.
  tables.mockRejectedValueOnce(new Error('No line'));
  expect(await areOpenAfter(11_000)).toBe(true);
  expect(await areOpenAfter(10_000)).toBe(false);
  jest.useRealTimers();
});

it.each([
  ['a rematch whose time ran out while the phone slept is over', 'visible', true],
  ['one that was declined before has not run out', 'invisible', false],
] as const)('%s, though the table has ended by then', (_what, visibility, hasExpired) => {
  jest.useFakeTimers();
  const store = startStore();
  const rematchResponse = {
    timerType: 'REMATCH' as const,
    rematchTimerExpiry: Date.now() + 10_000,
  };
  openTable({ currentState: 'complete', common: { tableId: 9, rematchResponse } });
  setUIGamePlayProperty(9, 'rematchVisibility', REMATCH_VISIBILITY[visibility]);
  render(
    <Provider store={store}>
      <Countdowns tableId={9} isOutcomeOut hasEveryoneDeclared isReading={false} />
    </Provider>,
  );
  // Moves the clock without firing timers, as sleep does: the 10 second offer is now 50 seconds
  // late.
  jest.setSystemTime(Date.now() + 60_000);
  // Opening the dialog forces a render in which the countdown itself is gone, so only the check in
  // useRematch can end the offer.
  act(() => setLeaveTableDialog(9, true));
  const { rematchVisibility, isRematchRequestExpired } =
    store.getState().uiGamePlayReducer.tables[9] ?? {};
  expect(rematchVisibility).toBe(REMATCH_VISIBILITY.invisible);
  expect(isRematchRequestExpired).toBe(hasExpired);
  jest.useRealTimers();
});
