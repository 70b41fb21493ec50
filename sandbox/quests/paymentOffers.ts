import { type Paise, toPaise, toRupees } from '@money';
import type { Account } from '../world/accounts';
import { dateOf, hoursOn, wholeDay } from '../world/days';
import type { World } from '../world/world';
import { activate, activatedAt, payQuest, type Quest, standingOf } from './quest';

/** A bonus for a deposit that is made in one way: a share of it, up to a limit in rupees. */
interface PaymentOffer {
  /** All that a section of the payment modes holds: the name of each, and its mode in an order. */
  ways: Record<string, number>;
  minAmount: number;
  maxAmount: number;
  percent: number;
  limit: number;
}

const offers: readonly PaymentOffer[] = [
  {
    ways: { creditCards: 1, debitCards: 2 },
    minAmount: 500,
    maxAmount: 50_000,
    percent: 5,
    limit: 100,
  },
  { ways: { netBanking: 3 }, minAmount: 500, maxAmount: 50_000, percent: 5, limit: 100 },
  {
    ways: { wallet: 5, paytmWallet: 8, phonePeQCLite: 12 },
    minAmount: 200,
    maxAmount: 50_000,
    percent: 4,
    limit: 50,
  },
  {
    ways: { upiIntent: 9, paytm: 4, amazonPay: 10, upiCollect: 7 },
    minAmount: 200,
    maxAmount: 50_000,
    percent: 3,
    limit: 50,
  },
];

function questOf(
  world: World,
  player: Account,
  offer: PaymentOffer,
  now: number,
  deposit: Paise = 0,
): Quest {
  const date = dateOf(now, wholeDay);
  const id = `${date}4${Object.values(offer.ways)[0]}`;
  const share = Math.floor((toRupees(deposit) * offer.percent) / 100);
  return {
    ...hoursOn(date, wholeDay),
    id,
    startedAt: activatedAt(world, player, id),
    task: { measure: 'login', target: 0 },
    reward: {
      title: 'Payment offer',
      bonus: toPaise(Math.min(share, offer.limit)),
      source: 'allOffers',
    },
  };
}

export function activatePaymentOffers(world: World, player: Account) {
  const now = world.clock.now();
  for (const offer of offers) activate(world, player, questOf(world, player, offer, now));
}

/** The offers that the player's next deposit can use. */
export const openPaymentOffers = (world: World, player: Account, now = world.clock.now()) =>
  offers
    .map((offer) => ({ ...offer, quest: questOf(world, player, offer, now) }))
    .filter(({ quest }) => standingOf(world, player, quest, now).state === 'done');

interface PaidDeposit {
  mode: number;
  amount: Paise;
  /** The offers of that day count, however late the payment ends. */
  createdAt: number;
}

/** These rewards need no claim: the deposit brings them along. */
export function payPaymentOffer(
  world: World,
  player: Account,
  { mode, amount, createdAt }: PaidDeposit,
) {
  const rupees = toRupees(amount);
  const offer = openPaymentOffers(world, player, createdAt).find(
    (each) =>
      Object.values(each.ways).includes(mode) &&
      each.minAmount <= rupees &&
      rupees <= each.maxAmount,
  );
  if (offer) payQuest(world, player, questOf(world, player, offer, createdAt, amount), createdAt);
}
