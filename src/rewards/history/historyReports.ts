/*
 * Sends the MixPanel events for opening the bonus and ticket histories and for opening a single
 * bonus. Balances are read from the store at the moment of each call, so callers needn't pass them
 * but should know that a fetch under way isn't reflected yet.
 */
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserSummaryFromState } from '@/store/selectors';
import { bonusLeftOf, cashOf } from '@/wallet/balances';
import type { UserBonus } from '../rewardsRecords';

const { RuvaRozoHistoryScreenLoaded, RuvaRozoPackClicked, TicketHistoryScreenLoaded } =
  ANALYTIC_EVENTS.MixPanel;

function balances() {
  const { userSummary } = getUserSummaryFromState();
  return { walletBalance: cashOf(userSummary), ruvaRozoBalance: bonusLeftOf(userSummary) };
}

export const reportBonusHistory = (): void => tellMixPanel(RuvaRozoHistoryScreenLoaded, balances());

/**
 * Without ticket data the event still goes out, with tickets undefined.
 */
export const reportTicketHistory = (): void =>
  tellMixPanel(TicketHistoryScreenLoaded, {
    tickets: getUserSummaryFromState().userSummary.tickets?.active,
  });

/**
 * The spread adds the same two balances as the history event, beside the details of the bonus.
 */
export const reportBonusOpened = (bonus: UserBonus): void =>
  tellMixPanel(RuvaRozoPackClicked, {
    ...balances(),
    ruvaRozoValue: bonus.totalAmount,
    percentageRuvaRozoUsed: bonus.releasePercent,
    txnId: bonus.id,
    promotionID: bonus.promotionCode,
  });
