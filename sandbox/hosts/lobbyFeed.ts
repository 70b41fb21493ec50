/*
 * Answers the lobby's questions over a WebSocket. A connection needs a session to open, is listed
 * in `world.connections` until it closes, and gets one reply for each event that `answers` knows.
 */
import type { IncomingMessage, Server } from 'node:http';
import { WebSocketServer } from 'ws';
import { joinedGames, publicGames } from '../api/games';
import type { World } from '../world/world';

/** Keeps the lobby's lists fresh: each question gets its answer from the state that REST replies show. */
export function answerLobbyFeed(world: World, server: Server) {
  const sessionOf = ({ url = '/' }: IncomingMessage) =>
    new URL(url, 'http://localhost').searchParams.get('sessionId') ?? '';
  const sockets = new WebSocketServer({
    server,
    path: '/lobby',
    maxPayload: 10_000,
    verifyClient: ({ req }: { req: IncomingMessage }) =>
      world.sessions.playerOf(sessionOf(req)) !== undefined,
  });

  sockets.on('connection', (socket, request) => {
    const sessionId = sessionOf(request);
    const player = world.sessions.playerOf(sessionId);
    // Looked up again, as the session can end between the handshake and this point.
    if (!player) return socket.terminate();
    const forget = world.connections.add({
      userId: player.userId,
      to: 'lobby',
      cut: () => socket.terminate(),
    });
    socket.on('close', forget);
    socket.on('error', forget);
    socket.on('message', (text) => {
      // A socket can outlive its session, so the session is checked with every message.
      if (!world.sessions.playerOf(sessionId)) return socket.close(4401, 'This session has ended');
      // `readEvent` gives an empty string for unknown events, which finds no entry here, so
      // nothing is sent.
      const answer = answers[readEvent(String(text))];
      if (answer) socket.send(JSON.stringify(answer(world, player.userId)));
    });
  });
}

const answers: Record<string, ((world: World, userId: number) => unknown) | undefined> = {
  refreshGamesV2: (world) => ({ event: 'games', data: { games: publicGames(world) } }),
  refreshJoinedGames: (world, userId) => ({
    event: 'joinedGames',
    data: { joinedGames: joinedGames(world, userId) },
  }),
};

function readEvent(text: string): string {
  try {
    const { event } = JSON.parse(text);
    // Looks at own keys only; otherwise `toString` would find a function inherited from `Object`.
    // Broken JSON and `null` throw and end up in the catch.
    return Object.hasOwn(answers, event) ? event : '';
  } catch {
    return '';
  }
}
