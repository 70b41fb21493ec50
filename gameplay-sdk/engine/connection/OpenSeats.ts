import { generateNanoId } from '@/platform/random/generateNanoId';
import type { RequestFields, TableSnapshot } from './messages';

export type Join = 'joinTable' | 'viewTable' | 'takeSeat';

/** So long after the tap a seat may still be taken unheard. */
const takenWithin = 60_000;
/** Whoever was told that nobody knows may not see at once that their table has come, and tap again. */
const noticedWithin = 5000;

interface Seat {
  /** The server seats the player once under one name. */
  id: string;
  askedAt: number;
  /** The player's tables when they first asked. */
  before: readonly number[];
  /** Where it is, as soon as that is known. */
  tableId?: number;
  isAt: (table: TableSnapshot) => boolean;
  found: (table: TableSnapshot) => void;
}

const isDue = ({ askedAt }: Seat): boolean => Date.now() - askedAt < takenWithin;

/** The seats that the player has asked for, as long as nobody knows whether they have them. */
export class OpenSeats {
  private readonly seats = new Map<string, Seat>();

  get areAny(): boolean {
    return this.seats.size > 0;
  }

  /** Whether one of them may just be taken. */
  get areDue(): boolean {
    return [...this.seats.values()].some(isDue);
  }

  /**
   * Gives the name under which to ask. Whoever asks again before they know of their seat asks for the same
   * one, and pays once. `found` is called if the table comes up by itself.
   */
  open<Name extends Join>(
    name: Name,
    fields: RequestFields<Name>,
    tables: readonly number[],
    found: Seat['found'],
  ) {
    const key = JSON.stringify([name, fields]);
    const earlier = this.seats.get(key);
    const { id, before } = earlier ?? { id: generateNanoId(), before: tables };
    const { tableId } = { tableId: undefined, ...fields };
    const isAt = (table: TableSnapshot) =>
      'variantId' in fields
        ? table.variantId === fields.variantId && !before.includes(table.tableId)
        : table.tableId === tableId;
    this.seats.set(key, { id, askedAt: Date.now(), before, tableId, isAt, found });
    const settle = () => {
      if (this.seats.get(key)?.id === id) this.seats.delete(key);
    };
    return { id, isRepeated: earlier !== undefined, settle };
  }

  /** The app has got hold of a table. */
  find(table: TableSnapshot) {
    for (const [key, seat] of this.seats) {
      if (!seat.isAt(table)) continue;
      seat.tableId = table.tableId;
      seat.found(table);
      this.forgetLater(key, seat);
    }
  }

  /** The player has read which tables they have. What they asked for long before has come by now, or never will. */
  settleOld() {
    for (const [key, seat] of this.seats) if (!isDue(seat)) this.forgetLater(key, seat);
  }

  /** Whoever has left a table and sits down there again takes another seat. */
  leave(tableId: number) {
    for (const [key, seat] of this.seats) if (seat.tableId === tableId) this.seats.delete(key);
  }

  private forgetLater(key: string, seat: Seat) {
    setTimeout(() => {
      if (this.seats.get(key) === seat) this.seats.delete(key);
    }, noticedWithin);
  }

  clear() {
    this.seats.clear();
  }
}
