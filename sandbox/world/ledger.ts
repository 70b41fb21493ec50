import type { Paise } from '@money';
import type { Clock } from './clock';

/**
 * What a player owns: deposits and winnings pay for cash games, a bonus is released by playing,
 * chips pay for practice games.
 */
export type Purse = 'deposits' | 'winnings' | 'bonus' | 'chips';

/**
 * Where money can lie. Purses and pots never fall below zero; the house gives out rewards and earns
 * its share; everything comes from outside and may go there again.
 */
export type Holder =
  `player/${number}/${Purse}` | `pot/${string}` | `house/${string}` | `outside/${string}`;

export interface Move {
  from: Holder;
  to: Holder;
  amount: Paise;
}

/** Where players win what the event's hall of fame honours, by the names that the app has for it. */
export type RewardSource =
  | 'leaderboard'
  | 'scratchCard'
  | 'spinTheWheel'
  | 'missions'
  | 'allOffers'
  | 'gcHour'
  | 'wowMission'
  | 'addCash'
  | 'referral';

/** What the account statement tells about a booking. */
export type Subject =
  | { kind: 'deposit' | 'withdrawal' | 'adjustment'; title: string }
  | {
      kind: 'reward';
      title: string;
      promotionCode?: string;
      source?: RewardSource;
      /** Of a bonus that does not stay as long as others. */
      lifetime?: number;
    }
  | {
      kind: 'table';
      tableId: number;
      variantId: number;
      step: 'join' | 'rejoin' | 'rebuy' | 'payout' | 'refund' | 'bonus';
    }
  | { kind: 'tournament'; tournamentId: number; step: 'join' | 'payout' | 'refund' };

export interface Booking {
  /** The number under which the player finds it in the statement. */
  id: number;
  /** Names the event that is paid for. The same reference is booked once, however often it is asked. */
  reference: string;
  reason: string;
  moves: readonly Move[];
  about?: Subject;
  at: number;
}

export class Overdrawn extends Error {
  constructor(
    readonly holder: Holder,
    readonly missing: Paise,
  ) {
    super(`${holder} lacks ${missing} paise`);
  }
}

export const purseOf = (userId: number, purse: Purse): Holder => `player/${userId}/${purse}`;

const firstId = 40_000_001;

export function createLedger(clock: Clock) {
  const balances = new Map<Holder, Paise>();
  const byReference = new Map<string, Booking>();
  const byPlayer = new Map<number, Booking[]>();

  const balance = (holder: Holder): Paise => balances.get(holder) ?? 0;

  /** Books all moves or none. */
  function book(wanted: Omit<Booking, 'id' | 'at'>): Booking {
    const known = byReference.get(wanted.reference);
    if (known) {
      if (total(known.moves) === total(wanted.moves)) return known;
      throw new Error(`"${wanted.reference}" is already booked with another amount`);
    }
    const changed = balancesAfter(wanted.moves);
    for (const [holder, amount] of changed) {
      if (amount < 0 && /^(player|pot)\//.test(holder)) throw new Overdrawn(holder, -amount);
    }
    const booking: Booking = { ...wanted, id: firstId + byReference.size, at: clock.now() };
    for (const [holder, amount] of changed) balances.set(holder, amount);
    byReference.set(booking.reference, booking);
    for (const userId of playersIn(booking)) {
      const bookings = byPlayer.get(userId);
      if (bookings) bookings.push(booking);
      else byPlayer.set(userId, [booking]);
    }
    return booking;
  }

  function balancesAfter(moves: readonly Move[]): Map<Holder, Paise> {
    const after = new Map<Holder, Paise>();
    for (const { from, to, amount } of moves) {
      if (!Number.isSafeInteger(amount) || amount <= 0) {
        throw new RangeError(`${amount} cannot be booked: amounts are whole paise above zero`);
      }
      after.set(from, (after.get(from) ?? balance(from)) - amount);
      after.set(to, (after.get(to) ?? balance(to)) + amount);
    }
    return after;
  }

  return {
    balance,
    book,

    /** Gives back everything that a booking moved. */
    reverse(reference: string, reason: string): Booking {
      const booking = byReference.get(reference);
      if (!booking) throw new Error(`Nothing is booked as "${reference}"`);
      const moves = booking.moves.map(({ from, to, amount }) => ({ from: to, to: from, amount }));
      const about = booking.about && refunded(booking.about);
      return book({ reference: `${reference}/reversed`, reason, moves, about });
    },

    /** What a player can stake in cash games. */
    cashOf: (userId: number): Paise =>
      balance(purseOf(userId, 'deposits')) + balance(purseOf(userId, 'winnings')),

    /** The moves that pay for a cash game: deposits are used up before winnings. */
    cashFrom(userId: number, amount: Paise, to: Holder): Move[] {
      const deposits = purseOf(userId, 'deposits');
      const fromDeposits = Math.min(amount, balance(deposits));
      return [
        { from: deposits, to, amount: fromDeposits },
        { from: purseOf(userId, 'winnings'), to, amount: amount - fromDeposits },
      ].filter((move) => move.amount > 0);
    },

    find: (reference: string): Booking | undefined => byReference.get(reference),

    /** A player's bookings, oldest first. */
    bookingsOf: (userId: number): readonly Booking[] => byPlayer.get(userId) ?? [],
  };
}

/** What a booking changed in one player's purses. */
export function changeFor(userId: number, { moves }: Booking, purses: readonly Purse[]): Paise {
  const own = new Set<Holder>(purses.map((purse) => purseOf(userId, purse)));
  let change = 0;
  for (const { from, to, amount } of moves) {
    if (own.has(from)) change -= amount;
    if (own.has(to)) change += amount;
  }
  return change;
}

const refunded = (about: Subject): Subject =>
  'step' in about ? { ...about, step: 'refund' } : about;

const total = (moves: readonly Move[]): Paise => moves.reduce((sum, { amount }) => sum + amount, 0);

function playersIn({ moves }: Booking): Set<number> {
  const players = new Set<number>();
  for (const holder of moves.flatMap(({ from, to }) => [from, to])) {
    const [kind, userId] = holder.split('/');
    if (kind === 'player') players.add(Number(userId));
  }
  return players;
}
