import { toPaise, toRupees } from '@money';
import { changeFor } from '../../sandbox/world/ledger';
import { payoutsIn } from '../../sandbox/world/payouts';
import { onToast } from '../phone/toast';
import type { Bank } from './bank';
import type { Gateway } from './gateway';

/** What the player was told of something that they asked for: nothing yet, that it is done, or that it is not. */
type Told = 'done' | 'refused' | undefined;

export interface Deposit {
  /** Rupees; by these a deposit is known. */
  amount: number;
  bonus: number;
  instantCash: number;
  orderId?: string;
  told: Told;
}

/** By its amount a withdrawal is known, and those that are wanted again by the same. */
export interface Withdrawal {
  amount: number;
  told: Told;
}

/** Anything else that the player wants of the server, once. */
export interface Claim {
  /** How often the server has done it. This is kept for good, so it must not hold on to the app. */
  done: () => number;
  /** Of the last time that the player asked for it. */
  told: Told;
}

function countBy<Item, Key>(items: readonly Item[], keyOf: (item: Item) => Key): Map<Key, number> {
  const counts = new Map<Key, number>();
  for (const item of items) counts.set(keyOf(item), (counts.get(keyOf(item)) ?? 0) + 1);
  return counts;
}

/** Holds what the player was told against the gateway and the ledger. */
export function openBooks({ world, player }: Bank, gateway: Gateway) {
  const deposits: Deposit[] = [];
  const withdrawals = new Map<number, Withdrawal[]>();
  const claims = new Map<string, Claim>();
  const reported = new Set<string>();
  const overheard: string[] = [];
  const { ledger } = world;

  const booked = (reference: string): number => {
    const booking = ledger.find(reference);
    return booking ? changeFor(player.userId, booking, ['deposits', 'bonus']) : 0;
  };

  /** How often the player got each reward, by its title. */
  const rewards = new Map<string, number>();
  let counted = 0;
  function countRewards(title: string): number {
    for (const { reason } of ledger.bookingsOf(player.userId).slice(counted)) {
      rewards.set(reason, (rewards.get(reason) ?? 0) + 1);
      counted++;
    }
    return rewards.get(title) ?? 0;
  }

  /** Holds what was told of each time that the player wanted this against how often it was done. */
  function judge(what: string, told: readonly Told[], times: number): string[] {
    const isTold = (end: Told) => told.filter((each) => each === end).length;
    if (times > told.length) return [`${what} was done ${times} times`];
    if (times < isTold('done')) return [`${what} was not done, the player thinks it was`];
    if (times > told.length - isTold('refused'))
      return [`${what} was done, the player thinks it was not`];
    return [];
  }

  function withdrawalProblems(): string[] {
    const paidOut = countBy(payoutsIn(world).all, ({ amount }) => amount);
    return [...withdrawals].flatMap(([amount, wishes]) =>
      judge(
        `withdrawal of ${amount}`,
        wishes.map(({ told }) => told),
        paidOut.get(toPaise(amount)) ?? 0,
      ),
    );
  }

  function depositProblems({ amount, bonus, instantCash, orderId = '', told }: Deposit): string[] {
    const order = gateway.orders.get(orderId);
    const isTaken = order?.state === 'CHARGED';
    const what = `deposit ${orderId} of ${amount}`;
    const rows: [string, number, number][] = [
      ['the ledger', isTaken ? toPaise(amount) : 0, booked(`deposit ${orderId}`)],
      ['the bonus', isTaken ? toPaise(bonus) : 0, booked(`Deposit bonus ${orderId}`)],
      ['the extra cash', isTaken ? toPaise(instantCash) : 0, booked(`Extra cash ${orderId}`)],
    ];
    return [
      ...judge(what, [told], Number(isTaken)),
      ...rows
        .filter(([, due, held]) => due !== held)
        .map(([name, due, held]) => `${what}: ${name} has ${held} paise in place of ${due}`),
    ];
  }

  /** All that the gateway ever took, and nothing else, came in. */
  function totalProblems(): string[] {
    const taken = [...gateway.orders.values()]
      .filter(({ state }) => state === 'CHARGED')
      .reduce((sum, { amount }) => sum + amount, 0);
    const received = -ledger.balance('outside/payments');
    return taken === received ? [] : [`the gateway took ${taken} paise, ${received} came in`];
  }

  /** Whoever has left a payment hears of its end in passing. */
  function hearOfDeposit(text: string) {
    const amount = Number(/₹([\d,]+)/.exec(text)?.[1]?.replace(/,/g, ''));
    const isPaid = text.startsWith('Money Added: ₹');
    if (!isPaid && !text.startsWith('Your payment of ₹')) return;
    const deposit = deposits.find((each) => each.amount === amount && !each.told);
    if (deposit) deposit.told = isPaid ? 'done' : 'refused';
    else overheard.push(`"${text}" is about no deposit whose end is awaited`);
  }
  onToast(hearOfDeposit);

  return {
    /** Payments that are decided, of which the player does not know how they ended. */
    unheard: () =>
      deposits
        .filter(({ orderId = '', told }) => !told && gateway.orders.has(orderId))
        .map(({ amount, orderId }) => `nobody told how deposit ${orderId} of ${amount} ended`),

    note: {
      deposit: (entry: Deposit) => void deposits.push(entry),
      withdrawal: (entry: Withdrawal) =>
        void withdrawals.set(entry.amount, [...(withdrawals.get(entry.amount) ?? []), entry]),
    },

    /** What is known of a claim by this name. Whoever makes it again has heard nothing of it yet. */
    claim(title: string, done: Claim['done']): Claim {
      const claim = claims.get(title) ?? { done, told: undefined };
      claims.set(title, claim);
      return claim;
    },

    /** What does not agree, each thing once. */
    problems(): string[] {
      const found = [
        ...gateway.complaints(),
        ...overheard.splice(0),
        ...totalProblems(),
        ...deposits.flatMap(depositProblems),
        ...withdrawalProblems(),
        ...[...claims].flatMap(([title, { told, done }]) => judge(title, [told], done())),
      ].filter((text) => !reported.has(text));
      for (const text of found) reported.add(text);
      return found;
    },

    summary(): string {
      const done = (all: readonly { told: Told }[]) =>
        `${all.filter(({ told }) => told === 'done').length} of ${all.length}`;
      return `${done(deposits)} deposits, ${done([...withdrawals.values()].flat())} withdrawals and ${done([...claims.values()])} claims were told as done`;
    },

    countRewards,

    lastChange: (): number => ledger.bookingsOf(player.userId).at(-1)?.at ?? 0,

    /** What the wallet should show, in rupees. */
    balance: () => ({
      withdrawable: toRupees(ledger.balance(`player/${player.userId}/winnings`)),
      added: toRupees(ledger.balance(`player/${player.userId}/deposits`)),
    }),
  };
}

export type Books = ReturnType<typeof openBooks>;
