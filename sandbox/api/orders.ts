import { randomBytes } from 'node:crypto';
import { type Paise, toPaise, toRupees } from '@money';
import { rewardEventDeposit } from '../event/eventSurprises';
import { payPaymentOffer } from '../quests/paymentOffers';
import { rewardReferral } from '../referral/milestones';
import type { Account } from '../world/accounts';
import { day, minute } from '../world/clock';
import { canPay, type Instrument, noteUse, secureCard, securingPrice } from '../world/instruments';
import { isVerified } from '../world/kyc';
import { purseOf } from '../world/ledger';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { gatewayManners } from './gatewayManners';
import { payPack } from './packs';

/** How a payment stands at the gateway. */
type PaymentState = 'NEW' | 'AUTHORIZING' | 'CHARGED' | 'AUTHENTICATION_FAILED' | 'ABANDONED';

interface Order {
  orderId: string;
  userId: number;
  amount: Paise;
  mode: number;
  promotionCode: string;
  state: PaymentState;
  instrument?: Instrument;
  /** Whether the gateway has put a token in the place of the card's number. */
  isTokenised: boolean;
  /** The gateway shows the payment to whoever holds this. */
  token: string;
  createdAt: number;
  updatedAt: number;
}

const smallestDeposit = toPaise(20);
const largestDeposit = toPaise(50_000);
const cardModes = [1, 2];

export const limitsWithoutKyc = keep(() => ({
  perDeposit: toPaise(25_000),
  total: toPaise(200_000),
}));

/** What an order promises is for whoever pays it now. */
const payableFor = 30 * minute;

/** Three months. */
const listedFor = 92 * day;

const ordersIn = keep(() => new Map<string, Order>());

/** A card may also pay the price of securing it. */
export const isLargeEnough = (amount: Paise, mode: number): boolean =>
  amount >= smallestDeposit || (amount === securingPrice && cardModes.includes(mode));

type Wish = Pick<Order, 'amount' | 'mode' | 'promotionCode'>;

export function openOrder(world: World, { userId }: Account, wish: Wish): Order {
  const now = world.clock.now();
  const order: Order = {
    ...wish,
    orderId: `VQ${randomBytes(8).toString('hex').toUpperCase()}`,
    userId,
    state: 'NEW',
    isTokenised: false,
    token: randomBytes(16).toString('hex'),
    createdAt: now,
    updatedAt: now,
  };
  ordersIn(world).set(order.orderId, order);
  return order;
}

export const hasOrdered = (world: World, player: Account, orderId: string): boolean =>
  ordersOf(world, player).some((order) => order.orderId === orderId);

/** What the player decides at the gateway about an order, told by the token that the app gave it. */
export function settlePayment(
  world: World,
  token: string,
  { state, instrument }: { state: PaymentState; instrument?: Instrument },
): Order {
  const order = [...ordersIn(world).values()].find((each) => each.token === token);
  if (!order) throw new Refusal('404', 'There is no such payment');
  if (order.state === 'CHARGED' || order.state === 'AUTHORIZING') return order;
  const now = world.clock.now();
  order.instrument = instrument;
  order.updatedAt = now;
  if (state !== 'CHARGED') order.state = state;
  else if (now > order.createdAt + payableFor) order.state = 'AUTHENTICATION_FAILED';
  else if (gatewayManners(world).holdsPayments) order.state = 'AUTHORIZING';
  else charge(world, order);
  return order;
}

/** The banks decide about all payments that the gateway has held back. */
export function releasePayments(world: World) {
  for (const order of ordersIn(world).values()) {
    if (order.state !== 'AUTHORIZING') continue;
    order.updatedAt = world.clock.now();
    charge(world, order);
  }
}

function charge(world: World, order: Order) {
  const player = world.accounts.find(order.userId);
  if (!player) throw new Refusal('404', 'There is no such player');
  const { amount, instrument } = order;
  // Other orders may have been paid since this one was opened.
  if (refusalByLimits(world, player, amount) || !canPay(world, player, instrument, amount)) {
    order.state = 'AUTHENTICATION_FAILED';
    return;
  }
  order.state = 'CHARGED';
  if (instrument) noteUse(world, player, instrument, amount);
  order.isTokenised =
    amount === securingPrice &&
    gatewayManners(world).securesCards &&
    secureCard(world, player, instrument?.cardToken ?? '');
  creditDeposit(world, player, order);
}

type PaidOrder = Pick<Order, 'orderId' | 'amount' | 'mode' | 'promotionCode' | 'createdAt'>;

/** Books a deposit with all that it brings. */
export function creditDeposit(world: World, player: Account, order: PaidOrder) {
  const { orderId, amount } = order;
  world.ledger.book({
    reference: `deposit ${orderId}`,
    reason: 'Deposit',
    moves: [{ from: 'outside/payments', to: purseOf(player.userId, 'deposits'), amount }],
    about: { kind: 'deposit', title: 'Cash added' },
  });
  player.depositCount += 1;
  payPack(world, player, order);
  payPaymentOffer(world, player, order);
  rewardEventDeposit(world, player, amount);
  rewardReferral(world, player);
}

export function requireWithinLimits(world: World, player: Account, amount: Paise) {
  const refusal = refusalByLimits(world, player, amount);
  if (refusal) throw refusal;
}

function refusalByLimits(world: World, player: Account, amount: Paise): Refusal | undefined {
  const { perDeposit, total } = limitsWithoutKyc(world);
  const isKnown = isVerified(player.kyc.panStatus);
  const paid = ordersOf(world, player).filter(({ state }) => state === 'CHARGED');
  const left = total - paid.reduce((sum, order) => sum + order.amount, 0);
  const refuse = (code: string) =>
    new Refusal(code, 'This is more than you may add now', {
      availableAddCashAmt: toRupees(Math.max(0, Math.min(left, perDeposit))),
      addCashLimits: { nonKycVerifiedUser: { maxLimit: toRupees(perDeposit) } },
    });
  if (amount > (isKnown ? largestDeposit : perDeposit)) return refuse('6001');
  return !isKnown && amount > left ? refuse('6002') : undefined;
}

/** Those for which the player has done their part at the gateway. */
export const listedOrders = (world: World, player: Account): Order[] =>
  ordersOf(world, player).filter(
    ({ state, createdAt }) => state !== 'NEW' && createdAt > world.clock.now() - listedFor,
  );

export const ordersOf = (world: World, { userId }: Account): Order[] =>
  [...ordersIn(world).values()].filter((order) => order.userId === userId);
