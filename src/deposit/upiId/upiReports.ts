/*
 * Sends the analytics of the UPI form. The load and handle reports share `record`, which gives
 * both services the same details, while the payment report goes its own way through the helpers
 * for payment modes.
 */
import { useEffect } from 'react';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useAppSelector } from '@/store';
import { offerId, reportChoice, reportStep } from '../modes/reports';

const { CleverTap, MixPanel } = ANALYTIC_EVENTS;

/** The two services spell the amount's name differently, and their reports rely on it. */
function record(
  events: { engagement: string; product: string },
  amount: number,
  details: Record<string, unknown>,
): void {
  // Details are spread last, so one with the amount's own key would replace it.
  tellCleverTap(events.engagement, {
    addCashValue: amount,
    ...details,
  });
  tellMixPanel(events.product, {
    addCahValue: amount,
    ...details,
  });
}

export function useLoadReport(amount: number): void {
  const offer = useAppSelector((state) => state.WalletReducer.addCashOfferIdReducer.offerId);
  // Reports on mount and again whenever the amount or the offer changes.
  useEffect(() => {
    const events = {
      engagement: CleverTap.PayViaUPIScreenLoad,
      product: MixPanel.PayViaUPIScreenLoad,
    };
    record(events, amount, { addCashPromoApplied: offer });
  }, [amount, offer]);
}

/**
 * `position` counts from 1.
 */
export function reportHandle(amount: number, position: number, hasName: boolean): void {
  const events = { engagement: CleverTap.UPIHandleClicked, product: MixPanel.UPIHandleClicked };
  record(events, amount, { positionOfUpiHandle: position, vpaNameEntered: hasName });
}

export function reportPayment(amount: number): void {
  reportStep({ action: 'Add Cash Continue', fromScreen: 'UPI ID Form', paymentMode: 'UPI' });
  // This runs on a press, where hooks are not allowed, so the offer is read by a plain call
  // instead of the selector above.
  const choice = { addCashValue: amount, addCashPromoApplied: offerId() };
  tellCleverTap(CleverTap.paymentMethodSelected, {
    ...choice,
    paymentMode: 'UPI',
  });
  reportChoice({ method: 'upi', amount });
}
