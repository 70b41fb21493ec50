/*
 * Mounts ScoreWindow over a store and checks when the results open, close and open again as table
 * states arrive. openResults starts the store, opens table 7, renders, and hands back ways to read
 * the visibility, push a new state and close the window. The component's effects fire when a
 * condition changes from one state to the next, so the order of calls in a test is the scenario
 * itself.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { VARIANT_TYPE } from '../../engine/protocol/enums';
import { UserInfo } from '../../foundation/UserInfo';
import { setLeaveTableDialog, setScoreWindowVisibility } from '../../store/uiGamePlayActions';
import { updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore, type TableFields, tableWith } from '../../testing/store';
import { ScoreWindow } from './ScoreWindow';

// The screen and the header are swapped for empty components, so their data need not be set up.
// The tests read visibility from the store, not from rendered text.
jest.mock('./ResultScreen', () => ({ ResultScreen: () => null }));
jest.mock('./ScoreWindowHeader', () => ({ ScoreWindowHeader: () => null }));

const me = 1;
beforeEach(() => UserInfo.getInstance().setUserId(me));

/** Opens the results of a table, and gives ways to change it and to look at them. */
function openResults(fields: TableFields) {
  const store = startStore();
  openTable(fields);
  render(
    <Provider store={store}>
      <ScoreWindow />
    </Provider>,
  );
  return {
    isOpen: () => store.getState().uiGamePlayReducer.tables[7]?.scoreWindowVisibility,
    // Without act, the effects that the new state sets off might not have run when isOpen is read
    // next.
    tell: (news: TableFields) => act(() => updateGamePlay('', tableWith(news))),
    close: () => act(() => setScoreWindowVisibility(7, false)),
  };
}

it('gives way to START GAME once enough friends are back, and stays away', () => {
  const friends = (count: number, currentState: TableFields['currentState']): TableFields => ({
    currentState,
    common: {
      tableId: 7,
      tableType: 'PRIVATE',
      minPlayers: 1,
      playerList: [{ id: 1 }, { id: 2 }].slice(0, count),
    },
    settlement: { showScoreWindow: true },
  });
  const { isOpen, tell } = openResults(friends(1, 'ready'));
  expect(isOpen()).toBe(true);
  tell(friends(2, 'ready'));
  expect(isOpen()).toBe(false);
  // showScoreWindow has been true all along, so the effect that follows it does not run again and
  // the window stays closed.
  tell(friends(2, 'timerRunning'));
  expect(isOpen()).toBe(false);
});

const { Points, Pool101 } = VARIANT_TYPE;

it.each<[string, boolean, number, TableFields]>([
  ['an offer to share the prize', true, Pool101, { common: { dealCount: 3, askSplit: 1 } }],
  ['the news that there is no way back', true, Pool101, { settlement: { showRejoin: true } }],
  ['a deal that just follows', false, Pool101, { common: { dealCount: 3 } }],
  ['money that is filled up by itself', false, Points, { common: { showRebuy: true } }],
])('after %s, closed results open again: %s', (_what, expected, variantType, news) => {
  // Merges common and settlement field by field, so that news adds to the defaults instead of
  // replacing the player list or the due results.
  const at = (currentState: TableFields['currentState'], fields: TableFields = {}) => ({
    ...fields,
    currentState,
    common: { tableId: 7, variantType, playerList: [{ id: me }], ...fields.common },
    settlement: { showScoreWindow: true, orderedScoreList: [{ userId: me }], ...fields.settlement },
  });
  const { isOpen, tell, close } = openResults(at('settlement'));
  close();
  tell(at('timerRunning', news));
  expect(isOpen()).toBe(expected);
  close();
  // The question is the same and just the timer differs: the condition stays true, so its effect
  // must not fire a second time.
  tell(at('timerRunning', { ...news, timerRunning: { currentTimerExpiry: 1 } }));
  expect(isOpen()).toBe(false);
  // Another one has left, and the game is over.
  tell(at('complete'));
  expect(isOpen()).toBe(true);
});

it('a question that the server repeats leaves the leave dialog free', () => {
  const asked = (askSplit: 0 | 1): TableFields => ({
    currentState: 'timerRunning',
    common: { tableId: 7, variantType: Pool101, dealCount: 3, askSplit, playerList: [{ id: me }] },
    settlement: { showScoreWindow: true },
  });
  const { isOpen, tell, close } = openResults(asked(0));
  close();
  tell(asked(1));
  expect(isOpen()).toBe(true);
  close();
  act(() => setLeaveTableDialog(7, true));
  // As a table that is fetched anew brings it.
  tell(asked(0));
  // Going from 0 back to 1 does fire the effect again; the open leave dialog is what keeps the
  // results closed.
  tell(asked(1));
  expect(isOpen()).toBe(false);
});
