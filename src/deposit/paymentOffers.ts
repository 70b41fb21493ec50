/*
 * Works out what a deposit earns and whether an offer may still be shown. The reward path picks a
 * slab by payment mode and whole rupees, takes the first entry of each reward list, caps the
 * percentages and adds up the parts. The expiry and drop offer checks stand apart from it and
 * return plain booleans. Times come from the server clock, not from the device's own.
 */
import { addRupees } from '@money';
import dayjs from 'dayjs';
import { TICKET_TYPE } from '@/constants/rewards';
import type { AppConfig } from '@/core/records/appConfig';
import { lookUp } from '@/foundation/lookUp';
import { serverNow } from '@/foundation/serverClock';

interface BonusOffer {
  bonusAmountPercent: number;
  bonusAmountLimit: number;
  /** Days. */
  bonusValidity: number;
}

export interface TicketOffer {
  type: number;
  ticketWorth: number;
}

/** What a deposit of this size earns. Amounts are rupees. */
export interface OfferSlab<Ticket extends TicketOffer = TicketOffer> {
  minAmount: number;
  maxAmount: number;
  reward: {
    ticketList: readonly Ticket[];
    bonusList: readonly BonusOffer[];
    /** `amount` is the most that the percentage may give. */
    instantCashList: readonly { amountPercent: number; amount: number }[];
  };
}

interface PromotionReward<Ticket extends TicketOffer = TicketOffer> {
  ticket?: Ticket;
  bonus?: BonusOffer & { bonusBenefitAmount: number; expiry: string };
  instantCash?: number;
  totalAmount: number;
}

/**
 * The cap comes before the rounding down: 10% of 550 with a limit of 40 gives 40, while 5% of 299
 * is 14.95 and gives 14.
 */
const share = (amount: number, percent: number, limit: number): number =>
  Math.floor(Math.min((amount * percent) / 100, limit));

/** The reward of a deposit by one payment mode: the last matching slab counts. */
export function getPaymentModePromotionReward<Ticket extends TicketOffer>(
  amount: number | string,
  promotions: Readonly<Record<string, readonly OfferSlab<Ticket>[]>> | null | undefined,
  paymentMode: string,
): PromotionReward<Ticket> {
  // Drops the paise, so '299.99' is matched and rewarded as 299. Text without a leading number
  // becomes NaN, which fits no slab.
  const rupees = Number.parseInt(String(amount), 10);
  const slabs = lookUp(promotions ?? {}, paymentMode) as readonly OfferSlab<Ticket>[] | undefined;
  const reward = slabs?.findLast(
    ({ minAmount, maxAmount }) => minAmount <= rupees && rupees <= maxAmount,
  )?.reward;
  if (!reward) return { totalAmount: 0 };

  // Just the first entry of each list counts; an empty list leaves that part undefined, and it
  // adds 0 to the total.
  const [firstTicket] = reward.ticketList;
  const [firstBonus] = reward.bonusList;
  const [firstCash] = reward.instantCashList;
  // A first ticket of another type is left out of both the result and the total.
  const ticket = firstTicket?.type === TICKET_TYPE.Tournament ? firstTicket : undefined;
  const bonus = firstBonus && {
    ...firstBonus,
    bonusBenefitAmount: share(rupees, firstBonus.bonusAmountPercent, firstBonus.bonusAmountLimit),
    expiry: dayjs(serverNow()).add(firstBonus.bonusValidity, 'day').toISOString(),
  };
  const instantCash = firstCash && share(rupees, firstCash.amountPercent, firstCash.amount);
  const totalAmount = addRupees(
    ticket?.ticketWorth ?? 0,
    bonus?.bonusBenefitAmount ?? 0,
    instantCash ?? 0,
  );
  return { ticket, bonus, instantCash, totalAmount };
}

/**
 * Both times are cut to the minute before they are subtracted, so seconds play no part: 21:07:00
 * against 21:05:59 still counts as 2.
 */
const wholeMinutes = (milliseconds: number): number => Math.floor(milliseconds / 60_000);

/** An offer in its last two minutes counts as over: a payment would not make it in time. */
export const getIsPaymentModeOfferExpired = (end: string): boolean =>
  wholeMinutes(dayjs(end).valueOf()) - wholeMinutes(serverNow()) < 2;

/**
 * A count equal to the threshold still follows `forNewUsers`; `forDepositors` decides from one
 * above it.
 */
export const getAddCashDropOfferVisibility = (
  enabled: boolean,
  addCashCount: number,
  threshold: number,
  forNewUsers: boolean,
  forDepositors: boolean,
): boolean => enabled && (addCashCount > threshold ? forDepositors : forNewUsers);

/** Whether a player who leaves the packs is reminded of an offer. */
export const hasDropOffer = (
  {
    addCashDropOfferVisible = false,
    minAddCashCountForDropOffer = 0,
    nonAddCashUserDropOffervisible = true,
    addCashUserDropOffervisible = false,
  }: AppConfig,
  addCashCount: number,
): boolean =>
  getAddCashDropOfferVisibility(
    addCashDropOfferVisible,
    addCashCount,
    minAddCashCountForDropOffer,
    nonAddCashUserDropOffervisible,
    addCashUserDropOffervisible,
  );
