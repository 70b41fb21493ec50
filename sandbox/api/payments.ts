/*
 * Opens orders for deposits, reports how they went, and pays the reward for securing a card.
 * Initiating runs through permission, smallest amount, limits and promotion code, and opens the
 * order once all have passed. The other routes read the state of an order and don't set it, so a
 * client can't declare its own payment successful. Amounts are held in paise and turned into
 * rupees for replies. The card reward rests on one ledger reference per player, which shows
 * whether and when it was paid.
 */
import { toPaise, toRupees } from '@money';
import { type Call, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { bonusesOf } from '../world/bonuses';
import { historyOf, instrumentsOf } from '../world/instruments';
import { requirePermission } from '../world/permissions';
import { requirePermissionHere } from '../world/positions';
import { Refusal } from '../world/refusal';
import { isLargeEnough, listedOrders, openOrder, ordersOf, requireWithinLimits } from './orders';
import { requirePack } from './packs';
import { describeBonus, payReward } from './rewards';

export const paymentRoutes = signedIn({
  'POST /payment/initiate': ({ world, player, input }) => {
    const amount = input.rupees('amount');
    requirePermissionHere(world, player, 'addCash');
    const mode = input.number('mode', 0);
    const promotionCode = input.optionalText('promotionCode');
    // The mode takes part in the decision, so the smallest amount may differ between ways to pay.
    // A request without a mode counts as mode 0.
    if (!isLargeEnough(amount, mode)) {
      throw new Refusal('6011', 'This amount is too small');
    }
    requireWithinLimits(world, player, amount);
    // payPack later takes the kind of pack from the code without checking it again, so a wrong
    // code has to be stopped here.
    requirePack(world, player, promotionCode, amount);
    // Comes after all the checks, so a refused request leaves no order behind.
    const order = openOrder(world, player, { amount, mode, promotionCode });
    const { orderId, token } = order;
    return { params: { orderId, amount: toRupees(amount), juspay: { client_auth_token: token } } };
  },

  // The client says how it went, but only what the gateway knows counts.
  'POST /juspay/updateOrderStatus': ({ world, player, input }) => {
    const orderId = input.text('order_id');
    // Searched among the player's own orders, so the id of somebody else's order gives 404 like an
    // unknown one.
    const order = ordersOf(world, player).find((each) => each.orderId === orderId);
    if (!order) throw new Refusal('404', 'There is no such order');
    // CHARGED is the one state that counts as paid. For any other the reply carries the error
    // text, whatever the client reported.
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
    // The same check as in initiating, but without an order: the reply is empty within the limits
    // and a refusal beyond them.
    requireWithinLimits(world, player, input.rupees('amount'));
    return {};
  },

  'GET /payment/addCashHistory': ({ world, player }) =>
    Object.fromEntries(
      listedOrders(world, player).map((order) => [
        order.orderId,
        {
          orderId: order.orderId,
          amount: toRupees(order.amount),
          status: inHistory(order.state),
          paymentMode: order.mode,
          ...(order.instrument && historyOf(order.instrument)),
          createdAt: new Date(order.createdAt).toISOString(),
          updatedAt: new Date(order.updatedAt).toISOString(),
        },
      ]),
    ),

  'GET /payment/cardTokenisation': ({ world, player }) => ({
    data: {
      showCardTokenisationPopup:
        !world.ledger.find(securedCardReference(player)) &&
        instrumentsOf(world, player).cards.some(({ token }) => !token.tokenizationStatus),
    },
  }),

  // Only the first card earns it, and whoever lost the answer may ask for it again.
  'GET /user/claimTokenizationReward': ({ world, player }) => {
    requirePermission(world, player, 'claimReward');
    const reference = securedCardReference(player);
    // Infinity stands for a reward not yet paid, so that no order can be later than it and the
    // first claim passes the comparison below.
    const paidAt = world.ledger.find(reference)?.at ?? Number.POSITIVE_INFINITY;
    const latest = ordersOf(world, player).findLast((order) => order.isTokenised);
    // Suppose the reward was paid at 1000. A latest secured order updated at 900 is the one it was
    // paid for, and asking again is answered; one updated at 1200 is a later card and is refused.
    // Without a secured order there is nothing to claim.
    if (!latest || latest.updatedAt > paidAt) {
      throw new Refusal('7003', 'This reward has already been given');
    }
    const reward = { title: 'Secured card', bonus: toPaise(50) };
    // A repeated claim comes through here as well, with the same reference that the ledger already
    // holds.
    payReward(world, player, reference, reward);
    // Looked up again because on a first claim the entry didn't exist before the payment. Its id
    // then picks the matching bonus out of all that the player has.
    const paid = world.ledger.find(reference);
    return {
      result: {
        bonusAmount: toRupees(reward.bonus),
        userBonusList: bonusesOf(world, player.userId)
          .filter(({ id }) => id === paid?.id)
          .map((bonus) => describeBonus(world, bonus)),
      },
    };
  },

  'POST /Zenvor/v1/createOrderLog': logOrder,
  'POST /Zenvor/v1/updateOrderLog': logOrder,
});

/**
 * Contains no order id, which makes this one reward per player and not one per card.
 */
const securedCardReference = ({ userId }: Account) => `secured card ${userId}`;

/** What its bank has not decided about has neither failed nor been paid. */
function inHistory(state: string): string {
  // Kept as it is, so that a payment still being decided isn't listed as UNPAID. States other than
  // this and CHARGED are.
  if (state === 'AUTHORIZING') return state;
  return state === 'CHARGED' ? 'PAID' : 'UNPAID';
}

/**
 * Serves both log routes. It writes what the client sent to the journal and leaves the orders
 * alone.
 */
function logOrder({ world, player, input }: Call<Account>) {
  world.journal.write('logs', { userId: player.userId, line: { type: 'order', ...input.values } });
  return {};
}
