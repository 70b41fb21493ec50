import type { GamePush } from './messages';

/** More than can arrive while a table is being asked for. */
const mostWaiting = 50;

/** Puts the pushes of one table in their order, and notices when some are missing. */
export class PushOrder {
  /** The last push that the table on screen contains; none as long as the app has no such table. */
  private last?: number;
  private readonly waiting = new Map<number, GamePush>();

  get isFollowed(): boolean {
    return this.last !== undefined;
  }

  /** Whether news were lost: later ones have arrived. */
  get hasGap(): boolean {
    return this.isFollowed && this.waiting.size > 0;
  }

  /** Whether this is the moment at which an answer belongs that followed so many pushes. */
  isAt(sequence: number): boolean {
    return this.last === sequence;
  }

  isPast(sequence: number): boolean {
    return this.last !== undefined && this.last > sequence;
  }

  /** Takes a push and gives those whose turn has come. A repeated push gives nothing. */
  take(push: GamePush): GamePush[] {
    if (this.isPast(push.sequence - 1)) return [];
    this.waiting.set(push.sequence, push);
    const [oldest] = this.waiting.keys();
    if (this.waiting.size > mostWaiting && oldest !== undefined) this.waiting.delete(oldest);
    return this.next();
  }

  /** A table has arrived that contains everything up to this push. Gives what follows. */
  continueAfter(sequence: number): GamePush[] {
    this.last = sequence;
    for (const each of this.waiting.keys()) if (each <= sequence) this.waiting.delete(each);
    return this.next();
  }

  private next(): GamePush[] {
    const due: GamePush[] = [];
    while (this.last !== undefined) {
      const push = this.waiting.get(this.last + 1);
      if (!push) break;
      this.last++;
      this.waiting.delete(this.last);
      due.push(push);
    }
    return due;
  }
}
