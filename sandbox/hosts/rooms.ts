import { randomBytes, randomUUID } from 'node:crypto';
import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import { type Fields, isRecord } from '../records';
import type { Account } from '../world/accounts';
import { keep, type World } from '../world/world';

export const refusals = { notAuthorised: 10005, notSeated: 20403, enteredElsewhere: 20409 };

const passLastsMs = 12 * 3600_000;
const longestSilenceMs = 2000;

const passesIn = keep(() => new Map<string, { userId: number; until: number }>());

/** The key to the audio and video rooms, for one player and some hours. */
export function issueRoomToken(world: World, { userId }: Account): string {
  const token = randomBytes(24).toString('base64url');
  passesIn(world).set(token, { userId, until: world.clock.now() + passLastsMs });
  return token;
}

/** Somebody in a room, which has the id of its table. */
interface Participant {
  tableId: number;
  userId: number;
  sid: string;
  name: string;
  /** A microphone or camera has a track for as long as it is on. */
  audioTrack?: string;
  videoTrack?: string;
}

/** Gives the newcomer to the room, or the code of the refusal. */
function admit(world: World, { token, roomName }: Fields): Participant | number {
  const pass = passesIn(world).get(String(token));
  const account = pass && world.accounts.find(pass.userId);
  if (!account || account.isBlocked || pass.until < world.clock.now()) {
    return refusals.notAuthorised;
  }
  const { userId, displayName: name } = account;
  const table = world.games.tablesOf(userId).find(({ tableId }) => `${tableId}` === roomName);
  return table ? { tableId: table.tableId, userId, sid: randomUUID(), name } : refusals.notSeated;
}

/**
 * The rooms in which friends at a private table see and hear each other. What goes around is who is
 * there and which of their tracks are on, no sound and no picture. Whoever is there sends what they
 * want to have on, and everybody hears of all the others.
 */
export function answerRooms(world: World, server: Server) {
  const present = new Map<WebSocket, Participant>();

  function enter(socket: WebSocket, newcomer: Participant) {
    const { userId, tableId } = newcomer;
    for (const [other, participant] of present) {
      if (participant.userId !== userId || participant.tableId !== tableId) continue;
      present.delete(other);
      refuse(other, refusals.enteredElsewhere);
    }
    present.set(socket, newcomer);
    const forget = world.connections.add({ userId, to: 'room', cut: () => socket.terminate() });
    socket.on('close', () => {
      forget();
      if (present.delete(socket)) tellRoom(tableId);
    });
  }

  function tellRoom(tableId: number) {
    const room = [...present].filter(([, participant]) => participant.tableId === tableId);
    for (const [socket, own] of room) {
      const others = room.map(([, participant]) => participant).filter((other) => other !== own);
      socket.send(JSON.stringify({ participants: others }));
    }
  }

  const sockets = new WebSocketServer({ server, path: '/rooms/', maxPayload: 2000 });
  sockets.on('connection', (socket) => {
    const showOut = setTimeout(() => socket.terminate(), longestSilenceMs);
    socket.on('close', () => clearTimeout(showOut));
    socket.on('error', () => socket.terminate());
    socket.on('message', (text) => {
      const message = read(String(text));
      if (!present.has(socket)) {
        const newcomer = admit(world, message);
        if (typeof newcomer === 'number') return refuse(socket, newcomer);
        clearTimeout(showOut);
        enter(socket, newcomer);
      }
      const own = present.get(socket);
      if (!own) return;
      own.audioTrack = message.audio === true ? (own.audioTrack ?? randomUUID()) : undefined;
      own.videoTrack = message.video === true ? (own.videoTrack ?? randomUUID()) : undefined;
      tellRoom(own.tableId);
    });
  });
}

function refuse(socket: WebSocket, refusal: number) {
  socket.send(JSON.stringify({ refusal }));
  socket.close();
}

function read(text: string): Fields {
  try {
    const message: unknown = JSON.parse(text);
    return isRecord(message) ? message : {};
  } catch {
    return {};
  }
}
