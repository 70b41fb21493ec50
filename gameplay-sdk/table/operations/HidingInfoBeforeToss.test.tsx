/*
 * Plays the countdown before the toss on a fake clock and reads what HidingInfoBeforeToss writes
 * to the store for each table. A test sets up tables with startsIn, mounts with open, then moves
 * time on with pass and compares the entries.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { VARIANT_TYPE } from '../../engine/protocol/enums';
import { ConfigController } from '../../foundation/config/ConfigController';
import type { HidingInfoBeforeTossConfig } from '../../foundation/config/gamePlayConfig';
import { API_STATE, GAME_PLAY, GET_JOINED_GAMES } from '../../foundation/constants/actionTypes';
import { dispatchToStore } from '../../store/storeHolder';
import { openTable, startStore, tableWith } from '../../testing/store';
import { HidingInfoBeforeToss } from './HidingInfoBeforeToss';

const now = Date.now();
const first = 12;
const second = 30;
const common = { variantType: VARIANT_TYPE.Points, variantId: 11 };

let store: ReturnType<typeof startStore>;
/**
 * Undefined until the component has first written something for the table.
 */
const entryOf = (tableId: number) =>
  store.getState().hidingInfoBeforeTossReducer.tablesUiState[tableId];
/**
 * The async act lets store updates and effects settle after the timers have fired.
 */
const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

const startsIn = (tableId: number, seconds: number) => {
  // Counted from the fake clock, so a table opened later in a test still gets its full time.
  const timerRunning = { currentTimerExpiry: Date.now() + seconds * 1000 };
  openTable({ common: { ...common, tableId }, currentState: 'timerRunning', timerRunning });
};

function open(config?: HidingInfoBeforeTossConfig) {
  // An empty object turns the feature on with the players shown for the last 10 seconds; no
  // argument turns it off.
  const hidingInfoBeforeTossConfig = config
    ? { isEnabled: true, showInfoInLastXSeconds: 10, ...config }
    : null;
  ConfigController.setGamePlayConfig({ hidingInfoBeforeTossConfig });
  return render(
    <Provider store={store}>
      <HidingInfoBeforeToss />
    </Provider>,
  );
}

beforeEach(() => {
  jest.useFakeTimers({ now });
  store = startStore();
  // Makes both tables joined games, so that the one not on screen is followed too.
  store.dispatch({
    type: GET_JOINED_GAMES + API_STATE.succeeded,
    payload: { games: { [second]: {}, [first]: {} } },
  });
});
afterEach(() => jest.useRealTimers());

it('decides at once that a table hides nothing where the feature is off', () => {
  startsIn(first, 20);
  expect(entryOf(first)).toBeUndefined();
  open();
  expect(entryOf(first)).toMatchObject({ isEnabledForThisTable: false, state: null });
});

it('fills the bar until the players show, and hides nothing from then on', async () => {
  startsIn(first, 25);
  // Of 25 seconds the last 10 show the players, which leaves 15 hidden. The bar goes from 40 to
  // 100 in 14 steps of about 4.29: 70 after 7 seconds, full after 14, and the reveal comes at 15.
  open({ progressBarData: { preFillRandomAmount: [40] } });
  expect(entryOf(first)).toMatchObject({ state: 'progressBarVisible', progressBarValue: 40 });
  await pass(7);
  expect(entryOf(first)?.progressBarValue).toBeCloseTo(70);
  await pass(7);
  expect(entryOf(first)).toMatchObject({ state: 'progressBarVisible', progressBarValue: 100 });
  await pass(1);
  expect(entryOf(first)?.state).toBeNull();

  // Reaching the toss writes a fresh entry, which empties the full bar.
  const inToss = tableWith({ common: { ...common, tableId: first }, currentState: 'toss' });
  act(() => dispatchToStore(GAME_PLAY.updateTable, inToss));
  expect(entryOf(first)).toMatchObject({ progressBarValue: 0, messageToDisplay: '' });
});

it('keeps the bubbles of all tables moving while the bar of another table rests', async () => {
  startsIn(first, 31);
  // Opened last, so this is the table on screen. 31 seconds leave 21 hidden and 20 steps of 5,
  // hence 50 after 10 seconds.
  startsIn(second, 31);
  open({});
  await pass(10);
  expect(entryOf(first)).toMatchObject({ progressBarValue: 0, gameBubbleProgressValue: 50 });
  expect(entryOf(second)).toMatchObject({ progressBarValue: 50, gameBubbleProgressValue: 50 });
  act(() => dispatchToStore(GAME_PLAY.currentTableId, first));
  await pass(10);
  // The bar now on screen fills up in the time left, while the other one stays where it was.
  expect(entryOf(first)?.progressBarValue).toBeCloseTo(100);
  expect(entryOf(second)?.progressBarValue).toBe(50);
});

it('shows messages only while the players are hidden, and rests once it is gone', async () => {
  // 15 seconds leave 5 hidden, so the message must be gone after 5.
  startsIn(first, 15);
  const messages = { progressBarVisible: ['Almost there'] };
  const screen = open({ messagesData: { messages } });
  expect(entryOf(first)?.messageToDisplay).toBe('Almost there');
  await pass(5);
  expect(entryOf(first)?.messageToDisplay).toBe('');

  act(() => startsIn(second, 60));
  await pass(1);
  screen.unmount();
  // The table would stay hidden for 50 seconds. Finding the same object a minute later shows that
  // no timer has written since the unmount.
  const last = entryOf(second);
  await pass(60);
  expect(entryOf(second)).toBe(last);
});
