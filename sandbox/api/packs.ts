/*
 * Works out what a deposit brings besides its own money, from offering packs to paying them. The
 * list turns the typed amount into at most three amounts and gives each a promotion code made of
 * the kind of pack and the rupees. That code carries the choice onwards: requirePack checks it
 * before an order is opened, and payPack later reads the kind back out of it. Describing and
 * paying both go through packOf, so a change to its thresholds alters what is shown and what is
 * given together. Packs are reckoned in rupees, orders and rewards in paise.
 */
import { addRupees, type Paise, toPaise, toRupees } from '@money';
import { isEventLive } from '../event/calendar';
import { signedIn } from '../http/routes';
import { loginBonus, loginDays, loginDaysOf } from '../quests/dailyLogin';
import { prizes } from '../surprises/prizes';
import { giveSurprise } from '../surprises/surprises';
import { nextTournament } from '../tournaments/ticketRoutes';
import type { Account } from '../world/accounts';
import { Refusal } from '../world/refusal';
import { giveTicket, packTicket } from '../world/tickets';
import type { World } from '../world/world';
import { canStillBuyOffer, hasDepositOffer, patience } from './depositOffer';
import { payReward, type Reward } from './rewards';

/** Rupees. */
const usualAmounts = [100, 500, 1000];
const largerAmounts = [100, 250, 500, 1000, 2500, 5000, 10_000, 25_000, 50_000];
const packsAtATime = 3;
const wrongCode = '6010';
const ticket = { tournament: 'Evening Cup', worth: 10 };

export const packRoutes = signedIn({
  'GET /v3/promotion/addChips': ({ world, player, input }) => ({
    packs: amountsFor(input.number('selectedAmount', 0)).map((amount) =>
      describePack(world, player, amount),
    ),
  }),
});

/** The amount that the player typed comes first, larger ones follow. */
function amountsFor(typed: number): number[] {
  // Nothing typed arrives here as 0, the default of the route.
  if (typed <= 0) return usualAmounts;
  if (typed > Math.max(...largerAmounts)) return [];
  // Typing 300 gives 300, 500 and 1000; typing 30,000 gives just 30,000 and 50,000. The comparison
  // is strict, so a typed 500 isn't listed twice.
  return [typed, ...largerAmounts.filter((amount) => amount > typed)].slice(0, packsAtATime);
}

/** The bonus on a deposit, in percent, by the beginning of a pack's code. */
const bonuses = { ADD: 0, BONUS: 10, WEEKEND: 20 };
/**
 * The keys are also the beginnings of promotion codes, so an order that carries an old beginning
 * would lose its percentage if a key were renamed.
 */
type PackKind = keyof typeof bonuses;

/** While the offer on deposits runs there is a bonus, and a larger one during the event. */
function packKindNow(world: World, player: Account): PackKind {
  // The offer is asked about first: the event alone, without an offer for this player, still gives
  // ADD and no percentage.
  if (!hasDepositOffer(world, player)) return 'ADD';
  return isEventLive(world) ? 'WEEKEND' : 'BONUS';
}

export const bonusPercentNow = (world: World, player: Account) =>
  bonuses[packKindNow(world, player)];

/** What a deposit brings besides, in rupees. */
const packOf = (amount: number, kind: PackKind) => ({
  bonus: amount < 100 ? 0 : Math.floor((amount * bonuses[kind]) / 100),
  instantCash: amount < 500 ? 0 : Math.floor(amount / 50),
  hasTicket: amount >= 1000,
  hasScratchCard: amount >= 500,
});

/**
 * Worked out once, when the module loads, from the same prize table that surprises use.
 */
const largestOnCard = Math.max(...prizes.scratchCard.map(({ reward }) => reward));

function describePack(world: World, player: Account, amount: number) {
  // Found once for both the bonus and the code, so the two can't disagree. For 1000 rupees of kind
  // WEEKEND the bonus is 200, the instant cash 20 and the ticket 10, which makes the worth 1230
  // before a daily reward.
  const kind = packKindNow(world, player);
  const { bonus, instantCash, hasTicket, hasScratchCard } = packOf(amount, kind);
  // Undefined for a player who already has login days, and then it adds 0 to the worth.
  const dailyReward = dailyRewardFor(world, player);
  return {
    amount,
    worth: addRupees(
      amount,
      bonus,
      instantCash,
      hasTicket ? ticket.worth : 0,
      dailyReward?.rewardAmount ?? 0,
    ),
    promoCode: `${kind}${amount}`,
    bonus,
    instantCash,
    hideBonus: false,
    ticketList: hasTicket ? [describeTicket(world)] : [],
    dailyReward,
    scratchCard: hasScratchCard ? `Up to ₹${largestOnCard}` : '',
  };
}

/**
 * Fields of the next tournament are spread last, so they win over fields of the same name on the
 * ticket.
 */
const describeTicket = (world: World) => ({
  ...packTicket(ticket.tournament, ticket.worth),
  ...nextTournament(world, ticket.tournament),
});

/** The first deposit opens the days on which coming is rewarded. */
const dailyRewardFor = (world: World, player: Account) =>
  loginDaysOf(world, player).length > 0
    ? undefined
    : { rewardTitle: `Daily login for ${loginDays} days`, rewardAmount: loginBonus };

/** A code belongs to one amount. A deposit without one brings nothing besides. */
export function requirePack(world: World, player: Account, promotionCode: string, amount: Paise) {
  // Codes are written in rupees while orders hold paise, so 50,000 paise have to become 500 before
  // ADD500 can match.
  const rupees = toRupees(amount);
  // ADD is accepted whether or not an offer runs, as its percentage is 0.
  const kinds: PackKind[] = ['ADD'];
  if (canStillBuyOffer(world, player)) {
    kinds.push('BONUS');
    // The event is looked at now and as it stood a while ago, so a WEEKEND code shown just before
    // the end can still be used.
    if ([0, patience].some((ago) => isEventLive(world, ago))) kinds.push('WEEKEND');
  }
  // The whole code must match: BONUS500 goes with a deposit of 500 rupees and is refused with one
  // of 1000. An empty code passes.
  if (promotionCode && !kinds.some((kind) => promotionCode === `${kind}${rupees}`)) {
    throw new Refusal(wrongCode, 'This offer has ended, or is for another amount');
  }
}

interface PaidOrder {
  orderId: string;
  amount: Paise;
  promotionCode: string;
}

/** Gives what the pack promised. */
export function payPack(
  world: World,
  player: Account,
  { orderId, amount, promotionCode }: PaidOrder,
) {
  if (!promotionCode) return;
  // Cutting off the digits turns WEEKEND1000 into WEEKEND. The cast relies on requirePack having
  // accepted the code when the order was opened. The offer isn't checked again here, so a pack
  // bought in time is paid even if the offer has ended since.
  const pack = packOf(toRupees(amount), promotionCode.replace(/\d+$/, '') as PackKind);
  const { bonus, instantCash } = pack;
  // Title and order id together form the reference, which keeps the cash and the bonus of one
  // order apart.
  const give = (title: string, reward: Omit<Reward, 'title'>) =>
    payReward(world, player, `${title} ${orderId}`, {
      title,
      promotionCode,
      source: 'addCash',
      ...reward,
    });
  if (instantCash > 0) give('Extra cash', { cash: toPaise(instantCash) });
  if (bonus > 0) give('Deposit bonus', { bonus: toPaise(bonus) });
  if (pack.hasTicket) giveTicket(world, player, ticket.tournament, ticket.worth, promotionCode);
  if (pack.hasScratchCard) {
    const reference = `vq_add_cash_${player.userId}_${orderId}`;
    giveSurprise(world, player, 'scratchCard', { reference });
  }
}
