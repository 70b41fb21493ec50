import { createGameServer, me, ravi, tableOf, url } from '../testing/gameServer';
import { type Sketch, startStore } from '../testing/store';
import {
  SERVER_TABLE_STATES as SERVER,
  type TableSnapshot,
  VARIANT_TYPE,
} from './connection/messages';
import { EM_EVENTS, engineBus, type GameAnalyticsEvent } from './eventBus';
import { RoomController } from './RoomController';
import type { TableRequest } from './tableRequests';

let mockServer: ReturnType<typeof createGameServer>;
jest.mock('./connection/SdkInitializer', () => ({ SdkInitializer: () => mockServer.sdk }));

const games = {
  currentTableId: 7,
  getJoinedGames: jest.fn(async () => ({})),
  getTableController: (tableId: number) => room.getTableController(tableId),
};
const events: GameAnalyticsEvent[] = [];
engineBus.on(EM_EVENTS.processGameAnalyticsEvent, (event) => void events.push(event));

let store: ReturnType<typeof startStore>;
let room: RoomController;
const table = (tableId = 7) => {
  const record = store.getState().gamePlayReducer.tables[tableId];
  if (!record) throw new Error('There is no such table');
  return record;
};
const hand = () => store.getState().gamePlayHandDeckReducer.tables[7]?.myCards;
const turnOf = (currentPlayer: number, baseTime = 30_000) =>
  ({ currentPlayer, baseTime, timerType: 'PLAYER_MOVE' }) as const;

/** Comes to a table that the server describes so. */
function sitDown(fields: Parameters<typeof tableOf>[0] = {}) {
  room.reconnectRoom(7);
  mockServer.answer(tableOf(fields));
}
const inPlay = {
  state: SERVER.RUNNING,
  currentTimer: { baseTime: 9000, timerType: 'PLAYER_MOVE' },
} as const;

const ask = (request: Sketch<TableRequest>, tableId = 7) =>
  engineBus.emit(EM_EVENTS.processUIRequest, { tableId, ...request } as TableRequest);

beforeEach(() => {
  jest.useFakeTimers();
  store = startStore();
  mockServer = createGameServer();
  mockServer.accept();
  room = new RoomController(games as never, url);
  events.length = 0;
  games.getJoinedGames.mockClear();
});
afterEach(() => {
  room.deleteTableInstance([]);
  room.dispose();
});

it('follows a deal from the toss to its results', () => {
  sitDown();
  expect(table()).toMatchObject({
    currentState: 'timerRunning',
    timerRunning: { currentTimerExpiry: Date.now() + 10_000 },
  });

  const toss = { tossCards: [], tossWinnerId: ravi };
  mockServer.says('updateTable', {
    ...tableOf({
      state: SERVER.RUNNING,
      currentTimer: { baseTime: 3000, timerType: 'TOSS' },
      toss,
    }),
    type: 'start_game_response',
    playerCards: [['5h', '6h'], [], ['j']],
    closedDeckSize: 79,
  });
  expect(table()).toMatchObject({ currentState: 'toss', toss, running: { closedDeckSize: 79 } });
  expect(hand()).toEqual([['5h', '6h'], ['j']]);

  mockServer.says('startMoveTimer', turnOf(ravi));
  mockServer.says('pickCard', { userId: ravi, card: '', reshuffle: 1 });
  expect(table()).toMatchObject({
    currentState: 'running',
    running: { currentPlayer: ravi, runningSubState: 2, reshuffleData: { isVisible: true } },
  });
  mockServer.says('discardCard', { ...turnOf(me), userId: ravi, card: '9s' });
  expect(table().running).toMatchObject({
    currentPlayer: me,
    openDeckCard: '9s',
    runningSubState: 1,
    isServerDiscard: false,
  });
  mockServer.says('discardCard', { ...turnOf(ravi), userId: me, card: '5h' });
  expect(table().running).toMatchObject({ discardedCard: '5h', isServerDiscard: true });

  mockServer.says('show', { ...turnOf(ravi), userId: ravi, card: '' });
  expect(table()).toMatchObject({ currentState: 'finish', finish: { userId: ravi } });
  mockServer.says('declare', { ...turnOf(ravi), userId: ravi, finishCard: '2c' });
  expect(table()).toMatchObject({ currentState: 'declare', finish: { finishCard: '2c' } });
  const row = { userId: ravi, displayName: '9XX876XX5X', result: 'Won' } as const;
  mockServer.says('updateResultWindow', {
    orderedScoreList: [row],
    tds: 2.5,
    data: 'a:b:c:Well played:',
  });
  expect(table()).toMatchObject({
    currentState: 'settlement',
    finish: { userId: 0 },
    settlement: {
      showScoreWindow: true,
      gameJoker: '4c',
      tds: 2.5,
      settlementMessage: ['Well played'],
      orderedScoreList: [{ displayName: '9**876**5*' }],
    },
  });
  const states = events.map((event) => 'currentState' in event && event.currentState);
  expect(states).toEqual(['toss', 'running', 'finish', 'declare', 'settlement']);

  mockServer.says('startMoveTimer', turnOf(me));
  expect(table().settlement.orderedScoreList).toHaveLength(1);
});

it.each([SERVER.FINISH, SERVER.DECLARE, SERVER.SETTLEMENT])(
  'knows of which game the results will be, and when, as it comes back in state %s',
  (state) => {
    sitDown({ ...inPlay, state, gameId: 71 });
    expect(table().settlement.scoreWindowHeaderData).toEqual({ gameId: 71 });
    expect(table().running.currentTimerExpiry).toBe(Date.now() + 9000);
  },
);

it.each([
  ['must still declare', 'playing', false],
  ['has declared', 'Lost', true],
] as const)(
  'covers the table with results for whoever %s after a break',
  (_who, state, isCovered) => {
    sitDown({ state: SERVER.SETTLEMENT });
    const orderedScoreList = [{ userId: ravi, displayName: 'Ravi', result: 'Won' as const }];
    mockServer.says('updateResultWindow', { orderedScoreList });
    room.updateTable(7);
    const playerList = [{ id: me, state }];
    mockServer.answer(tableOf({ ...inPlay, state: SERVER.DECLARE, playerList, orderedScoreList }));
    expect(table().settlement.showScoreWindow).toBe(isCovered);
  },
);

it('learns from a whole table of the last game and the tie breaker, and forgets neither', () => {
  const known = { common: { isLastGame: true }, settlement: { showTieBreaker: true } };
  sitDown({ isLastGame: true, isTieBreaker: true });
  expect(table()).toMatchObject(known);
  room.updateTable(7);
  mockServer.answer(tableOf());
  expect(table()).toMatchObject(known);
});

it('lets play go on after a wrong declaration', () => {
  sitDown({ ...inPlay, state: SERVER.FINISH, finisher: me, finishCard: '2c' });
  ask({ requestType: 'requestSendDeclare', cards: [] });
  mockServer.answer({ type: 'declare_response', ...turnOf(ravi), userId: me, openDeckCard: '2c' });
  expect(table()).toMatchObject({
    currentState: 'running',
    running: { currentPlayer: ravi, openDeckCard: '2c' },
    common: { playerList: [{ state: 'Invalid' }, { state: 'playing' }] },
  });
  expect(events.at(-1)).toMatchObject({ eventName: 'declareResponse', isDeclareValid: false });
});

it('keeps that a better declaration was possible, for whoever declares after another player', () => {
  sitDown({ ...inPlay, state: SERVER.DECLARE, finisher: ravi });
  ask({ requestType: 'requestSendDeclare', cards: [] });
  const results = { state: SERVER.SETTLEMENT, showTipsToDeclare: '1' } as const;
  mockServer.answer({ type: 'declare_response', ...results });
  mockServer.says('updateResultWindow', results);
  expect(table().settlement.showTipsToDeclare).toBe('1');
});

it('tells whose declaration was wrong', () => {
  sitDown({ ...inPlay, state: SERVER.FINISH, finisher: ravi });
  mockServer.says('drop', { ...turnOf(me), userId: ravi });
  expect(table().common.alertMessage.message).toBe(
    'Ravi made a wrong declaration and will be dropped',
  );
});

it('knows a drop that the player had asked for', () => {
  sitDown({ ...inPlay, autoDropEnabled: true });
  mockServer.says('drop', { ...turnOf(ravi), userId: me });
  expect(table().isDroppedByAutoDrop).toBe(true);
  expect(games.getJoinedGames).toHaveBeenCalledTimes(1);
  mockServer.says('drop', { ...turnOf(me), userId: ravi });
  expect(table().isDroppedByAutoDrop).toBe(false);
});

it.each([
  ['results that arrive in the countdown', 'updateResultWindow', {}, 'timerRunning'],
  [
    'a state of the server that is none of the engine',
    'displayMessage',
    { state: 6 },
    'timerRunning',
  ],
  ['a round that ends without a prize', 'roundCompletionInfo', { status: '1' }, 'timerRunning'],
  ['a game that is over', 'showGameResult', { amount: 20 }, 'complete'],
] as const)('takes %s', (_what, name, record, state) => {
  sitDown();
  mockServer.says(name, record);
  expect(table().currentState).toBe(state);
});

it('answers whoever asks first, and then shows what has changed', () => {
  sitDown(inPlay);
  const seen: unknown[] = [];
  const callback = (...answer: unknown[]) => seen.push([...answer, table().running.pickedCard]);
  ask({ requestType: 'requestPickCard', callback }, 8);
  expect(mockServer.asked()).toEqual([]);

  ask({ requestType: 'requestPickCard', callback });
  mockServer.answer({ card: '5h', userId: me, reshuffle: 0 });
  expect(seen).toEqual([[null, expect.objectContaining({ type: 'pick_card_response' }), '']]);
  expect(table().running).toMatchObject({ pickedCard: '5h', runningSubState: 2 });

  ask({ requestType: 'requestDiscardCard', callback });
  mockServer.refuse({ code: 1003, message: 'Not yours' });
  expect(seen[1]).toEqual([{ code: 1003, message: 'Not yours' }, undefined, '5h']);
  expect(table().running.runningSubState).toBe(2);
});

describe('a move during which the line broke', () => {
  const clock = (baseTime: number, timerType: 'PLAYER_MOVE' | 'GRACE_MOVE', fullTime: number) => ({
    currentTimer: { baseTime, timerType, fullTime },
  });
  const turn = { ...inPlay, ...clock(9000, 'PLAYER_MOVE', 30_000), currentPlayer: me };
  const picked = { ...turn, state: SERVER.PICK };
  const mine = { ...turn, state: SERVER.FINISH, finisher: me };
  const others = { ...turn, state: SERVER.DECLARE, finisher: ravi, currentPlayer: ravi };
  const cut = { name: 'NOT_CONNECTED', message: '' };
  const late = { name: 'REQUEST_TIMEOUT', message: '' };

  it.each([
    ['a pick', 'requestPickCard', 'pickCard', turn],
    ['a discard', 'requestDiscardCard', 'discardCard', picked],
    ['a finish', 'requestShowCards', 'show', picked],
    ['the declaration after it', 'requestSendDeclare', 'declare', mine],
    ['a declaration after another player’s', 'requestSendDeclare', 'declare', others],
    ['a drop', 'requestDropPlayer', 'drop', turn],
    ['a drop to play elsewhere', 'requestDropAndMovePlayer', 'dropAndMove', turn],
  ] as const)(
    'is sent until the server has heard it, as the same one: %s',
    (...[, type, name, at]) => {
      sitDown(at);
      const callback = jest.fn();
      ask({ requestType: type, callback });
      const first = mockServer.sending();
      for (const failure of [cut, late]) {
        mockServer.refuse(failure);
        // The line is not back yet.
        mockServer.refuse(cut);
        jest.setSystemTime(Date.now() + 4000);
        mockServer.answer(tableOf({ ...at, ...clock(1000, 'PLAYER_MOVE', 30_000) }));
        expect(mockServer.asked()).toEqual([name]);
        expect(mockServer.sending()).toEqual({ ...first, isRepeated: true });
      }
      expect(callback).not.toHaveBeenCalled();
      mockServer.refuse({ code: 1001, message: 'Please wait for your turn.' });
      expect(callback).toHaveBeenCalledTimes(1);
    },
  );

  it.each([
    ['in the extra time of the turn', 14_000, clock(10_000, 'GRACE_MOVE', 15_000), ['pickCard']],
    ['not once the server has made it', 1000, { state: SERVER.PICK }, []],
    ['not in a later turn', 20_000, clock(29_000, 'PLAYER_MOVE', 30_000), []],
    ['not in the next deal', 1000, { dealId: 2 }, []],
    ['not when its time is long over', 60_000, {}, []],
  ])('is sent again %s', (_when, ms, change, asked) => {
    sitDown(turn);
    const callback = jest.fn();
    ask({ requestType: 'requestPickCard', callback });
    mockServer.refuse(cut);
    jest.setSystemTime(Date.now() + ms);
    mockServer.answer(tableOf({ ...turn, ...change }));
    expect(mockServer.asked()).toEqual(asked);
    expect(callback).toHaveBeenCalledTimes(asked.length === 0 ? 1 : 0);
  });

  const myCards = [['1s', '2s']];
  const discard = { requestType: 'requestDiscardCard', myCards, discardedCard: '9d' } as const;
  const drop = { requestType: 'requestDropPlayer' } as const;
  const switchTable = { requestType: 'requestDropAndMovePlayer', isTableSwitch: true } as const;
  const tooLate = { message: 'That did not go through. Please try again.' };
  const onlyUnheard = { name: 'ANSWER_LOST' };

  it.each<[string, Sketch<TableRequest>, Sketch<TableSnapshot>, object]>([
    ['a drop that came too late', drop, {}, tooLate],
    ['a drop that was made', drop, { playerList: [{ id: me, state: 'Dropped' }] }, onlyUnheard],
    ['a drop from a deal that is over', drop, { state: SERVER.SETTLEMENT }, onlyUnheard],
    ['a switch of tables, which is due in the next deal, too', switchTable, { dealId: 2 }, tooLate],
    ['a discard that came too late', discard, { playerCards: [['1s', '9d']] }, tooLate],
    ['a discard that was made', discard, { playerCards: [['2s', '1s']] }, onlyUnheard],
  ])('is judged by the table after its turn: %s', (_what, move, change, failure) => {
    sitDown(move === discard ? picked : turn);
    const callback = jest.fn();
    ask({ ...move, callback } as Sketch<TableRequest>);
    mockServer.refuse(cut);
    mockServer.answer(tableOf({ ...turn, currentPlayer: ravi, ...change }));
    expect(mockServer.asked()).toEqual([]);
    expect(callback.mock.calls).toEqual([[expect.objectContaining(failure), undefined]]);
    expect(store.getState().gamePlayRoomReducer.connectionError.hasConnectionError).toBe(false);
  });

  it('has worked for whoever switched tables and sits here no more, however late that is known', () => {
    sitDown(turn);
    const callback = jest.fn();
    ask({ ...switchTable, callback });
    mockServer.refuse(cut);
    jest.setSystemTime(Date.now() + 60_000);
    mockServer.refuse({ message: 'You do not sit at this table', tableId: 0 });
    expect(callback.mock.calls).toEqual([[expect.objectContaining(onlyUnheard), undefined]]);
  });
});

it('asks again whether the player has left when the answer to that got lost', () => {
  sitDown(inPlay);
  const callback = jest.fn();
  ask({ requestType: 'requestLeaveTable', callback });
  mockServer.refuse({ name: 'NOT_CONNECTED', message: '' });
  mockServer.refuse({ message: 'You do not sit at this table', tableId: 0 });
  expect(mockServer.asked()).toEqual(['leaveTable']);
  expect(callback).not.toHaveBeenCalled();
  mockServer.answer({ type: 'leave_game_response', tableId: 7 });
  expect(callback).toHaveBeenCalledWith(null, expect.anything());
});

it.each([
  ['still leaves before the next deal', SERVER.TIMER, ['leaveTable']],
  ['does not leave a deal that has begun', SERVER.DEAL, []],
])('whoever left at the results as the line broke %s', (_what, state, asked) => {
  sitDown({ state: SERVER.SETTLEMENT });
  ask({ requestType: 'requestLeaveTable' });
  mockServer.refuse({ name: 'NOT_CONNECTED', message: '' });
  mockServer.answer(tableOf({ state, dealId: 2 }));
  expect(mockServer.asked()).toEqual(asked);
});

it.each([
  ['a pool game for six', { variantType: VARIANT_TYPE.Pool101, maxPlayers: 6 }, '9**876**5*'],
  ['a pool game for two', { variantType: VARIANT_TYPE.Pool101 }, undefined],
])('an offer to share the prize belongs to %s', (_kind, fields, shownName) => {
  sitDown(fields);
  const offer = (success: boolean) => ({ success, splitData: [{ displayName: '9XX876XX5X' }] });
  mockServer.says('updateSplitWindow', offer(true));
  mockServer.says('updateSplitWindow', { ...offer(false), splitRejected: true });
  const split = store.getState().gamePlaySplitReducer.tables[7];
  expect(split?.splitData[0]?.displayName).toBe(shownName);
  expect(split?.splitRejected).toBeFalsy();

  room.updateTable(7);
  mockServer.answer(tableOf({ ...fields, ...inPlay, dealId: 2 }));
  // Another deal has begun meanwhile, and may end with an offer of its own.
  expect(store.getState().gamePlaySplitReducer.tables[7]?.splitData ?? []).toEqual([]);
});

it('holds an offer open until the server, asked for the table, does not repeat it', () => {
  sitDown();
  mockServer.says('askForRejoin', { rejoinStatus: 1, joiningFee: 25 });
  mockServer.says('askForRebuy', { message: '', data: {} });
  expect(table()).toMatchObject({ common: { showRebuy: true }, settlement: { showRejoin: true } });
  mockServer.says('updateTable', tableOf({}));
  expect(table()).toMatchObject({
    common: { showRebuy: false },
    settlement: { showRejoin: false, rejoinResponse: { rejoinStatus: -1 } },
  });
});

it('leads the player to the table that follows, and tells there how they came', () => {
  sitDown();
  mockServer.says('showReallocationStartMessage', {});
  mockServer.says('updateTable', { ...tableOf({ tableId: 9 }), prevTableId: 7 }, 9);
  expect(table().complete.isNewGameAcknowledged).toBe(false);

  const seat = { ...tableOf({ tableId: 9, prevTableId: 7 }), type: 'take_seat_response' } as const;
  mockServer.says('updateTable', seat, 9);
  expect(table().complete.isNewGameAcknowledged).toBe(true);
  expect(games.getJoinedGames).toHaveBeenCalled();
  mockServer.answer(tableOf({ tableId: 9 }));
  // The table was asked for twice, and only once does it have something to tell.
  mockServer.says('updateTable', tableOf({ tableId: 9 }), 9);
  expect(table(9).common.alertMessage).toMatchObject({
    alertCode: 2,
    expiry: Date.now() + 6000,
    message: expect.stringContaining('Table balance updated'),
  });
});
