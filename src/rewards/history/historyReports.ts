import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserSummaryFromState } from '@/store/selectors';
import type { UserBonus } from '../rewardsRecords';

const { RuvaRozoHistoryScreenLoaded, RuvaRozoPackClicked, TicketHistoryScreenLoaded } =
  ANALYTIC_EVENTS.MixPanel;

function balances() {
  const { realChips, bonus } = getUserSummaryFromState().userSummary;
  return {
    walletBalance: (realChips?.withdrawable ?? 0) + (realChips?.added ?? 0),
    ruvaRozoBalance: (bonus?.totalAmount ?? 0) - (bonus?.releasedAmount ?? 0),
  };
}

export const reportBonusHistory = (): void => tellMixPanel(RuvaRozoHistoryScreenLoaded, balances());

export const reportTicketHistory = (): void =>
  tellMixPanel(TicketHistoryScreenLoaded, {
    tickets: getUserSummaryFromState().userSummary.tickets?.active,
  });

export const reportBonusOpened = (bonus: UserBonus): void =>
  tellMixPanel(RuvaRozoPackClicked, {
    ...balances(),
    ruvaRozoValue: bonus.totalAmount,
    percentageRuvaRozoUsed: bonus.releasePercent,
    txnId: bonus.id,
    promotionID: bonus.promotionCode,
  });
