/*
 * Checks, row by row, which engine state and running sub-state getNormalizedTableState derives
 * from a server table. Each row holds a title, the table, the expected state and the expected
 * sub-state, where 1 is pick and 2 is discard.
 */
import { UserInfo } from '../../foundation/UserInfo';
import { GAME_TABLE_STATES, SERVER_TABLE_STATES } from './enums';
import { getNormalizedTableState } from './tableStateNormalization';

const { RUNNING, PICK, DISCARD, FINISH, DECLARE } = SERVER_TABLE_STATES;
const { toss, running, finish, declare, settlement } = GAME_TABLE_STATES;
const timer = (timerType: 'TOSS' | 'PLAYER_MOVE') => ({ currentTimer: { timerType } });
const seat = (id: number, state: 'Won' | 'playing') => ({ playerList: [{ id, state }] });

// The declaring rows depend on whose seat is looked up, so the user must be 42 in the shared
// instance before each of them runs.
beforeEach(() => UserInfo.getInstance().setUserId(42));

it.each([
  ['the toss', { state: RUNNING, ...timer('TOSS') }, toss, 1],
  ['a turn', { state: RUNNING, ...timer('PLAYER_MOVE') }, running, 1],
  ['running without a timer', { state: RUNNING }, running, 1],
  ['after a pick', { state: PICK }, running, 2],
  ['after a discard', { state: DISCARD }, running, 1],
  ['a finish', { state: FINISH }, finish, 2],
  ['declaring with cards left', { state: DECLARE, ...seat(42, 'playing') }, declare, 1],
  ['declaring when I have declared', { state: DECLARE, ...seat(42, 'Won') }, settlement, 1],
  ['declaring as seen by a watcher', { state: DECLARE, ...seat(7, 'Won') }, declare, 1],
  ['a state that nobody knows', { state: 12 }, 12, 1],
  ['no state', {}, undefined, 1],
])('%s', (_what, table, normalizedState, runningSubState) => {
  // toEqual treats an undefined property like an absent one, which matters for the row without a
  // state.
  expect(getNormalizedTableState(table)).toEqual({ normalizedState, runningSubState });
});
