import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { store } from '@/store';

/** Tells of a step on the way from the payment modes to the money. */
export const reportStep = (properties: Record<string, unknown>): void =>
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.paymentMode, properties);

/** The add-cash offer that the player is depositing for. */
export const offerId = () => store.getState().WalletReducer.addCashOfferIdReducer.offerId;

interface Choice {
  method: 'upi' | 'wallet' | 'card' | 'netBanking';
  amount: number;
  paymentInstrument?: string;
}

export const reportChoice = ({ method, amount, paymentInstrument }: Choice): void =>
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.paymentMethodSelected, {
    method,
    addCashValue: amount,
    addCashPromoApplied: offerId(),
    paymentInstrument,
  });
