/*
 * Connects a test player straight to the game server and lets a test send requests and inspect
 * what is pushed back. The position is noted and a session begun before the socket opens. Await
 * ready before relying on the connection.
 */
import { io } from 'socket.io-client';
import type {
  GameAnswer,
  GamePush,
  RequestFields,
  RequestName,
  RequestReply,
} from '../../gameplay-sdk/engine/connection/messages';
import type { Account } from '../world/accounts';
import { notePosition } from '../world/positions';
import type { World } from '../world/world';

/**
 * Shared by all connections, so default request ids differ between players too.
 */
let lastRequest = 0;

/** A bare line to the game server, without the app's engine, for a player who has told where they are. */
export function connectPlayer(world: World, account: Account, query: object = {}) {
  notePosition(world, account, 'playGame', 'Karnataka');
  const socket = io(world.hosts.games, {
    transports: ['websocket'],
    forceNew: true,
    reconnection: false,
    query: { sessionId: world.sessions.begin(account), ...query },
  });
  const pushes: GamePush[] = [];
  socket.on('push', (push: GamePush) => pushes.push(push));

  // Rejects if no acknowledgement arrives within five seconds; a refusal by the server is a normal
  // answer.
  const ask = <Name extends RequestName>(
    name: Name,
    fields: RequestFields<Name>,
    id = `request ${++lastRequest}`,
  ): Promise<GameAnswer<Name>> => socket.timeout(5000).emitWithAck('request', { id, name, fields });

  return {
    socket,
    pushes,
    ask,
    ready: new Promise<void>((resolve, reject) => {
      // Whichever event comes first settles the promise; with reconnection off, a failed
      // connection is not retried.
      socket.once('ready', resolve);
      socket.once('connect_error', reject);
    }),

    /** Asks and expects a yes. */
    async get<Name extends RequestName>(
      name: Name,
      fields: RequestFields<Name>,
    ): Promise<RequestReply<Name>> {
      const answer = await ask(name, fields);
      // Turns a refusal into an error, so a test stops at the request that failed.
      if ('refusal' in answer) throw new Error(`${name}: ${answer.refusal.message}`);
      return answer.reply;
    },

    /** Asks and expects a no. */
    async refusal<Name extends RequestName>(name: Name, fields: RequestFields<Name>) {
      const answer = await ask(name, fields);
      // Undefined means that the server agreed.
      return 'refusal' in answer ? answer.refusal.code : undefined;
    },
  };
}

export type TestPlayer = ReturnType<typeof connectPlayer>;
