import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';
import {
  type ClientToServerEvents,
  REFUSAL_CODES,
  type ServerToClientEvents,
} from '../../gameplay-sdk/engine/connection/messages';
import type { World } from '../world/world';
import { createLinks } from './connection/links';
import { createReception } from './connection/reception';
import { createFloor, type Floor } from './floor';
import { gameServers } from './gameServers';
import { answerRequests } from './requests';
import { missedLimit, settingsIn } from './settings';

/** The game servers: every table of the sandbox, reached over one socket for each player. */
export function answerGames(world: World, server: HttpServer): Floor {
  const links = createLinks(world.clock);
  const floor = createFloor(world, {
    tell: (table, news) => links.push(table.id, news),
    missedLimitOf: ({ userId }, variant) => missedLimit(settingsIn(world).of(userId), variant),
  });
  const receive = createReception(world, links, answerRequests(world, floor, links));
  world.games = gameServers(floor, world.flavour);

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
}

const sessionExpired = { code: REFUSAL_CODES.sessionExpired, message: 'Your session has ended' };
