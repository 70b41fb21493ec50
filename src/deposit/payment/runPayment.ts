import { EVENT_DATA_SERVER_STATUS } from '@/constants/paymentModes';
import { type PAYMENT_MODES, PAYMENT_MODES_MAP } from '@/constants/payments';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { TOAST_DURATIONS } from '@/constants/timing';
import { HYPER_SDK_PROCESS_RESULT } from '@/core/actionTypes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { isSuccess, refusalReason } from '@/core/api/firstError';
import type { ApiFailure } from '@/core/api/types';
import { Logger } from '@/core/logger';
import { dispatchToStore } from '@/core/storeHolder';
import { tellFailure } from '@/core/toast';
import { serverNow } from '@/foundation/serverClock';
import ResourceController from '@/locale';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { coverApp } from '@/utils/underLoader';
import {
  createOrder,
  resetHyperSdkProcessResult,
  resetOrder,
  resetTransaction,
  setFragmentTransactionLoading,
  setTransactionFailed,
  setTransactionLoading,
  setTransactionSuccess,
  setTransactionUndecided,
} from '../depositApi';
import type { GatewayEvent, OpenPayment } from '../depositRecords';
import { tellLateEnd } from './followInBackground';
import { followPayment } from './followPayment';
import { HyperSdkProcessPayment, IsHyperSdkBackPressed } from './hyperSdkBridge';
import type { HyperSdkRequest, OrderToPay } from './hyperSdkPayloads';
import { closeOpenPayment, keepOpenPayment } from './openPayments';

export interface Payment {
  /** Rupees. */
  amount: number;
  promotionCode: string;
  mode: keyof typeof PAYMENT_MODES;
  /** Builds the gateway's request for the order that was made for this payment. */
  requestFor: (order: OrderToPay) => HyperSdkRequest;
  /** What must be true before an order is made, such as the check of a card. It tells the player why not. */
  mayPay?: () => Promise<boolean>;
  /** The gateway has the request: what was typed for it is no longer needed. */
  onHandOver?: () => void;
  /** What the success screen is to know besides the payment itself. */
  successParams?: (result: GatewayEvent) => Promise<object>;
  /** What the loader says in the meantime. */
  progressText?: string;
  /** Names a failed payment in the log. */
  failureLog?: string;
  /** The gateway shows its screen inside of ours, where no loader may cover it. */
  isInsideScreen?: boolean;
}

/**
 * How a payment ended for the screen that started it:
 *
 * - `paid`: the server has the money.
 * - `failed`: nothing was taken, or it comes back. The payment modes offer to try again.
 * - `notOrdered`: no order could be made. The player has been told.
 * - `refused`: the server takes no such order, as an offer has ended or a limit is reached. The player
 *   has been told why.
 * - `notAllowed`: `mayPay` said no.
 * - `left`: the player has gone on while it was open. The server still sees to the money.
 * - `busy`: another payment is under way, so this one was not begun.
 */
export type PaymentEnd =
  | { how: 'paid' | 'failed'; result: GatewayEvent }
  | { how: 'notOrdered' | 'refused' | 'notAllowed' | 'left' | 'busy' };

/** Where a payment was begun. */
interface PaymentScreen {
  goBack: () => void;
}

let underWay: { screen: PaymentScreen; left: AbortController } | undefined;

/** Pays once: from the tap until the end is known, or the player leaves, no other payment begins. */
export async function runPayment(payment: Payment, screen: PaymentScreen): Promise<PaymentEnd> {
  if (underWay) return { how: 'busy' };
  const left = new AbortController();
  const mine = { screen, left };
  underWay = mine;
  const uncover = showProgress(payment, screen);
  try {
    return await Promise.race([pay(payment, left.signal, uncover), leaving(left.signal)]);
  } catch (error) {
    // Only what comes before the gateway can fail like this, so nothing has been paid.
    Logger.write('Error in runPayment', error);
    return notOrdered(error);
  } finally {
    if (underWay === mine) underWay = undefined;
    uncover();
  }
}

/** Lets the player go on while a payment is open: any, or only the one that began on this screen. */
export function leavePayment(screen?: PaymentScreen): void {
  if (!underWay || (screen && underWay.screen !== screen)) return;
  const { left } = underWay;
  underWay = undefined;
  left.abort();
  forgetPayment();
}

/** Clears the way for the next payment. */
export function forgetPayment(): void {
  void store.dispatch(resetTransaction());
  void store.dispatch(resetOrder());
  void store.dispatch(resetHyperSdkProcessResult());
}

const leaving = (left: AbortSignal) =>
  new Promise<PaymentEnd>((resolve) =>
    left.addEventListener('abort', () => resolve({ how: 'left' })),
  );

/** Gives the way to end it. */
function showProgress(payment: Payment, screen: PaymentScreen): () => void {
  const { isInsideScreen, progressText = 'Processing order...' } = payment;
  if (isInsideScreen) {
    void store.dispatch(setFragmentTransactionLoading());
    return noop;
  }
  void store.dispatch(setTransactionLoading());
  const goBack = () => IsHyperSdkBackPressed() || screen.goBack();
  return coverApp(progressText, goBack);
}

async function pay(payment: Payment, left: AbortSignal, uncover: () => void): Promise<PaymentEnd> {
  const isAllowed = (await payment.mayPay?.()) ?? true;
  if (left.aborted) return { how: 'left' };
  if (!isAllowed) return notBegun('notAllowed');
  const reply = await placeOrder(payment);
  if (left.aborted) return { how: 'left' };
  if (!isSuccess(reply)) return notOrdered(reply);
  const { orderId, juspay } = reply.data.params;
  const request = payment.requestFor({ orderId, token: juspay.client_auth_token });
  const open = openPaymentOf(request, payment.amount);
  keepOpenPayment(open);
  const end = followPayment(open, {
    isThere: () => !left.aborted,
    onUndecided: (latest) => {
      tellUndecided(latest);
      uncover();
    },
  });
  await HyperSdkProcessPayment(request, left);
  payment.onHandOver?.();
  const result = await end;
  if (left.aborted) {
    void tellLateEnd(open, result);
    return { how: 'left' };
  }
  closeOpenPayment(open);
  const isPaid = result.serverStatus === EVENT_DATA_SERVER_STATUS.CHARGED;
  return isPaid ? succeed(result) : fail(payment, result);
}

const openPaymentOf = (
  { requestId, payload: { action, orderId = '' } }: HyperSdkRequest,
  amount: number,
): OpenPayment => ({
  orderId,
  requestId,
  action: `${action}`,
  amount,
  sentAt: serverNow(),
  isAnswered: false,
  isUndecided: false,
});

const placeOrder = ({ amount, promotionCode, mode }: Payment) =>
  store
    .dispatch(createOrder(amount, promotionCode, PAYMENT_MODES_MAP[mode]))
    .catch((failure: ApiFailure) => failure);

function notBegun(how: 'notAllowed' | 'notOrdered' | 'refused'): PaymentEnd {
  forgetPayment();
  return { how };
}

function notOrdered(failure: unknown): PaymentEnd {
  const reason = refusalReason(failure);
  const message = reason || ResourceController.get('AddCash.OrderProcessing.FailedToast');
  tellFailure(failure, message, TOAST_DURATIONS.LONG);
  return notBegun(reason ? 'refused' : 'notOrdered');
}

function tellUndecided(latest: GatewayEvent): void {
  dispatchToStore(HYPER_SDK_PROCESS_RESULT, latest);
  void store.dispatch(setTransactionUndecided());
}

function succeed(result: GatewayEvent): PaymentEnd {
  void store.dispatch(setTransactionSuccess());
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.paymentMode, {
    toScreen: 'Payment success',
  });
  void store.dispatch(resetHyperSdkProcessResult());
  return { how: 'paid', result };
}

function fail({ failureLog }: Payment, result: GatewayEvent): PaymentEnd {
  dispatchToStore(HYPER_SDK_PROCESS_RESULT, result);
  void store.dispatch(setTransactionFailed());
  const { error, errorCode, errorMessage } = result;
  if (failureLog) {
    Logger.writeToELK(ELK_LOG_TYPES.addCash, failureLog, { error, errorCode, errorMessage });
  }
  return { how: 'failed', result };
}
