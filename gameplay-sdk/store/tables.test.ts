/*
 * Drives the store through the same action functions that the engine and the screens call, then
 * reads the slices back to see what changed and what kept its place. The store is started anew for
 * each test and kept in one shared variable, which the small readers below look into. Many checks
 * compare by identity, because a slice that hands back the same object tells its readers that
 * nothing changed.
 */
import { initialRoomState } from '../engine/records/roomState';
import { GAME_PLAY } from '../foundation/constants/actionTypes';
import { openTable, startStore, tableWith } from '../testing/store';
import { isGameRunning } from './selectors/tables';
import {
  setAlertMessage,
  setMyCardsEntities,
  setPlayerCoordinates,
  setPrivateTableInviteModal,
  setTableToken,
  uiDeleteDeadTables,
  updateMyCardProperties,
} from './uiGamePlayActions';
import { deleteDeadTables, updateGamePlay } from './updateGamePlay';

let store: ReturnType<typeof startStore>;
/**
 * Object.keys gives strings, so ids filed as numbers come back as '7' and '8' in the checks below.
 */
const tableIds = (slice: 'gamePlayReducer' | 'uiGamePlayReducer' | 'gamePlaySplitReducer') =>
  Object.keys(store.getState()[slice].tables);
const ui = (tableId: number) => store.getState().uiGamePlayReducer.tables[tableId];
const hand = (tableId: number) => store.getState().uiHandDeckReducer.tables[tableId];

beforeEach(() => {
  store = startStore();
});

it('brings a new table on screen with fresh records, dropping what was there before', () => {
  const seen: unknown[] = [];
  // A Redux listener runs after each dispatch, so this notes the current id at every step of the
  // opening. The expected [0, 0, 7] means that two dispatches pass before the third one points at
  // table 7.
  store.subscribe(() => seen.push(store.getState().gamePlayReducer.currentTableId));
  openTable({ common: { tableId: 7, maxPlayers: 6 } });
  expect(seen).toEqual([0, 0, 7]);

  setAlertMessage(7, 'Wait');
  // The second opening leaves out maxPlayers on purpose. Were the records merged, the 6 from the
  // first opening would survive; the 0 below shows that the whole record was replaced.
  openTable({ common: { tableId: 7 }, currentState: 'toss' });
  expect(ui(7)?.alertMessage.message).toBe('');
  expect(store.getState().gamePlayReducer.tables[7]).toMatchObject({
    currentState: 'toss',
    common: { maxPlayers: 0 },
  });
});

// These kinds have no case of their own in updateGamePlay, so they all reach its default branch
// and are taken as the record of a table.
it.each(['', 'updateTable', 'discardCard'])('files the table on any other update: "%s"', (kind) => {
  const before = openTable({ common: { tableId: 7 }, running: { currentPlayer: 5 } });
  const { common } = tableWith({ common: { tableId: 7, dealCount: 2 } });
  // Only common is a new object here; running is passed on as it was, and the toBe below proves
  // that filing the table does not copy it.
  updateGamePlay(kind, { ...before, common });
  const after = store.getState().gamePlayReducer.tables[7];
  expect(after?.common.dealCount).toBe(2);
  expect(after?.running).toBe(before.running);
});

it('drops dead tables everywhere and leaves the current table id', () => {
  for (const tableId of [7, 8, 9]) {
    openTable({ common: { tableId } });
    // Files a split record for each table as well, so that this slice too has a table 9 to lose.
    updateGamePlay('updateSplit', {
      tableId,
      data: { splitRejected: false, splitRejectedMessage: '', splitData: [] },
    });
  }
  const before = store.getState();
  // A null list means that nothing is known about which tables live, so nothing may go. The toBe
  // on the whole state shows that no slice even made a copy.
  store.dispatch({ type: GAME_PLAY.deleteTable, payload: { aliveTables: null } });
  expect(store.getState()).toBe(before);

  deleteDeadTables([7, 8]);
  // Numbers go to one action and strings to the other; both spellings must keep 7 and 8 and drop
  // 9.
  uiDeleteDeadTables(['7', '8']);
  expect(tableIds('gamePlayReducer')).toEqual(['7', '8']);
  expect(tableIds('gamePlaySplitReducer')).toEqual(['7', '8']);
  expect(tableIds('uiGamePlayReducer')).toEqual(['7', '8']);
  // Table 9 was opened last and its record is gone by now, yet the id still points at it. Code
  // that reads the current table must cope with an id that has no record.
  expect(store.getState().gamePlayReducer.currentTableId).toBe(9);
});

it('keeps settings and the network of each connection apart', () => {
  const settings = { gameConfig: true } as never;
  updateGamePlay('updateRoom', { ...initialRoomState('ws://a'), settings });
  const connectionError = { hasConnectionError: true, message: 'gone' };
  updateGamePlay('updateRoom', { ...initialRoomState('ws://b'), connectionError });
  expect(store.getState().gamePlayRoomReducer).toMatchObject({
    WSUrl: 'ws://b',
    connectionError,
    networkState: { 'ws://a': true, 'ws://b': true },
    settings: { 'ws://a': settings, 'ws://b': null },
  });
});

it('changes one thing of a table at a time', () => {
  openTable({ common: { tableId: 4 } });
  // Taken before the changes and spread into the expected record, so that toEqual also catches a
  // field that changed by mistake.
  const before = ui(4);
  const seat = { x: 1, y: 2, height: 3, width: 4, pageX: 5, pageY: 6 };
  setPrivateTableInviteModal(4, true);
  setTableToken(4, 'key');
  setPlayerCoordinates(4, 11, seat);
  // Only the id and the text are given; the skin, image, code and the 3000 of baseTime in the
  // expected alert are the defaults of setAlertMessage.
  setAlertMessage(4, 'Wait');
  expect(ui(4)).toEqual({
    ...before,
    privateTable: { showInviteModal: true, tableToken: 'key' },
    playerViewCoordinates: { ...before?.playerViewCoordinates, 11: seat },
    alertMessage: {
      labelSkin: 'default',
      image: '',
      baseTime: 3000,
      message: 'Wait',
      alertCode: 0,
    },
  });
});

it('starts from a fresh record where a table has none', () => {
  // No table was opened first, so the token has to land in a record made on the spot, with the
  // usual starting values around it.
  setTableToken(4, 'key');
  expect(ui(4)).toMatchObject({
    isCardMeldsVisible: true,
    privateTable: { showInviteModal: false, tableToken: 'key' },
  });
});

it('regroups the hand in one step and selects a card without moving it', () => {
  openTable({ common: { tableId: 4 } });
  const place = (id: string, x: number) => ({ id, coordinates: { x, y: 0 } }) as never;
  setMyCardsEntities(4, {
    myCards: [['5h', '6h']],
    myCardsProperties: { a: place('a', 10), b: place('b', 20) },
  });
  const other = hand(4)?.myCardsProperties.b;
  updateMyCardProperties(4, 'a', { selected: true });
  // Marking card 'a' as selected changes its own properties only: the groups stay as they were and
  // the list of selected cards stays empty.
  expect(hand(4)).toMatchObject({ myCards: [['5h', '6h']], selectedCards: [], myCardsObj: [[]] });
  expect(hand(4)?.myCardsProperties.a).toMatchObject({ selected: true, coordinates: { x: 10 } });
  // The card that was not touched must stay the same object, so that whoever compares by reference
  // sees no change in it.
  expect(hand(4)?.myCardsProperties.b).toBe(other);
});

// The rows are variant, state, deal count and answer. The second and third differ only in the
// variant, the second and fourth only in the deal count, so each pair shows that one value alone
// turns the answer.
it.each([
  ['pool, in the toss', 200, 'toss', 0, true],
  ['pool, between two deals', 200, 'timerRunning', 1, true],
  ['points, before the next game', 100, 'timerRunning', 1, false],
  ['pool, before the first deal', 200, 'timerRunning', 0, false],
] as const)('a game runs: %s', (_when, variantType, currentState, dealCount, expected) => {
  openTable({ currentState, common: { tableId: 7, variantType, dealCount } });
  expect(isGameRunning(7)).toBe(expected);
  // Table 8 was never opened: the answer has to be false, not an error.
  expect(isGameRunning(8)).toBe(false);
});
