import { type Failure, isConnectionError } from '../gameplay-sdk/engine/connection/failures';

/** The app gives up a question after ten seconds. */
const answeredWithin = 11_000;

interface Question {
  what: string;
  askedAt: number;
}

/** What the player asked for, and what the player was told about it. */
export function openBook() {
  const open = new Set<Question>();
  /** By what was asked: how often the answer was yes, and how often the line failed. */
  const told = new Map<string, { done: number; unsure: number }>();
  const complaints: string[] = [];

  function write(what: string, outcome: 'done' | 'unsure', change = 1) {
    const entry = told.get(what) ?? { done: 0, unsure: 0 };
    entry[outcome] += change;
    told.set(what, entry);
  }

  return {
    /** Returns what takes the answer. */
    ask(what: string) {
      const question = { what, askedAt: Date.now() };
      open.add(question);
      return (failure: Failure | null) => {
        if (!open.delete(question)) complaints.push(`${what} was answered twice`);
        else if (!failure) write(what, 'done');
        else if (isConnectionError(failure)) write(what, 'unsure');
      };
    },

    /** The player asks again for what may have been done: it must not be done twice. */
    askAgain(what: string) {
      write(what, 'unsure', -1);
      return this.ask(what);
    },

    /** The player who asked is gone. */
    close() {
      for (const { what } of open) write(what, 'unsure');
      open.clear();
    },

    /** Holds the answers against what the server has done. */
    check(done: ReadonlyMap<string, number>, awakeSince: number): string[] {
      const waiting = new Map<string, number>();
      for (const question of open) {
        const { what, askedAt } = question;
        waiting.set(what, (waiting.get(what) ?? 0) + 1);
        if (Date.now() - Math.max(askedAt, awakeSince) <= answeredWithin) continue;
        complaints.push(`${what} was never answered`);
        open.delete(question);
      }
      for (const what of new Set([...done.keys(), ...told.keys()])) {
        // Looking changes nothing.
        if (what.startsWith('get')) continue;
        const times = done.get(what) ?? 0;
        const { done: least, unsure } = told.get(what) ?? { done: 0, unsure: 0 };
        // An arrangement that was cut off is repeated by the app itself, and changes nothing twice.
        const most = what.startsWith('groupMyCards')
          ? Number.POSITIVE_INFINITY
          : least + unsure + (waiting.get(what) ?? 0);
        if (times >= least && times <= most) continue;
        complaints.push(`${what} was done ${times} times, the player knows of ${least} to ${most}`);
        told.set(what, { done: times, unsure: 0 });
      }
      return complaints.splice(0);
    },
  };
}

export type Book = ReturnType<typeof openBook>;
