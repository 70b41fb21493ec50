/** @jest-environment node */
import type { AddressInfo } from 'node:net';
import { WebSocket, WebSocketServer } from 'ws';
import { ConfigController } from '../foundation/config/ConfigController';
import { Logger } from '../foundation/logger';
import { SDKCookies } from '../foundation/sdkCookies';
import { startStore } from '../testing/store';
import { NodeWsSdkController } from './lobbyFeed';

// Node's environment is given the `ws` class under the global name, where the reconnecting socket
// looks when no class is passed to it.
globalThis.WebSocket = WebSocket as never;

let store: ReturnType<typeof startStore>;
let server: WebSocketServer;
/**
 * With 0 the system picks a free port; the number is then stored, so later servers listen on the
 * same one.
 */
let port = 0;
/** Addresses of the connections, and what came over them. */
const received: string[] = [];

async function openServer() {
  server = new WebSocketServer({ port, host: '127.0.0.1' });
  server.on('connection', (socket, { url = '' }) => {
    received.push(url);
    socket.on('message', (text) => {
      received.push(`${text}`);
      const { event } = JSON.parse(`${text}`);
      const games = { 1001: { options: {} }, 2001: { options: {} } };
      // The first three answers are text that is no JSON, a null and a frame without data. The
      // client must drop each without throwing, so that the good fourth one still gets through.
      const answers: Record<string, unknown[]> = {
        refreshGamesV2: ['no frame', null, { event: 'games' }, { event: 'games', data: { games } }],
        refreshJoinedGames: [{ event: 'joinedGames', data: { joinedGames: { 12: {} } } }],
      };
      for (const answer of answers[event] ?? []) {
        socket.send(typeof answer === 'string' ? answer : JSON.stringify(answer));
      }
    });
  });
  await new Promise((resolve) => server.once('listening', resolve));
  port = (server.address() as AddressInfo).port;
  // Must be done before the feed is created, since its address is built from this endpoint at that
  // moment.
  ConfigController.init({
    additionalParams: { customEndpoint: { WS_API: `ws://127.0.0.1:${port}` } },
  });
}

function closeServer() {
  // Clients are cut first, so that closing the server has no open connection to wait for.
  for (const socket of server.clients) socket.terminate();
  return new Promise((resolve) => server.close(resolve));
}

async function until(isTrue: () => unknown) {
  // Sets no limit itself; a condition that never holds ends with Jest's own timeout.
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 20));
}

beforeEach(async () => {
  // Emptied in place, because the array is a constant shared by the server's handlers and the
  // tests.
  received.length = 0;
  store = startStore();
  await openServer();
});

afterEach(async () => {
  // Disposed before the server closes, or the client would take the cut for a lost line and try
  // again.
  NodeWsSdkController.dispose();
  await closeServer();
});

it('asks over one connection, and the answers reach the lists', async () => {
  // The `&`, the space and the `#` would break the query if they were not encoded; they arrive as
  // `%26`, `%20` and `%23`.
  Object.assign(SDKCookies, { sessionId: 'a&b #1', deviceId: 'phone' });
  const write = jest.spyOn(Logger, 'write');
  // Without an instance the question vanishes silently, not even logged.
  NodeWsSdkController.getRealGamesViaWs();
  expect(write).not.toHaveBeenCalled();
  NodeWsSdkController.init();
  NodeWsSdkController.init();
  // Still connecting: the question is dropped, and the next poll asks again.
  NodeWsSdkController.getRealGamesViaWs();
  await until(() => received.length);
  // Two lines are awaited, the dropped question and the opening. The server may see the connection
  // before the client counts it as open.
  await until(() => write.mock.calls.length > 1);

  NodeWsSdkController.getRealGamesViaWs();
  NodeWsSdkController.getJoinedGamesViaWs();
  // Joined games are asked for last and one connection keeps its order, so by now the other lists
  // have arrived too.
  await until(() => store.getState().joinedGamesReducer.joinedGames);
  // One address shows that the second `init` opened nothing, and one `refreshGamesV2` that the
  // early question was not queued.
  expect(received).toEqual([
    '/lobby?sessionId=a%26b%20%231&deviceId=phone',
    '{"event":"refreshGamesV2","data":{}}',
    '{"event":"refreshJoinedGames","data":{}}',
  ]);
  const { realGamesReducer, practiceGamesReducer, joinedGamesReducer } = store.getState();
  expect(Object.keys(realGamesReducer.realGames?.games ?? {})).toEqual(['1001']);
  expect(Object.keys(practiceGamesReducer.practiceGames?.games ?? {})).toEqual(['2001']);
  expect(joinedGamesReducer.joinedGames).toEqual({ 12: {} });
  expect(JSON.stringify(write.mock.calls)).not.toContain('a%26b');
});

it('comes back by itself after a cut', async () => {
  NodeWsSdkController.init();
  await until(() => received.length === 1);
  for (const socket of server.clients) socket.terminate();
  // The next attempt waits between half a second and a second, as `minReconnectionDelay` is 500
  // plus up to 500.
  await until(() => received.length === 2);
});

it('opens anew after it has given up', async () => {
  const attempts = jest.fn();
  class DeadLine extends EventTarget {
    /**
     * The library accepts a class as a WebSocket only if its `CLOSING` is 2.
     */
    static CLOSING = 2;
    readyState = 3;
    constructor() {
      super();
      attempts();
      // Delayed by a timer, so the library can attach its listeners before the close is announced.
      setTimeout(() => this.dispatchEvent(new Event('close')));
    }
  }
  jest.useFakeTimers();
  globalThis.WebSocket = DeadLine as never;
  NodeWsSdkController.init();
  await jest.advanceTimersByTimeAsync(600_000);
  // One first attempt and ten retries; ten minutes of fake time are ample for them, so the count
  // has really stopped.
  expect(attempts).toHaveBeenCalledTimes(11);
  // The old instance reports that it has given up, so `init` replaces it, which makes attempt
  // twelve.
  NodeWsSdkController.init();
  await jest.advanceTimersByTimeAsync(0);
  expect(attempts).toHaveBeenCalledTimes(12);
  jest.useRealTimers();
});
