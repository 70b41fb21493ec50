/*
 * Drives one RoomController against a fake game server and reads the outcome from the store. A
 * test brings the line up with accept(), calls the room or emits on the shared engineBus, and
 * settles the pending question with answer() or refuse(). Time is faked, so waiting for the line
 * and asking again proceed as a test advances the clock. The store and the server are made before
 * the room, whose constructor fetches the SDK at once.
 */
import { GET_JOINED_GAMES } from '../foundation/constants/actionTypes';
import { updateCurrentTableId } from '../store/updateGamePlay';
import { createGameServer, me, tableOf, url } from '../testing/gameServer';
import { openTable, startStore, type TableFields } from '../testing/store';
import { connectionError } from './connection/failures';
import { EM_EVENTS, engineBus } from './eventBus';
import { REJOIN_STATUS, type UserStatus } from './protocol/enums';
import { RoomController } from './RoomController';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables whose names
 * begin with "mock". This one is read when a room is built, so each test gets its own server.
 */
let mockServer: ReturnType<typeof createGameServer>;
jest.mock('./connection/SdkInitializer', () => ({ SdkInitializer: () => mockServer.sdk }));

const launched = jest.fn();
engineBus.on(EM_EVENTS.processGameAnalyticsEvent, launched);

let store: ReturnType<typeof startStore>;
let room: RoomController;
const rooms = () => store.getState().gamePlayRoomReducer;

beforeEach(() => {
  jest.useFakeTimers();
  launched.mockClear();
  store = startStore();
  mockServer = createGameServer();
  room = new RoomController({ currentTableId: 0 } as never, url);
});
afterEach(() => {
  // The bus outlives a test: a room left listening would also react to the events of the next one,
  // which has the same url.
  room.deleteTableInstance([]);
  room.dispose();
});

it('shows a joined table that was taken up before the answer came', () => {
  mockServer.accept();
  room.updateTable(7);
  room.joinTable({ variantId: 79 });
  // This settles updateTable, which takes table 7 up without showing it. The second answer settles
  // the join, which finds the table known and still brings it on screen.
  mockServer.answer(tableOf());
  updateCurrentTableId(3);
  mockServer.answer(tableOf());
  expect(store.getState().gamePlayReducer.currentTableId).toBe(7);
});

it.each([
  ['taken up in the background leaves the screen as it is', 'updateTable', 3],
  ['to which the player is moved comes on screen', 'reconnectRoom', 7],
] as const)('a table %s', (_why, ask, shown) => {
  mockServer.accept();
  updateCurrentTableId(3);
  room[ask](7);
  mockServer.answer(tableOf());
  expect(room.tables.has(7)).toBe(true);
  expect(store.getState().gamePlayReducer.currentTableId).toBe(shown);
});

const inDeal = (state: UserStatus): TableFields => ({
  currentState: 'running',
  common: { playerList: [{ id: me, state }] },
});
const beforeDeal = (fields: TableFields): TableFields => ({
  currentState: 'timerRunning',
  ...fields,
});
/**
 * The rows below are built while the file loads, so a minute ahead leaves time for the tests that
 * run first.
 */
const mayRejoinUntil = (rejoinBaseTimeExpiry: number) =>
  beforeDeal({
    settlement: {
      rejoinResponse: { rejoinStatus: REJOIN_STATUS.allowed, rejoinBaseTimeExpiry },
    },
  });
const mustRebuy = { showRebuy: true, rebuyResponse: { isAutoRebuyEnabled: false } };

// Staying takes a seat in the joined games and, besides that, cards in play or an open question. A
// dropped player has the seat but neither of these, so 7 is shown; with games {} even a playing
// hand does not count.
it.each<[string, TableFields, object, number]>([
  ['stays in a deal that they play', inDeal('playing'), { 3: {} }, 3],
  ['goes there from a deal that they have dropped', inDeal('Dropped'), { 3: {} }, 7],
  ['goes there from a table that the server has taken them off', inDeal('playing'), {}, 7],
  ['goes there from a countdown', beforeDeal({}), { 3: {} }, 7],
  ['stays to share the prize', beforeDeal({ common: { askSplit: 1 } }), { 3: {} }, 3],
  ['stays to keep their seat', beforeDeal({ common: mustRebuy }), { 3: {} }, 3],
  ['stays to buy back into the game', mayRejoinUntil(Date.now() + 60_000), { 3: {} }, 3],
  ['goes there once it is too late for that', mayRejoinUntil(Date.now() - 1), { 3: {} }, 7],
])('whoever is moved to another table %s', (_where, { common, ...fields }, games, shown) => {
  mockServer.accept();
  store.dispatch({ type: `${GET_JOINED_GAMES}_SUCCEEDED`, payload: { games }, extraParams: {} });
  openTable({ ...fields, common: { ...common, tableId: 3 } });
  room.reconnectRoom(7);
  mockServer.answer(tableOf());
  expect(room.tables.has(7)).toBe(true);
  expect(store.getState().gamePlayReducer.currentTableId).toBe(shown);
});

it('asks for the table of a seat until the line lets an answer through', () => {
  mockServer.accept();
  const moved = jest.fn();
  room.reconnectRoom(7);
  // Its news go on meanwhile, and each would ask anew.
  room.reconnectRoom(7, moved);
  // A cut-off keeps table 7 awaited and sets a timer of 1000 ms. So the next call asks nothing,
  // and as it brings no callback, moved stays in place.
  mockServer.refuse(connectionError('NOT_CONNECTED'));
  room.reconnectRoom(7);
  expect(mockServer.asked()).toEqual([]);
  jest.advanceTimersByTime(1000);
  mockServer.answer(tableOf());
  expect(room.tables.has(7)).toBe(true);
  expect(moved).toHaveBeenCalledTimes(1);

  room.reconnectRoom(8);
  // A refusal is final: the table is no longer awaited and no timer is set, so even a minute
  // brings no further question.
  mockServer.refuse({ message: 'This table is closed', tableId: 0 });
  jest.advanceTimersByTime(60_000);
  expect(mockServer.asked()).toEqual([]);
});

it('joins as soon as the line is up', async () => {
  const joinTableCallback = jest.fn();
  room.joinTable({ variantId: 79, joinTableCallback });
  await jest.advanceTimersByTimeAsync(3000);
  expect(mockServer.asked()).toEqual([]);
  mockServer.accept();
  // The next check finds the line up. The async form also lets the promise of init() settle,
  // without which the join would not be sent.
  await jest.advanceTimersByTimeAsync(100);
  mockServer.answer(tableOf());
  expect(joinTableCallback).toHaveBeenCalledWith(true, expect.objectContaining({ tableId: 7 }));
  expect(store.getState().gamePlayReducer.currentTableId).toBe(7);
  expect(launched).not.toHaveBeenCalled();
  jest.runOnlyPendingTimers();
  expect(launched).toHaveBeenCalledWith({ eventName: 'gameTableLaunched' });
});

it('gives a join up after ten seconds without a line', async () => {
  const answered = jest.fn();
  room.joinTable({ variantId: 79, joinTableCallback: answered });
  room.updateTable(7, answered);
  // The hundredth check falls at 10,000 ms and is let pass, as 100 <= 100; the one at 10,100 ms
  // rejects. updateTable then has no record to hand on, hence undefined beside the null of the
  // join.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(answered).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(answered.mock.calls).toEqual([
    [false, null],
    [false, undefined],
  ]);
});

it('tells why a seat was refused', () => {
  mockServer.accept();
  const answered = jest.fn();
  room.joinTable({ variantId: 79, joinTableCallback: answered });
  const refusal = { code: 5000, message: 'Too little money' };
  mockServer.refuse(refusal);
  expect(answered).toHaveBeenCalledWith(false, refusal);
  expect(room.tables.size).toBe(0);
});

it('shows a line that fails until something is answered, even with a refusal', () => {
  const lost = connectionError('REQUEST_TIMEOUT');
  const isShown = () => rooms().connectionError.hasConnectionError;
  // This request is ignored when it fails, yet further down an answer to it clears the error: the
  // exemption counts for failures alone.
  room.handleConnectionError(lost, 'requestGetGameDetails');
  expect(isShown()).toBe(false);
  for (const answer of [null, { code: 1001, message: 'Not your turn' }]) {
    room.handleConnectionError(lost, 'requestPickCard');
    expect(rooms().connectionError).toEqual({ hasConnectionError: true, message: lost.message });
    room.handleConnectionError(answer, 'requestGetGameDetails');
    expect(isShown()).toBe(false);
  }
});

it('counts the line as good again once the table on screen is over, as nothing more is asked there', () => {
  mockServer.accept();
  for (const tableId of [7, 8]) {
    room.updateTable(tableId);
    mockServer.answer(tableOf({ tableId }));
  }
  updateCurrentTableId(7);
  room.handleConnectionError(connectionError('NOT_CONNECTED'));
  // Table 8 goes, but 7 is on screen and remains, so the error stays until 7 is removed as well.
  room.deleteTableInstance([7]);
  expect(rooms().connectionError.hasConnectionError).toBe(true);
  room.deleteTableInstance([]);
  expect(rooms().connectionError.hasConnectionError).toBe(false);
});

it('forgets that the player went on elsewhere once the server takes this line again', () => {
  mockServer.accept();
  mockServer.says(
    'showDoubleWindow',
    { type: 'change_client_connection', message: 'Elsewhere' },
    0,
  );
  mockServer.sdk.callback.connected(false);
  expect(rooms()).toMatchObject({
    doubleWindow: { isValid: true, message: 'Elsewhere' },
    networkState: { [url]: false },
  });
  mockServer.accept();
  expect(rooms()).toMatchObject({
    doubleWindow: { isValid: false },
    networkState: { [url]: true },
  });
});

it('keeps the settings of this server', () => {
  const callback = jest.fn();
  const request = { requestType: 'requestGetMySettings', callback } as const;
  engineBus.emit(EM_EVENTS.processRoomRequest, { WSUrl: 'ws://elsewhere', ...request });
  expect(mockServer.asked()).toEqual([]);
  engineBus.emit(EM_EVENTS.processRoomRequest, { WSUrl: url, ...request });
  mockServer.answer({ autoPlayPool: true, poolMissMoveCount: '1' });
  expect(rooms().settings[url]).toMatchObject({ autoPlayPool: true, poolMissMoveCount: '1' });
  expect(callback).toHaveBeenCalledTimes(1);
});

it('changes one setting at a time and leaves the others as the server has them', async () => {
  const change = (data: object) =>
    engineBus.emit(EM_EVENTS.processRoomRequest, {
      WSUrl: url,
      requestType: 'requestUpdateMySettings',
      data,
    });
  const stored = { autoPlayPool: true, poolMissMoveCount: '1', gameConfig: false };
  change({ gameConfig: true });
  change({ poolMissMoveCount: '3' });
  // Each change starts in a promise chain, so nothing is asked before the microtasks run. As the
  // settings are still unknown, the first question is for them.
  await jest.advanceTimersByTimeAsync(0);
  mockServer.answer(stored);
  await jest.advanceTimersByTimeAsync(0);
  // The second change waits for the answer to the first and is merged over the settings in it, so
  // gameConfig stays true.
  expect(mockServer.asked()).toEqual(['updateMySettings']);
  expect(mockServer.fields()).toEqual({ ...stored, gameConfig: true });
  mockServer.answer({ ...stored, gameConfig: true });
  await jest.advanceTimersByTimeAsync(0);
  expect(mockServer.fields()).toEqual({ ...stored, gameConfig: true, poolMissMoveCount: '3' });
});
