/*
 * Turns the payments of a table into ledger bookings that say where money comes from, where it
 * goes and why. Joins, payouts and fees pass through a pot per table. At cash tables a note of
 * each player's deposits is raised when money is brought and lowered when it goes back, so
 * payments have to be booked in the order in which they happened.
 */
import type { Paise } from '@money';
import { bonusLeftOf } from '../world/bonuses';
import { fillUpChips } from '../world/chips';
import { type Holder, type Move, purseOf, type Subject } from '../world/ledger';
import type { Currency } from '../world/variants';
import type { World } from '../world/world';
import type { Payment } from './table/step';
import type { Table } from './table/table';

export type Cashier = ReturnType<typeof createCashier>;

/**
 * Only these payments name a player; `'player' in payment` tells the two sorts apart at run time.
 */
type PlayerPayment = Extract<Payment, { player: number }>;
type HousePayment = Exclude<Payment, PlayerPayment>;

const potOf = ({ id }: Table): Holder => `pot/table ${id}`;

const reasons: Record<Payment['kind'], string> = {
  join: 'Joined a table',
  rejoin: 'Came back into the game',
  rebuy: 'Filled up the table balance',
  payout: 'From the table',
  refund: 'The game had not begun',
  bonus: 'Bonus released',
  fee: 'Share of the house',
  freeSeat: 'A free seat',
  freeSeatBack: 'Left of a free seat',
};

/** Books what tables pay and are paid. Whoever has no account is a bot and plays with the house's money. */
export function createCashier(world: World) {
  const { ledger, accounts, flavour } = world;
  // Counts over all tables and makes each reference of this cashier a new one, even when two
  // payments are alike.
  let bookings = 0;
  /** By table, how much of each player's money there was deposits: it goes back there first. */
  const deposited = new Map<number, Map<number, Paise>>();

  // For a player's cash this purse only receives a released bonus: other cash payments are split
  // between purses in `cashBrought` and `cashBack`.
  const purse = (userId: number, currency: Currency): Holder => {
    if (!accounts.find(userId)) return 'house/bots';
    return purseOf(userId, currency === 'cash' ? 'winnings' : 'chips');
  };

  function movesOf(table: Table, payment: Payment): Move[] {
    const pot = potOf(table);
    const { amount } = payment;
    if (!('player' in payment)) return [houseMove(pot, payment)];

    const own = purse(payment.player, table.variant.currency);
    const isOut = payment.kind === 'payout' || payment.kind === 'refund';
    // A bonus goes from one purse of the player to another and never touches the pot. It has to be
    // sorted out before the cash branch, which would book it as money brought to the table.
    if (payment.kind === 'bonus') {
      return [{ from: purseOf(payment.player, 'bonus'), to: own, amount }];
    }
    if (table.variant.currency === 'cash' && own !== 'house/bots') {
      return isOut ? cashBack(table, payment) : cashBrought(table, payment);
    }
    if (isOut) return [{ from: pot, to: own, amount }];
    const account = accounts.find(payment.player);
    if (account) fillUpChips(world, account, amount);
    return [{ from: own, to: pot, amount }];
  }

  // The new map is stored at once, so that what the callers write into it is still there at the
  // next payment.
  function depositsAt({ id }: Table): Map<number, Paise> {
    const atTable = deposited.get(id) ?? new Map<number, Paise>();
    deposited.set(id, atTable);
    return atTable;
  }

  // The ledger picks the purses, and only the share from deposits is noted. If 150 is paid as 100
  // from deposits and 50 from winnings, 100 is noted; a later rebuy adds its own share to that.
  function cashBrought(table: Table, { kind, player, amount }: PlayerPayment): Move[] {
    const atTable = depositsAt(table);
    const moves = ledger.cashFrom(player, amount, potOf(table));
    const deposits = moves.find(({ from }) => from === purseOf(player, 'deposits'))?.amount ?? 0;
    // Whoever sits down anew has taken everything along before.
    const before = kind === 'join' ? 0 : (atTable.get(player) ?? 0);
    atTable.set(player, before + deposits);
    return moves;
  }

  /** The prize of a whole game is won; money that merely lay at the table goes back. */
  function cashBack(table: Table, { kind, player, amount }: PlayerPayment): Move[] {
    const atTable = depositsAt(table);
    const deposits = atTable.get(player) ?? 0;
    // With 240 noted, a Points payout of 300 returns 240 to deposits and books 60 as winnings. A
    // prize in another game goes to winnings whole and leaves the note as it was.
    const isPrize = kind === 'payout' && table.variant.game !== 'points';
    const back = isPrize ? 0 : Math.min(amount, deposits);
    atTable.set(player, deposits - back);
    const from = potOf(table);
    return [
      { from, to: purseOf(player, 'deposits'), amount: back },
      { from, to: purseOf(player, 'winnings'), amount: amount - back },
    ].filter((move) => move.amount > 0);
  }

  return {
    /** What a player can pay for such a table. Chips are given. */
    purseOf(userId: number, currency: Currency): Paise {
      const pays = currency === 'cash' && accounts.find(userId);
      return pays ? ledger.cashOf(userId) : Number.POSITIVE_INFINITY;
    },

    /** The practice app has no cash balance to which a bonus could go. */
    bonusOf: (userId: number): Paise => (flavour === 'cash' ? bonusLeftOf(world, userId) : 0),

    book(table: Table, payments: readonly Payment[]) {
      // One at a time, because each cash payment changes the note from which the next one is
      // worked out.
      for (const payment of payments) {
        ledger.book({
          reference: `table ${table.id} payment ${++bookings}`,
          reason: reasons[payment.kind],
          moves: movesOf(table, payment),
          about: subjectOf(table, payment),
        });
      }
    },

    // Without this the notes of closed tables would pile up for as long as the cashier lives.
    forget: ({ id }: Table) => deposited.delete(id),
  };
}

function houseMove(pot: Holder, { kind, amount }: HousePayment): Move {
  if (kind === 'freeSeat') return { from: 'house/free seats', to: pot, amount };
  return { from: pot, to: kind === 'fee' ? 'house/fees' : 'house/free seats', amount };
}

function subjectOf({ id, variant }: Table, payment: Payment): Subject | undefined {
  if (!('player' in payment)) return undefined;
  return { kind: 'table', tableId: id, variantId: variant.variantId, step: payment.kind };
}
