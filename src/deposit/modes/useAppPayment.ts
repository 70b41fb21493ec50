/*
 * Starts a payment with a UPI app, after asking the player first if that app has a downtime. A tap
 * goes to `choose`, which may stop at the question; otherwise the choice is reported and
 * `payWithApp` pays. `payWithApp` is also returned by itself, together with the app in question
 * and the means to close, so that a payment can go ahead without asking again.
 */
import {
  packageNameMappingToPaymentModeMapping,
  packageNameMappingToPaymentModeNameMapping,
} from '@/constants/paymentModes';
import { PAYMENT_MODES, PAYMENT_MODES_MAP } from '@/constants/payments';
import { EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import { lookUp } from '@/foundation/lookUp';
import { useExperimentGroup } from '@/store/useExperimentGroup';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { InstalledUpiApp, PaymentDowntimes } from '../depositRecords';
import { getUPIIntentPayload } from '../payment/hyperSdkPayloads';
import type { PayingProps } from './deposit';
import { reportChoice, reportStep } from './reports';
import { useUpiDowntimeOffer } from './useUpiDowntimeOffer';

/** Pays with an app of the phone. Where it has trouble, the player is asked first. */
export function useAppPayment(
  { amount, promotionCode, pay }: PayingProps,
  downtimes: NonNullable<PaymentDowntimes['upi']>,
) {
  const { app: unsteadyApp, close, offerUpiDowntimeModal } = useUpiDowntimeOffer();

  const payWithApp = (appPackageId: string) => {
    // A package without a mapping is paid and reported as plain `upiIntent`.
    const mode =
      lookUp(packageNameMappingToPaymentModeNameMapping, appPackageId) ?? PAYMENT_MODES.upiIntent;
    const appName =
      lookUp(packageNameMappingToPaymentModeMapping, appPackageId) ?? PAYMENT_MODES_MAP.upiIntent;
    reportStep({ action: 'Add Cash Continue', paymentMode: 'UPI INTENT', appName });
    return pay({
      amount,
      promotionCode,
      mode,
      requestFor: (order) => getUPIIntentPayload({ ...order, appPackageId }),
      failureLog: 'addCashFailed: UPIMode',
    });
  };

  const hasDowntimeSheet =
    useExperimentGroup('upiDowntimeQuestModalExperiment') === EXPERIMENT_GROUPS.testA;
  // The payment is awaited, so the promise given to `useOneAtATime` lasts until it has settled.
  const choose = useOneAtATime(async (app: InstalledUpiApp, appName: string) => {
    // Any downtime entry for the package counts, disabled or not, but only in the test group;
    // other players go straight to the payment.
    const isUnsteady = hasDowntimeSheet && lookUp(downtimes, app.packageName);
    // A truthy answer ends this tap: neither the choice is reported nor a payment started here.
    if (isUnsteady && (await offerUpiDowntimeModal({ ...app, appName }))) return;
    reportChoice({ method: 'upi', amount, paymentInstrument: app.appName });
    await payWithApp(app.packageName);
  });
  return { choose, payWithApp, unsteadyApp, close };
}
