import type { Server as HttpServer } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { Server } from 'socket.io';
import {
  type ClientToServerEvents,
  type GameAnswer,
  REFUSAL_CODES,
  type ServerToClientEvents,
} from '../../gameplay-sdk/engine/connection/messages';
import type { Account } from '../world/accounts';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { type ReadRequest, readRequest } from './connection/fields';
import { createLinks } from './connection/links';
import { createFloor, type Floor } from './floor';
import { gameServers } from './gameServers';
import { answerRequests } from './requests';
import { missedLimit, settingsIn } from './settings';
import { NotAllowed } from './table/step';

type Answer = (answer: GameAnswer) => void;

/** The game servers: every table of the sandbox, reached over one socket for each player. */
export function answerGames(world: World, server: HttpServer): Floor {
  const links = createLinks(world.clock);
  const floor = createFloor(world, {
    tell: (table, news) => links.push(table.id, news),
    missedLimitOf: ({ userId }, variant) => missedLimit(settingsIn(world).of(userId), variant),
  });
  const perform = answerRequests(world, floor, links);
  world.games = gameServers(floor);

  const sockets = new Server<ClientToServerEvents, ServerToClientEvents>(server, {
    transports: ['websocket'],
    maxHttpBufferSize: 20_000,
    serveClient: false,
    // Both sides notice a dead line before a turn is over.
    pingInterval: 5000,
    pingTimeout: 5000,
  });
  // Whatever else a connection says about itself, the session alone tells who is playing.
  const playerOf = ({ query }: { query: Record<string, unknown> }) =>
    world.sessions.playerOf(String(query.sessionId));

  sockets.use(({ handshake }, next) => {
    const player = playerOf(handshake);
    if (!player) {
      next(Object.assign(new Error(sessionExpired.message), { data: sessionExpired }));
    } else if (handshake.query.givesWay && links.isOnline(player.userId)) {
      next(new Error('This player is in another window'));
    } else next();
  });

  sockets.on('connection', (socket) => {
    const player = playerOf(socket.handshake);
    if (!player) return socket.disconnect(true);
    const { userId } = player;
    const noteConnection = (isConnected: boolean) => {
      for (const { id } of floor.tablesOf(userId)) {
        floor.findRunning(id).note(userId, { isConnected });
      }
    };
    const forget = world.connections.add({
      userId,
      to: 'table',
      cut: () => socket.conn.close(),
    });
    socket.on('disconnect', () => {
      forget();
      if (links.disconnect(userId, socket)) noteConnection(false);
    });
    socket.on('request', (request, answer) => {
      if (typeof answer !== 'function') return;
      const current = playerOf(socket.handshake);
      if (current) receive(current, request, answer, () => socket.conn.close());
      else answer({ refusal: sessionExpired });
    });

    links.connect(userId, socket);
    floor.welcome(userId);
    socket.emit('ready');
    noteConnection(true);
  });
  return floor;

  function receive(player: Account, input: unknown, answer: Answer, cut: () => void) {
    try {
      const request = readRequest(input);
      links.answerOnce(player.userId, request.id, answer, (answerFirst) =>
        playOutFault(player, request, answerFirst, cut),
      );
    } catch (error) {
      answer({ refusal: refusalOf(error) });
    }
  }

  /** Faults that a tester has set for a request: "/table/pickCard". */
  async function playOutFault(
    player: Account,
    request: ReadRequest,
    answer: Answer,
    cut: () => void,
  ) {
    const fault = world.faults.next(`/table/${request.name}`);
    if (fault?.delayMs) await wait(fault.delayMs);
    // The request arrives, its answer does not.
    if (fault?.drop) cut();
    const code = fault?.code ?? fault?.status;
    if (code !== undefined) {
      const message = fault?.message ?? 'This is a fault set in the sandbox';
      return answer({ refusal: { code: Number(code), message } });
    }
    try {
      perform(player, request, answer);
    } catch (error) {
      answer({ refusal: refusalOf(error) });
    }
  }
}

const sessionExpired = { code: REFUSAL_CODES.sessionExpired, message: 'Your session has ended' };

const goneCodes: readonly number[] = [REFUSAL_CODES.tableGone, REFUSAL_CODES.notAtTable];

function refusalOf(error: unknown) {
  if (error instanceof NotAllowed) {
    const { code, message } = error;
    return goneCodes.includes(code) ? { code, message, tableId: 0 } : { code, message };
  }
  if (error instanceof Refusal) return { code: Number(error.code), message: error.message };
  console.error('The game server failed:', error);
  return { code: REFUSAL_CODES.serverError, message: 'Something went wrong. Please try again.' };
}
