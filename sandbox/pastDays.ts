import { setTimeout as wait } from 'node:timers/promises';
import { toPaise } from '@money';
import { openOrder, settlePayment } from './api/orders';
import type { Account } from './world/accounts';
import { day, minute } from './world/clock';
import type { Instrument } from './world/instruments';
import type { PayoutAccount } from './world/payoutAccounts';
import { payOut, payoutsIn, type Road } from './world/payouts';
import { notePlayedGame } from './world/playedGames';
import { findVariant, type Variant } from './world/variants';
import type { World } from './world/world';

interface Events {
  /** In rupees. */
  deposit: number;
  paidWith: Pick<Instrument, 'kind' | 'name'>;
  isPaid: boolean;
  withdrawal: number;
  /** Which of the player's accounts it goes to. */
  payee: 0 | 1;
  road: Road;
  /** The ids of their variants. */
  games: readonly number[];
  cancelledGame?: number;
}

/** What a player has been through, day by day. The last one is today. */
export const pastDays: readonly Events[] = [
  {
    deposit: 500,
    paidWith: { kind: 'upiId', name: 'asha@okaxis' },
    isPaid: true,
    withdrawal: 300,
    payee: 0,
    road: 'returned',
    games: [81, 14],
  },
  {
    deposit: 1000,
    paidWith: { kind: 'card', name: '411111-XXXXXX-1111' },
    isPaid: false,
    withdrawal: 200,
    payee: 1,
    road: 'paid',
    games: [46],
    cancelledGame: 15,
  },
  {
    deposit: 100,
    paidWith: { kind: 'bank', name: 'NB_SBI' },
    isPaid: true,
    withdrawal: 150,
    payee: 0,
    road: 'stuck',
    games: [50, 60],
  },
  {
    deposit: 250,
    paidWith: { kind: 'upiApp', name: 'com.phonepe.app' },
    isPaid: false,
    withdrawal: 400,
    payee: 1,
    road: 'slow',
    games: [57, 20],
  },
];

/** The game servers' own tables have higher numbers. */
const cancelledTables = 900_000;

/** By then all payments are decided, or as far as they come on their day. */
const settledAfter = 2 * minute;

/** Leads the player through all of them. The servers' clocks have to stand so many days back before. */
export async function liveThrough(
  world: World,
  player: Account,
  payees: readonly [PayoutAccount, PayoutAccount],
): Promise<void> {
  for (const events of pastDays) {
    world.clock.move(day - settledAfter);
    deposit(world, player, events);
    withdraw(world, player, payees[events.payee], events);
    for (const variantId of events.games) {
      world.games.playAtOnce(player, findVariant(variantId) as Variant);
    }
    if (events.cancelledGame) cancelGame(world, player, events.cancelledGame);
    world.clock.move(settledAfter);
    // Whatever is due by now shall be booked on this day.
    await wait(1);
  }
}

function deposit(world: World, player: Account, { deposit: amount, paidWith, isPaid }: Events) {
  const wish = { amount: toPaise(amount), mode: modes[paidWith.kind], promotionCode: '' };
  const { token } = openOrder(world, player, wish);
  settlePayment(world, token, {
    state: isPaid ? 'CHARGED' : 'AUTHENTICATION_FAILED',
    instrument: { ...paidWith, isToBeSaved: false, cardToken: '' },
  });
}

/** As the app numbers them. */
const modes: Record<Instrument['kind'], number> = {
  card: 2,
  bank: 3,
  wallet: 5,
  upiId: 7,
  upiApp: 9,
};

function withdraw(
  world: World,
  player: Account,
  payee: PayoutAccount,
  { withdrawal, road }: Events,
) {
  const payouts = payoutsIn(world);
  payouts.road = road;
  payOut(world, player, payee, { amount: toPaise(withdrawal), requestId: '' });
  payouts.road = undefined;
}

/** Gives back at once what the seat cost. */
function cancelGame(world: World, player: Account, variantId: number) {
  const { ledger, clock } = world;
  const { userId } = player;
  const variant = findVariant(variantId) as Variant;
  const tableId = cancelledTables + variantId;
  const reference = `cancelled table ${tableId}`;
  ledger.book({
    reference,
    reason: 'Joined a table',
    moves: ledger.cashFrom(userId, variant.stake, `pot/table ${tableId}`),
    about: { kind: 'table', tableId, variantId, step: 'join' },
  });
  ledger.reverse(reference, 'The game was cancelled');
  notePlayedGame(world, {
    gameId: tableId * 1000,
    tableId,
    variant,
    startedAt: clock.now(),
    endedAt: clock.now(),
    results: new Map([[userId, 0]]),
    deals: [],
    isCancelled: true,
  });
}
