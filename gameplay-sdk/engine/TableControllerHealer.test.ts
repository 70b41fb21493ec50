import { createGameServer, me, ravi, tableOf, url } from '../testing/gameServer';
import { startStore } from '../testing/store';
import { SERVER_TABLE_STATES as SERVER } from './connection/messages';
import { EM_EVENTS, engineBus } from './eventBus';
import { RoomController } from './RoomController';
import type { TableRequest } from './tableRequests';

let mockServer: ReturnType<typeof createGameServer>;
jest.mock('./connection/SdkInitializer', () => ({ SdkInitializer: () => mockServer.sdk }));

const anomalies: unknown[] = [];
engineBus.on(EM_EVENTS.reportAnomaly, (anomaly) => void anomalies.push(anomaly));
const ask = (requestType: string) =>
  engineBus.emit(EM_EVENTS.processUIRequest, { tableId: 7, requestType } as TableRequest);

let room: RoomController;
beforeEach(() => {
  jest.useFakeTimers();
  startStore();
  anomalies.length = 0;
  mockServer = createGameServer();
  mockServer.accept();
  room = new RoomController({ currentTableId: 7 } as never, url);
  room.reconnectRoom(7);
  mockServer.answer(
    tableOf({ state: SERVER.RUNNING, playerCards: [['5h', '6h']], currentPlayer: me }),
  );
});
afterEach(() => {
  room.deleteTableInstance([]);
  room.dispose();
});

it('looks at the table anew when a turn should be over, and reports one that stays stuck', () => {
  mockServer.says('startMoveTimer', {
    currentPlayer: ravi,
    baseTime: 30_000,
    timerType: 'PLAYER_MOVE',
  });
  jest.advanceTimersByTime(32_900);
  expect(mockServer.asked()).toEqual([]);
  jest.advanceTimersByTime(200);
  expect(mockServer.asked()).toEqual(['getMyDetails']);
  jest.advanceTimersByTime(5000);
  expect(anomalies).toEqual([{ anomalyFeature: 'tableStuck', tableId: 7 }]);
});

it('reports no table that the player has in another window', () => {
  mockServer.says('startMoveTimer', { currentPlayer: ravi, baseTime: 5000 });
  mockServer.says(
    'showDoubleWindow',
    { type: 'change_client_connection', message: 'Elsewhere' },
    0,
  );
  jest.advanceTimersByTime(60_000);
  expect(anomalies).toEqual([]);
});

it('expects nothing more once the deal has its results', () => {
  mockServer.says('startMoveTimer', { currentPlayer: ravi, baseTime: 5000 });
  mockServer.says('updateResultWindow', {});
  jest.advanceTimersByTime(60_000);
  expect(mockServer.asked()).toEqual([]);
});

it('looks at the table anew when a request has no answer after seven seconds', () => {
  ask('requestDropPlayer');
  jest.advanceTimersByTime(6000);
  ask('requestDropPlayer');
  jest.advanceTimersByTime(6000);
  expect(mockServer.asked()).toEqual(['drop', 'drop']);
  jest.advanceTimersByTime(1000);
  expect(mockServer.asked()).toEqual(['drop', 'drop', 'getMyDetails']);
});

it.each([
  ['a pick although there is one already', 'requestPickCard', 1056, 13, true],
  ['the same, which the hand shows as well', 'requestPickCard', 1056, 14, false],
  ['a discard out of turn', 'requestDiscardCard', 1005, 14, true],
  ['a finish out of turn', 'requestShowCards', 1022, 14, true],
  ['a declaration of other cards', 'requestSendDeclare', 1035, 13, true],
  ['anything else', 'requestDiscardCard', 1003, 14, false],
])('a refusal may show that the table is not up to date: %s', (_why, name, code, cards, heals) => {
  mockServer.says('updateTable', {
    type: 'sync_cards_response',
    myCards: [Array(cards).fill('5h')],
  });
  ask(name);
  mockServer.refuse({ code, message: 'No' });
  expect(mockServer.asked()).toEqual(heals ? ['getMyDetails'] : []);
});

it.each([
  ['left', () => mockServer.answer({ type: 'leave_game_response' })],
  ['dropped by the room', () => room.deleteTableInstance([])],
])('asks nothing more about a table that was %s', (_how, end) => {
  ask('requestLeaveTable');
  end();
  const asked = mockServer.asked();
  jest.advanceTimersByTime(120_000);
  expect(mockServer.asked()).toEqual(asked);
  expect(anomalies).toEqual([]);
});
