/*
 * Follows a payment to its end while the player does other things, then tells them how it went.
 * The payment is kept as open first, and closed only once the app is in front. The toast comes
 * last, and only for a payment that had begun or was marked undecided.
 */
import { EVENT_DATA_SERVER_STATUS } from '@/constants/paymentModes';
import { getUserSummary } from '@/core/api/userApi';
import { ToastMessage } from '@/core/toast';
import ResourceController, { formatText } from '@/locale';
import { currentAppState, onAppStateChange } from '@/platform/appState';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { roundFee } from '@/utils/money';
import { getAddCashStatement } from '@/wallet/walletApi';
import type { GatewayEvent, OpenPayment } from '../depositRecords';
import { handleTokenizationReward } from '../modes/tokenizationReward';
import { followPayment } from './followPayment';
import { closeOpenPayment, findOpenPayment, keepOpenPayment } from './openPayments';
import { isBegun } from './orderStatus';

/** There are two sentences to read. */
const TOAST_MS = 5000;

const text = (name: string) => ResourceController.get(name);

/**
 * Any status but CHARGED reads as a failure, so the result must be a final one.
 */
function describeEnd({ serverStatus }: GatewayEvent, amount: number): string {
  const sum = roundFee(amount);
  return serverStatus === EVENT_DATA_SERVER_STATUS.CHARGED
    ? `${text('LobbyNavigator.Lobby.MoneyAdded')}: ₹${sum}`
    : `${formatText(text('AddCash.OrderProcessing.LateFailure'), sum)} ${text('AddCash.PaymentModes.PaymentFailed')}`;
}

/** Resolves as soon as the player looks at the app. */
const inFront = () =>
  new Promise<void>((resolve) => {
    if (currentAppState() === 'active') return resolve();
    const stopListening = onAppStateChange(() => {
      stopListening();
      resolve();
    });
  });

/** The player has gone on, and wonders where the money is. */
export async function tellLateEnd(payment: OpenPayment, result: GatewayEvent): Promise<void> {
  if (result.isTokenised) await handleTokenizationReward(result);
  void store.dispatch(getUserSummary());
  store.dispatch(getAddCashStatement()).catch(noop);
  // The balance and the statement are asked for before this wait, which may last as long as the
  // app is in the background.
  await inFront();
  // Must be read before closing, which takes the payment and its mark out of the store.
  const wasBegun = isBegun(result) || findOpenPayment(payment)?.isUndecided;
  closeOpenPayment(payment);
  if (!wasBegun) return;
  ToastMessage({ message: describeEnd(result, payment.amount), duration: TOAST_MS });
}

export async function followInBackground(payment: OpenPayment): Promise<void> {
  keepOpenPayment(payment);
  // Without a watcher, followPayment asks the server at once instead of after 20 seconds.
  await tellLateEnd(payment, await followPayment(payment));
}
