/*
 * Holds what the recommended rows and their parent agree on, and reports taps on them to Mixpanel.
 */
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import type { PreferredInstrument } from '../../depositRecords';
import type { Payment } from '../../payment/usePayment';

/** Pays for the deposit with one of the recommended instruments. */
export type StartInstrumentPayment = (
  payment: Pick<Payment, 'mode' | 'requestFor' | 'mayPay' | 'onHandOver'>,
) => void;

export interface InstrumentsProps {
  instruments: readonly PreferredInstrument[];
  amount: number;
  /**
   * Rows pass only what depends on the instrument; amount, promotion code and failure log are
   * added by the parent.
   */
  startInstrumentPayment: StartInstrumentPayment;
}

export const reportTap = (paymentMethodType: string, paymentInstrument: string): void =>
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.RecommendedPaymentModeClicked, {
    paymentMethodType,
    paymentInstrument,
  });
