import { AsyncLocalStorage } from 'node:async_hooks';
import timers from 'node:timers';

/**
 * Time for a whole world in one process: servers, network and phone. It passes only while nobody
 * has anything to do, so hours of play take minutes, and a slow machine changes nothing.
 *
 * Import this before anything that uses a timer.
 */

/** Whoever's timers can be held up together. */
export interface Sleeper {
  awakeFrom: number;
}

class Alarm {
  due: number;

  constructor(
    private readonly action: () => void,
    private readonly ms: number,
    readonly isRepeated: boolean,
    readonly owner: Sleeper | undefined,
  ) {
    this.due = now + ms;
    this.start();
  }

  /** One of a sleeper who never wakes would only be in the way. */
  private start() {
    if (this.ringsAt < Number.POSITIVE_INFINITY) alarms.add(this);
  }

  get ringsAt(): number {
    return Math.max(this.due, this.owner?.awakeFrom ?? 0);
  }

  ring() {
    if (this.isRepeated) this.due = now + this.ms;
    else alarms.delete(this);
    owners.run(this.owner, this.action);
  }

  refresh() {
    this.due = now + this.ms;
    this.start();
    return this;
  }

  close = () => alarms.delete(this);
  ref = () => this;
  unref = () => this;
  hasRef = () => true;
}

const RealDate = Date;
const { setImmediate: nextTurn } = globalThis;
const owners = new AsyncLocalStorage<Sleeper | undefined>();
const alarms = new Set<Alarm>();
let now = RealDate.UTC(2030, 0, 1);
let pending = 0;

const start =
  (isRepeated: boolean) =>
  (action: (...values: unknown[]) => void, ms = 0, ...values: unknown[]) =>
    new Alarm(() => action(...values), Math.max(1, ms || 0), isRepeated, owners.getStore());
const stop = (alarm: unknown) => {
  if (alarm instanceof Alarm) alarm.close();
};

const clock = {
  setTimeout: start(false),
  setInterval: start(true),
  clearTimeout: stop,
  clearInterval: stop,
};
Object.assign(globalThis, clock);
Object.assign(timers, clock);
globalThis.Date = class extends RealDate {
  constructor(...values: ConstructorParameters<typeof RealDate>) {
    super(...((values.length > 0 ? values : [now]) as typeof values));
  }
  static override now = () => now;
} as typeof Date;

/** Everything that this action starts, now or later, belongs to the sleeper. */
export const belongingTo = <Result>(sleeper: Sleeper, action: () => Result): Result =>
  owners.run(sleeper, action);

/** What this action starts goes on, whatever becomes of the sleeper for whom it is done. */
export const belongingToNobody = <Result>(action: () => Result): Result =>
  owners.run(undefined, action);

/** Time stands still until this is done: it takes the machine longer than it would take the world. */
export async function meanwhile<Result>(work: Promise<Result>): Promise<Result> {
  pending++;
  try {
    return await work;
  } finally {
    pending--;
  }
}

/** The sleeper never wakes again, as a process that was killed. */
export function end(sleeper: Sleeper) {
  sleeper.awakeFrom = Number.POSITIVE_INFINITY;
  for (const alarm of alarms) if (alarm.owner === sleeper) alarms.delete(alarm);
}

let stirs = 0;
/** Something is on its way, so time has to wait a little longer. */
export const stir = () => stirs++;

/** Whoever has been written to has read it within so many turns of the event loop. */
const quietTurns = 3;

async function untilQuiet() {
  let quiet = 0;
  while (quiet < quietTurns) {
    const before = stirs;
    await new Promise((resolve) => nextTurn(resolve));
    quiet = pending === 0 && stirs === before ? quiet + 1 : 0;
  }
}

/** Lets so much time pass for everybody. */
export async function pass(ms: number) {
  const until = now + ms;
  for (;;) {
    await untilQuiet();
    let next: Alarm | undefined;
    for (const alarm of alarms) if (!next || alarm.ringsAt < next.ringsAt) next = alarm;
    if (!next || next.ringsAt > until) break;
    now = Math.max(now, next.ringsAt);
    next.ring();
  }
  now = until;
}
