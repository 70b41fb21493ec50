import { type Failure, isConnectionError } from '../../gameplay-sdk/engine/connection/failures';

/** The app gives up a request after ten seconds. A move waits for the line as long as its turn may last. */
const answeredWithin = 90_000;

interface OpenRequest {
  what: string;
  askedAt: number;
}

/**
 * What the player asked for, and what the player was told about it. `watch` looks on, and gives what tells
 * whether a table still waits for that.
 */
export function collectAnswers(watch: (what: string) => () => boolean = () => () => false) {
  const open = new Set<OpenRequest>();
  /** By what was asked: how often the answer was yes, and how often the line failed. */
  const told = new Map<string, { done: number; unsure: number }>();
  const complaints: string[] = [];

  function count(what: string, outcome: 'done' | 'unsure', change = 1) {
    const entry = told.get(what) ?? { done: 0, unsure: 0 };
    entry[outcome] += change;
    told.set(what, entry);
  }

  /** How often each thing waits for an answer. Whoever waited too long waits no more. */
  function countWaiting(awakeSince: number): Map<string, number> {
    const waiting = new Map<string, number>();
    for (const request of open) {
      const { what, askedAt } = request;
      waiting.set(what, (waiting.get(what) ?? 0) + 1);
      if (Date.now() - Math.max(askedAt, awakeSince) <= answeredWithin) continue;
      complaints.push(`${what} was never answered`);
      open.delete(request);
    }
    return waiting;
  }

  function compare(what: string, times: number, waiting: number) {
    const { done: least, unsure } = told.get(what) ?? { done: 0, unsure: 0 };
    // An arrangement that was cut off is repeated by the app itself, and changes nothing twice.
    const most = what.startsWith('groupMyCards')
      ? Number.POSITIVE_INFINITY
      : least + unsure + waiting;
    if (times >= least && times <= most) return;
    complaints.push(`${what} was done ${times} times, the player knows of ${least} to ${most}`);
    told.set(what, { done: times, unsure: 0 });
  }

  return {
    /** Returns what takes the answer. */
    expect(what: string) {
      const request = { what, askedAt: Date.now() };
      open.add(request);
      const isStillDue = watch(what);
      return (failure: Failure | null) => {
        if (!open.delete(request)) complaints.push(`${what} was answered twice`);
        else if (!failure) count(what, 'done');
        else if (isConnectionError(failure)) {
          count(what, 'unsure');
          if (isStillDue()) complaints.push(`${what} got lost`);
        }
      };
    },

    /** The player asks again for what may have been done: it must not be done twice. */
    expectAgain(what: string) {
      count(what, 'unsure', -1);
      return this.expect(what);
    },

    /** The player who asked is gone. */
    giveUp() {
      for (const { what } of open) count(what, 'unsure');
      open.clear();
    },

    /** Holds the answers against what the server has done. */
    check(done: ReadonlyMap<string, number>, awakeSince: number): string[] {
      const waiting = countWaiting(awakeSince);
      for (const what of new Set([...done.keys(), ...told.keys()])) {
        // Looking changes nothing.
        if (!what.startsWith('get')) compare(what, done.get(what) ?? 0, waiting.get(what) ?? 0);
      }
      return complaints.splice(0);
    },
  };
}

export type Answers = ReturnType<typeof collectAnswers>;
