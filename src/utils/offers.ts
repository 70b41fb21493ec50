/*
 * Works out what the app shows of its offers: the reward of a deposit, whether an offer is over,
 * the bonus-hour button, the free games to list and whether the drop offer appears. The functions
 * share no changing state; they take server records as arguments and compare their times with the
 * device clock at the moment of the call. A result therefore ages, and has to be computed again to
 * follow the time.
 */
import dayjs from 'dayjs';
import { WIDGET_PROMOTIONS } from '@/constants/banners';
import { EXTRA_FREE_VARIANT_ITEM_STATE_VALUES } from '@/constants/lobby';
import { QUEST_STATUS } from '@/constants/quests';
import { TICKET_TYPE } from '@/constants/rewards';
import { PLAY_CTA_VISIBILITY_WIDGET_BEFORE_BONUS_HOUR } from '@/constants/timing';
import type { Quest } from '@/core/records/quests';
import { lookUp } from './lookUp';

interface BonusOffer {
  bonusAmountPercent: number;
  /**
   * The most rupees that the percentage may give.
   */
  bonusAmountLimit: number;
  /** Days. */
  bonusValidity: number;
}

interface TicketOffer {
  type: number;
  ticketWorth: number;
}

/** What a deposit of this size earns. Amounts are rupees. */
interface OfferSlab<Ticket extends TicketOffer = TicketOffer> {
  /**
   * Both bounds belong to the slab and are compared with whole rupees, so slabs of 100 to 500 and
   * 501 to 600 leave no gap at 500.50.
   */
  minAmount: number;
  maxAmount: number;
  reward: {
    ticketList: readonly Ticket[];
    bonusList: readonly BonusOffer[];
    /** `amount` is the most that the percentage may give. */
    instantCashList: readonly { amountPercent: number; amount: number }[];
  };
}

export interface PromotionReward<Ticket extends TicketOffer = TicketOffer> {
  /**
   * Set only where the first ticket of the slab is for a tournament.
   */
  ticket?: Ticket;
  bonus?: BonusOffer & { bonusBenefitAmount: number; expiry: string };
  instantCash?: number;
  totalAmount: number;
}

/**
 * The limit applies before the floor: 10 percent of 299 is 29.9 and gives 29, while 10 percent of
 * 500 is held at a limit of 40.
 */
const share = (amount: number, percent: number, limit: number): number =>
  Math.floor(Math.min((amount * percent) / 100, limit));

/** The reward of a deposit by one payment mode: the last matching slab counts. */
export function getPaymentModePromotionReward<Ticket extends TicketOffer>(
  amount: number | string,
  promotions: Readonly<Record<string, readonly OfferSlab<Ticket>[]>> | null | undefined,
  paymentMode: string,
): PromotionReward<Ticket> {
  // Drops paise, so "299.99" counts as 299. A text that does not start with a number becomes NaN,
  // which fits no slab and earns nothing.
  const rupees = Number.parseInt(String(amount), 10);
  const slabs = lookUp(promotions ?? {}, paymentMode) as readonly OfferSlab<Ticket>[] | undefined;
  // Where slabs overlap, the one further down the list wins.
  const reward = slabs?.findLast(
    ({ minAmount, maxAmount }) => minAmount <= rupees && rupees <= maxAmount,
  )?.reward;
  if (!reward) return { totalAmount: 0 };

  // Only the first entry of each list counts; an empty list leaves its part of the reward
  // undefined, and the total takes it as 0.
  const [firstTicket] = reward.ticketList;
  const [firstBonus] = reward.bonusList;
  const [firstCash] = reward.instantCashList;
  const ticket = firstTicket?.type === TICKET_TYPE.Tournament ? firstTicket : undefined;
  const bonus = firstBonus && {
    ...firstBonus,
    bonusBenefitAmount: share(rupees, firstBonus.bonusAmountPercent, firstBonus.bonusAmountLimit),
    expiry: dayjs().add(firstBonus.bonusValidity, 'day').toISOString(),
  };
  const instantCash = firstCash && share(rupees, firstCash.amountPercent, firstCash.amount);
  const totalAmount =
    (ticket?.ticketWorth ?? 0) + (bonus?.bonusBenefitAmount ?? 0) + (instantCash ?? 0);
  return { ticket, bonus, instantCash, totalAmount };
}

/**
 * Both times are floored before they are subtracted, so the difference counts minute marks and not
 * elapsed time: at 21:05:59 an end at 21:07:00 is still 2 away.
 */
const wholeMinutes = (milliseconds: number): number => Math.floor(milliseconds / 60_000);

/** An offer in its last two minutes counts as over: a payment would not make it in time. */
export const getIsPaymentModeOfferExpired = (end: string): boolean =>
  wholeMinutes(dayjs(end).valueOf()) - wholeMinutes(Date.now()) < 2;

/**
 * The template turns the code into text, the type that a widget's `ctaLink` has.
 */
const goToLobby = { ctaText: 'Go To Lobby', ctaLink: `${WIDGET_PROMOTIONS.bonusHourGoToLobby}` };
const playNow = { ctaText: 'Play Now', ctaLink: `${WIDGET_PROMOTIONS.bonusHourPlay}` };
const claimNow = { ctaText: 'Claim Now', ctaLink: `${WIDGET_PROMOTIONS.bonusHourClaim}` };

type BonusHourQuest = Pick<Quest, 'status' | 'activationTime' | 'expiryTime'> & {
  progress?: { value: number };
};

/**
 * Picks the button by the status of the quest; no quest, or a status without a case, leads to the
 * lobby.
 */
function bonusHourCall(quest?: BonusHourQuest | null) {
  switch (quest?.status) {
    case QUEST_STATUS.UPCOMING: {
      // Negative once the start has passed, so a quest still marked as upcoming then gets the play
      // button too.
      const wait = dayjs(quest.activationTime).valueOf() - Date.now();
      return wait <= PLAY_CTA_VISIBILITY_WIDGET_BEFORE_BONUS_HOUR ? playNow : goToLobby;
    }
    case QUEST_STATUS.INPROGRESS:
      // Only a running quest brings an `endTime`; in the other states the widget keeps its own, if
      // it has one.
      return { ...playNow, endTime: quest.expiryTime };
    case QUEST_STATUS.READY_TO_CLAIM:
      // Without progress there is nothing to claim, and a missing progress counts as zero.
      return quest.progress?.value ? claimNow : goToLobby;
    default:
      return goToLobby;
  }
}

/** The lobby's bonus-hour widget with the button that fits the state of its quest. */
export const modifyBonusHourWidget = <Widget extends object>(
  widget: Widget,
  quest?: BonusHourQuest | null,
): Widget & { ctaText: string; ctaLink: string; endTime?: string } => ({
  ...widget,
  ...bonusHourCall(quest),
});

interface ExtraFreeVariant {
  variantId: number | string;
  preStartTime?: number;
  startTime?: number;
  endTime?: number;
}

/**
 * Takes the boundaries in order of time, and the first one still ahead decides. This relies on
 * `preStartTime`, `startTime` and `endTime` following one another. Before the first and after the
 * last there is no state.
 */
export function getExtraFreeVariantItemState(variant: ExtraFreeVariant) {
  // A missing time counts as passed, so a variant without `preStartTime` is upcoming until it
  // starts.
  const isBefore = (time?: number) => time !== undefined && Date.now() < time;
  if (isBefore(variant.preStartTime)) return undefined;
  if (isBefore(variant.startTime)) return EXTRA_FREE_VARIANT_ITEM_STATE_VALUES.upcoming;
  if (isBefore(variant.endTime)) return EXTRA_FREE_VARIANT_ITEM_STATE_VALUES.running;
  return undefined;
}

/** The extra free games that run or are about to start, by variant. */
export function getMapsForExtraFreeVariant<Variant extends ExtraFreeVariant>(
  variants?: readonly Variant[] | null,
) {
  // The id becomes a text key, and of two variants with the same id the later one stays.
  const inState = (state: string): Record<string, Variant> =>
    Object.fromEntries(
      (variants ?? [])
        .filter((variant) => getExtraFreeVariantItemState(variant) === state)
        .map((variant) => [variant.variantId, variant]),
    );
  return {
    tempExtraFreeVariantsIdsDataInTimeRange: inState(EXTRA_FREE_VARIANT_ITEM_STATE_VALUES.running),
    tempExtraFreeVariantsIdsDataBeforeTimeRange: inState(
      EXTRA_FREE_VARIANT_ITEM_STATE_VALUES.upcoming,
    ),
  };
}

/**
 * A count equal to the threshold still falls under `forNewUsers`; when `enabled` is false neither
 * flag matters.
 */
export const getAddCashDropOfferVisibility = (
  enabled: boolean,
  addCashCount: number,
  threshold: number,
  forNewUsers: boolean,
  forDepositors: boolean,
): boolean => enabled && (addCashCount > threshold ? forDepositors : forNewUsers);
