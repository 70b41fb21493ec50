/*
 * Runs the alert line against a real store and a fake clock: how long an alert stays, what is held
 * back while players are hidden, and what a broken line does to it. Each test opens a table first,
 * then changes the store inside act and looks for the text on screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { currentToast } from '@/platform/toast/current';
import { connectionError } from '../../engine/connection/failures';
import type { GameTableStateName } from '../../engine/protocol/enums';
import { initialRoomState } from '../../engine/records/roomState';
import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { TABLE_ALERT_MESSAGE_CODES } from '../../foundation/constants/tableTimes';
import { setHidingInfoBeforeTossTableUiProperty } from '../../store/hidingInfoBeforeTossActions';
import { dispatchToStore } from '../../store/storeHolder';
import { updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore } from '../../testing/store';
import { AlertMessage } from './AlertMessage';
import { showFailure, showWarning } from './alerts';

jest.useFakeTimers();

const tableId = 12;

/**
 * The room's address and the key in networkState must be the same string, or the line's state
 * would not be found for this room.
 */
const url = 'ws://table';
const setLine = (isUp: boolean) =>
  updateGamePlay('updateRoom', { ...initialRoomState(url), networkState: { [url]: isUp } });

/**
 * The line is set up and the hiding of players is set outright, because the component shows
 * nothing without a good line and takes an unset flag for hiding.
 */
function open(currentState: GameTableStateName, hidesPlayers = false) {
  const store = startStore();
  openTable({ currentState, common: { tableId } });
  setLine(true);
  setHidingInfoBeforeTossTableUiProperty(tableId, { isEnabledForThisTable: hidesPlayers });
  render(
    <Provider store={store}>
      <AlertMessage />
    </Provider>,
  );
}
const pass = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
const isShown = (text: string) => screen.queryByText(text) !== null;

// 2900 ms count as 2000. The second alert comes at 1500 and so lasts until 3500; had the first
// timer lived on, the text would have gone at 2000.
it('shows an alert for its whole seconds, and a new one for its own', () => {
  open('running');
  act(() => showWarning(tableId, 'Wait', 2900));
  pass(1500);
  act(() => showWarning(tableId, 'Wait', 2900));
  pass(1999);
  expect(isShown('Wait')).toBe(true);
  pass(1);
  expect(isShown('Wait')).toBe(false);

  // 900 ms round down to zero whole seconds, so this one is not drawn even briefly.
  act(() => showWarning(tableId, 'Too short', 900));
  expect(isShown('Too short')).toBe(false);
});

it('keeps to itself whatever could tell who sits at the table, except a move to another one', () => {
  open('timerRunning', true);
  act(() => showWarning(tableId, 'Ravi has joined'));
  expect(isShown('Ravi has joined')).toBe(false);
  const alertMessage = {
    labelSkin: 'default',
    image: '',
    baseTime: 3000,
    message: 'You have moved',
    alertCode: TABLE_ALERT_MESSAGE_CODES.tableReallocation,
  } as const;
  act(() => dispatchToStore(UI_GAME_PLAY.setAlertMessage, { tableId, alertMessage }));
  expect(isShown('You have moved')).toBe(true);
});

// The clock stands still here: the alert is only covered while the line is down, not cleared, and
// so comes back with the line.
it('gives way to the banner about a line that is down, and a toast tells what failed for that', () => {
  open('running');
  act(() => showWarning(tableId, 'Wait'));
  act(() => setLine(false));
  expect(isShown('Wait')).toBe(false);
  // The order matters: the failure has to be reported while the line is still down to end up in a
  // toast.
  act(() => {
    showFailure(tableId, connectionError('NOT_CONNECTED'));
    setLine(true);
  });
  expect(currentToast()?.text).toBe('You are offline. We are trying to reconnect.');
  expect(isShown('Wait')).toBe(true);
});
