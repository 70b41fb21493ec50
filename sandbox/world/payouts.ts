import { type Paise, toRupees, writeRupees } from '@money';
import type { Account } from './accounts';
import { day, minute } from './clock';
import { purseOf } from './ledger';
import { sendTextMessage } from './messages';
import { isUpiId, type PayoutAccount } from './payoutAccounts';
import { keep, type World } from './world';

/** As the app numbers them. */
const states = {
  placed: 1,
  rejected: 3,
  picked: 4,
  atBank: 5,
  returned: 6,
  paid: 8,
  failed: 14,
} as const;

interface Step {
  afterMs: number;
  status: (typeof states)[keyof typeof states];
}

const second = 1000;
const placed: Step = { afterMs: 0, status: states.placed };
const toTheBank: Step[] = [
  placed,
  { afterMs: 10 * second, status: states.picked },
  { afterMs: 20 * second, status: states.atBank },
];

/** How withdrawals can go. Whatever does not end as paid comes back to the player. */
const roads = {
  paid: [...toTheBank, { afterMs: 40 * second, status: states.paid }],
  slow: [...toTheBank, { afterMs: 180 * minute, status: states.paid }],
  stuck: [...toTheBank, { afterMs: 7 * day, status: states.failed }],
  rejected: [placed, { afterMs: 10 * second, status: states.rejected }],
  returned: [...toTheBank, { afterMs: 40 * second, status: states.returned }],
  failed: [...toTheBank, { afterMs: 40 * second, status: states.failed }],
} satisfies Record<string, Step[]>;

export type Road = keyof typeof roads;
export const roadNames = Object.keys(roads) as Road[];

export interface Payout {
  id: number;
  /** The name of the request that first asked for it, if it had one. */
  requestId: string;
  userId: number;
  amount: Paise;
  accountNumber: string;
  ifsc: string;
  fullName: string;
  createdAt: number;
  road: Road;
}

export const payoutsIn = keep(() => ({
  // The app sorts the ids as texts, so all must have the same length.
  nextId: 10_000_001,
  all: [] as Payout[],
  /** Set by a tester. */
  road: undefined as Road | undefined,
}));

/** What testers let break down; `banks` holds names by the first letters of the IFSC. */
export const payoutDowntimeIn = keep(() => ({
  isPaused: false,
  isImpsDown: false,
  isUpiDown: false,
  banks: {} as Record<string, string>,
}));

const isSlow = (world: World, payee: PayoutAccount): boolean => {
  const { isUpiDown, isImpsDown, banks } = payoutDowntimeIn(world);
  return isUpiId(payee) ? isUpiDown : isImpsDown || payee.ifsc.slice(0, 4) in banks;
};

/** Takes the money from the player's winnings and sends it on its way. */
export function payOut(
  world: World,
  player: Account,
  payee: PayoutAccount,
  { amount, requestId }: Pick<Payout, 'amount' | 'requestId'>,
): Payout {
  const payouts = payoutsIn(world);
  const id = payouts.nextId++;
  world.ledger.book({
    reference: `withdrawal ${id}`,
    reason: 'Withdrawal',
    moves: [{ from: purseOf(player.userId, 'winnings'), to: 'outside/banks', amount }],
    about: { kind: 'withdrawal', title: 'Withdrawal' },
  });
  const payout: Payout = {
    id,
    requestId,
    userId: player.userId,
    amount,
    accountNumber: payee.accountNumber,
    ifsc: payee.ifsc,
    fullName: payee.name,
    createdAt: world.clock.now(),
    road: payouts.road ?? (isSlow(world, payee) ? 'slow' : 'paid'),
  };
  payouts.all.push(payout);
  world.clock.after(roads[payout.road].at(-1)?.afterMs ?? 0, () => end(world, player, payout));
  return payout;
}

function end(world: World, player: Account, payout: Payout) {
  const { id, amount } = payout;
  const hasArrived = isPaid(world, payout);
  if (!hasArrived) {
    world.ledger.book({
      reference: `withdrawal ${id} returned`,
      reason: 'Withdrawal returned',
      moves: [{ from: 'outside/banks', to: purseOf(player.userId, 'winnings'), amount }],
      about: { kind: 'withdrawal', title: 'Withdrawal returned' },
    });
  }
  const account = shortAccount(payout);
  const outcome = hasArrived
    ? `has reached your ${account}`
    : `to your ${account} has failed. The money is back in your wallet`;
  const text = `Your withdrawal of Rs ${writeRupees(toRupees(amount))} from Velquaron ${outcome}.`;
  sendTextMessage(world, { to: player.mobile, text });
}

/** As text messages name an account. */
export const shortAccount = (payee: Pick<PayoutAccount, 'accountNumber'>): string =>
  isUpiId(payee) ? payee.accountNumber : `account ${payee.accountNumber.slice(-4)}`;

export function progressOf({ clock }: World, { createdAt, road }: Payout) {
  const age = clock.now() - createdAt;
  const { afterMs, status } = roads[road].findLast((step) => step.afterMs <= age) ?? placed;
  return { status, since: createdAt + afterMs };
}

export const isPaid = (world: World, payout: Payout): boolean =>
  progressOf(world, payout).status === states.paid;
