import type { Socket } from 'socket.io';
import type {
  ClientToServerEvents,
  GameAnswer,
  GamePush,
  ServerToClientEvents,
} from '../../../gameplay-sdk/engine/connection/messages';
import type { Clock } from '../../world/clock';
import type { News } from '../table/step';

type GameSocket = Socket<ClientToServerEvents, ServerToClientEvents>;

type Answer = (answer: GameAnswer) => void;

interface AnsweredRequest {
  answer?: GameAnswer;
  /** Deliveries that came before the answer. */
  waiting: Answer[];
}

const requestsKept = 100;

/** One player's line to the game server. It outlives connections: numbers and answers go on. */
interface Line {
  socket?: GameSocket;
  /** The last push of each table. */
  sequences: Map<number, number>;
  /** The oldest first. */
  requests: Map<string, AnsweredRequest>;
}

export type Links = ReturnType<typeof createLinks>;

export function createLinks({ now }: Clock) {
  const lines = new Map<number, Line>();

  function lineOf(userId: number): Line {
    const line = lines.get(userId) ?? { sequences: new Map(), requests: new Map() };
    lines.set(userId, line);
    return line;
  }

  return {
    isOnline: (userId: number): boolean => lines.get(userId)?.socket !== undefined,

    /** An account has one live connection: an earlier one is told and closed. */
    connect(userId: number, socket: GameSocket) {
      const line = lineOf(userId);
      const before = line.socket;
      line.socket = socket;
      before?.emit('push', {
        name: 'showDoubleWindow',
        tableId: 0,
        sequence: 0,
        sentAt: now(),
        record: { type: 'change_client_connection', message: 'You are playing in another window' },
      });
      before?.disconnect(true);
    },

    /** Returns whether the player is offline now; a newer connection may have taken over. */
    disconnect(userId: number, socket: GameSocket): boolean {
      const line = lineOf(userId);
      if (line.socket !== socket) return false;
      delete line.socket;
      return true;
    },

    lastSequence: (userId: number, tableId: number): number =>
      lines.get(userId)?.sequences.get(tableId) ?? 0,

    push(tableId: number, { to, name, record }: News) {
      const line = lines.get(to);
      if (!line) return;
      const sequence = (line.sequences.get(tableId) ?? 0) + 1;
      line.sequences.set(tableId, sequence);
      line.socket?.emit('push', { name, tableId, sequence, sentAt: now(), record } as GamePush);
    },

    /**
     * Has a request done once, however often it arrives, and gives every delivery the same answer.
     * The first answer goes out at once, before the news that follow from it.
     */
    answerOnce(userId: number, id: string, answer: Answer, perform: (answer: Answer) => void) {
      const { requests } = lineOf(userId);
      const known = requests.get(id);
      if (known?.answer) return answer(known.answer);
      if (known) {
        known.waiting.push(answer);
        return;
      }
      const request: AnsweredRequest = { waiting: [answer] };
      requests.set(id, request);
      const [oldest] = requests.keys();
      if (requests.size > requestsKept && oldest !== undefined) requests.delete(oldest);
      perform((given) => {
        if (request.answer) return;
        request.answer = given;
        for (const each of request.waiting.splice(0)) each(given);
      });
    },
  };
}
