/*
 * Reports a finished deposit to the analytics services, and offers the CleverTap report on its own
 * for presses on the success screen. The first reports go out at once; those that depend on
 * whether this was the first deposit wait for a fresh user summary.
 */
import {
  AF_EVENT_PARAMETERS,
  AF_EVENTS,
  analyticManager,
  tellCleverTap,
  tellMixPanel,
} from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { isSuccess } from '@/core/api/firstError';
import { getUserSummary } from '@/core/api/userApi';
import { UserInfo } from '@/core/identity/UserInfo';
import { firebaseService } from '@/core/services/firebaseService';
import { gressoClient } from '@/core/services/gressoClient';
import { store } from '@/store';
import { getUserSummaryFromState } from '@/store/selectors';
import type { PaidDeposit } from './paidDeposit';

const { AppsFlyerEvents } = analyticManager;
const { afRevenue, afSuccess } = AF_EVENT_PARAMETERS;

export const recordSuccess = (properties: Record<string, unknown>) =>
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.NEW_PAYMENT_SUCCESS, properties);

/** Tells every service of the deposit. The balance that is asked for says whether it was the first. */
export async function reportDeposit({ amount }: PaidDeposit): Promise<void> {
  recordSuccess({
    action: ANALYTIC_EVENTS_ACTIONS.CleverTap.AddCashSuccessNewUI,
    userId: UserInfo.getInstance().getUserId(),
    amount,
    addCashCount: getUserSummaryFromState().userSummary.realChips.addCashCount + 1,
  });
  // Zero and text that is not a number are both falsy here and skip the revenue reports.
  const rupees = Number(amount);
  if (rupees) {
    AppsFlyerEvents.logEvent(AF_EVENTS.userAddCash, { [afRevenue]: rupees, [afSuccess]: true });
    // Firebase gets whole rupees: 499.5 is sent as 499.
    void firebaseService.analyticsLogPurchase(Math.trunc(rupees));
    void gressoClient.addCashSuccess(rupees);
  }
  const reply = await store.dispatch(getUserSummary());
  // If the summary cannot be had, the deposit is still reported, but not as a first one.
  const isFirst = isSuccess(reply) && reply.data.realChips?.addCashCount === 1;
  if (isFirst) AppsFlyerEvents.logEvent(AF_EVENTS.userFirstAddCash, { [afSuccess]: true });
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.addCashSuccess, {
    addCashValue: amount,
    ...(isFirst && { userType: 'new' }),
  });
}
