import { randomBytes } from 'node:crypto';
import { type Paise, toPaise, toRupees } from '@money';
import { type Call, type Route, signedIn } from '../http/routes';
import { payPaymentOffer } from '../quests/paymentOffers';
import type { Account } from '../world/accounts';
import { isVerified } from '../world/kyc';
import { purseOf } from '../world/ledger';
import { requirePermission } from '../world/permissions';
import { requirePermissionHere } from '../world/positions';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { payPack, requirePack } from './packs';
import { rewardReferrer } from './referral';
import { payReward } from './rewards';

/** How a payment stands at the gateway. */
type PaymentState = 'NEW' | 'CHARGED' | 'AUTHENTICATION_FAILED' | 'ABANDONED';

interface Order {
  orderId: string;
  userId: number;
  amount: Paise;
  mode: number;
  promotionCode: string;
  state: PaymentState;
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
/** The price of securing a card. */
const oneRupee = toPaise(1);

export const limitsWithoutKyc = keep(() => ({
  perDeposit: toPaise(25_000),
  total: toPaise(200_000),
}));

const ordersIn = keep(() => new Map<string, Order>());

export const paymentRoutes: Route[] = signedIn({
  'POST /payment/initiate': ({ world, player, input }) => {
    const amount = input.rupees('amount');
    requirePermissionHere(world, player, 'addCash');
    const mode = input.number('mode', 0);
    const promotionCode = input.optionalText('promotionCode');
    if (amount < smallestDeposit && !(amount === oneRupee && cardModes.includes(mode))) {
      throw new Refusal('6011', 'This amount is too small');
    }
    requireWithinLimits(world, player, amount);
    requirePack(promotionCode, amount);
    const now = world.clock.now();
    const order: Order = {
      orderId: `VQ${randomBytes(8).toString('hex').toUpperCase()}`,
      userId: player.userId,
      amount,
      mode,
      promotionCode,
      state: 'NEW',
      isTokenised: false,
      token: randomBytes(16).toString('hex'),
      createdAt: now,
      updatedAt: now,
    };
    ordersIn(world).set(order.orderId, order);
    const { orderId, token } = order;
    return { params: { orderId, amount: toRupees(amount), juspay: { client_auth_token: token } } };
  },

  // The client says how it went, but only what the gateway knows counts.
  'POST /juspay/updateOrderStatus': ({ world, player, input }) => {
    const order = ordersIn(world).get(input.text('order_id'));
    if (order?.userId !== player.userId) throw new Refusal('404', 'There is no such order');
    const isPaid = order.state === 'CHARGED';
    return {
      paymentStatus: isPaid,
      status: order.state,
      errorMessage: isPaid ? '' : 'Your payment was not completed',
      showErrorResponse: !isPaid,
      isTokenised: order.isTokenised,
    };
  },

  'GET /payment/checkLimitBreached': ({ world, player, input }) => {
    requireWithinLimits(world, player, input.rupees('amount'));
    return {};
  },

  'GET /payment/addCashHistory': ({ world, player }) =>
    Object.fromEntries(
      ordersOf(world, player).map((order) => [
        order.orderId,
        {
          orderId: order.orderId,
          amount: toRupees(order.amount),
          status: order.state === 'CHARGED' ? 'PAID' : 'UNPAID',
          paymentMode: order.mode,
          createdAt: new Date(order.createdAt).toISOString(),
          updatedAt: new Date(order.updatedAt).toISOString(),
        },
      ]),
    ),

  'GET /payment/cardTokenisation': () => ({ data: { showCardTokenisationPopup: false } }),

  'GET /user/claimTokenizationReward': ({ world, player }) => {
    requirePermission(world, player, 'claimReward');
    const reference = `secured card ${player.userId}`;
    const isEarned = ordersOf(world, player).some((order) => order.isTokenised);
    if (!isEarned || world.ledger.find(reference)) {
      throw new Refusal('7003', 'This reward has already been given');
    }
    payReward(world, player, reference, { title: 'Secured card', bonus: toPaise(20) });
    return {};
  },

  'POST /Zenvor/v1/createOrderLog': logOrder,
  'POST /Zenvor/v1/updateOrderLog': logOrder,
});

/** What the gateway decides about an order, told by the token that the app gave it. */
export function settlePayment(
  world: World,
  token: string,
  { state, securesCard }: { state: PaymentState; securesCard: boolean },
): Order {
  const order = [...ordersIn(world).values()].find((each) => each.token === token);
  const player = order && world.accounts.find(order.userId);
  if (!order || !player) throw new Refusal('404', 'There is no such payment');
  if (order.state === 'CHARGED') return order;
  // Other orders may have been paid since this one was opened.
  const isTooMuch = state === 'CHARGED' && refusalByLimits(world, player, order.amount);
  order.state = isTooMuch ? 'AUTHENTICATION_FAILED' : state;
  order.isTokenised = securesCard && order.state === 'CHARGED';
  order.updatedAt = world.clock.now();
  if (order.state === 'CHARGED') creditDeposit(world, player, order);
  return order;
}

function creditDeposit(world: World, player: Account, order: Order) {
  const { orderId, userId, amount, mode } = order;
  world.ledger.book({
    reference: `deposit ${orderId}`,
    reason: 'Deposit',
    moves: [{ from: 'outside/payments', to: purseOf(userId, 'deposits'), amount }],
    about: { kind: 'deposit', title: 'Cash added' },
  });
  player.depositCount += 1;
  payPack(world, player, order);
  payPaymentOffer(world, player, mode, amount);
  rewardReferrer(world, player);
}

function requireWithinLimits(world: World, player: Account, amount: Paise) {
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

const ordersOf = (world: World, { userId }: Account): Order[] =>
  [...ordersIn(world).values()].filter((order) => order.userId === userId);

function logOrder({ world, player, input }: Call<Account>) {
  world.journal.write('log', { userId: player.userId, line: { type: 'order', ...input.values } });
  return {};
}
