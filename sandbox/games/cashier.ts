import { type Holder, type Move, purseOf, type Subject } from '../world/ledger';
import type { Paise } from '../world/money';
import type { Currency } from '../world/variants';
import type { World } from '../world/world';
import type { Payment } from './table/step';
import type { Table } from './table/table';

export type Cashier = ReturnType<typeof createCashier>;

const reasons: Record<Payment['kind'], string> = {
  join: 'Joined a table',
  rejoin: 'Came back into the game',
  rebuy: 'Filled up the table balance',
  payout: 'From the table',
  refund: 'The game had not begun',
  bonus: 'Bonus released',
  fee: 'Share of the house',
};

/** Books what tables pay and are paid. Whoever has no account is a bot and plays with the house's money. */
export function createCashier({ ledger, accounts }: World) {
  let bookings = 0;
  /** How much of a player's money at a table was deposits: it goes back there first. */
  const deposited = new Map<string, Paise>();

  const purse = (userId: number, currency: Currency): Holder => {
    if (!accounts.find(userId)) return 'house/bots';
    return purseOf(userId, currency === 'cash' ? 'winnings' : 'chips');
  };

  function movesOf(table: Table, payment: Payment): Move[] {
    const pot: Holder = `pot/table ${table.id}`;
    if (payment.kind === 'fee') return [{ from: pot, to: 'house/fees', amount: payment.amount }];
    const { player, amount, kind } = payment;
    const { currency, game } = table.variant;
    const own = purse(player, currency);
    if (kind === 'bonus') return [{ from: purseOf(player, 'bonus'), to: own, amount }];
    const isOut = kind === 'payout' || kind === 'refund';
    if (currency === 'practice' || own === 'house/bots') {
      return [isOut ? { from: pot, to: own, amount } : { from: own, to: pot, amount }];
    }
    const key = `${table.id} ${player}`;
    const fromDeposits = deposited.get(key) ?? 0;
    if (!isOut) {
      const moves = ledger.cashFrom(player, amount, pot);
      const deposits = moves.find(({ from }) => from === purseOf(player, 'deposits'))?.amount ?? 0;
      deposited.set(key, fromDeposits + deposits);
      return moves;
    }
    // The prize of a whole game is won; money that merely lay at the table goes back.
    const isPrize = kind === 'payout' && game !== 'points';
    const back = isPrize ? 0 : Math.min(amount, fromDeposits);
    deposited.set(key, fromDeposits - back);
    return [
      { from: pot, to: purseOf(player, 'deposits'), amount: back },
      { from: pot, to: own, amount: amount - back },
    ].filter((move) => move.amount > 0);
  }

  return {
    /** What a player can pay for such a table. */
    purseOf(userId: number, currency: Currency): Paise {
      if (!accounts.find(userId)) return Number.POSITIVE_INFINITY;
      return currency === 'cash' ? ledger.cashOf(userId) : ledger.balance(purse(userId, currency));
    },

    bonusOf: (userId: number): Paise => ledger.balance(purseOf(userId, 'bonus')),

    book(table: Table, payments: readonly Payment[]) {
      for (const payment of payments) {
        ledger.book({
          reference: `table ${table.id} payment ${++bookings}`,
          reason: reasons[payment.kind],
          moves: movesOf(table, payment),
          about: subjectOf(table, payment),
        });
      }
    },

    forget(table: Table) {
      for (const { id } of table.players) deposited.delete(`${table.id} ${id}`);
    },
  };
}

function subjectOf({ id, variant }: Table, { kind }: Payment): Subject | undefined {
  if (kind === 'fee') return undefined;
  return { kind: 'table', tableId: id, variantId: variant.variantId, step: kind };
}
