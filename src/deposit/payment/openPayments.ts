import { SET_OPEN_PAYMENTS } from '@/core/actionTypes';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import type { OpenPayment } from '../depositRecords';

const storageKey = () => `OPEN_PAYMENTS${UserInfo.getInstance().getUserId()}`;

const held = () => store.getState().paymentReducer.openPayments.payments;

/** The phone remembers them, as the app may be closed before a bank has decided. */
function hold(payments: readonly OpenPayment[]): void {
  store.dispatch({ type: SET_OPEN_PAYMENTS, payload: payments });
  storage.setItem(storageKey(), JSON.stringify(payments)).catch((error) => {
    Logger.write('Open payments could not be kept', error);
  });
}

const without = (orderId: string) => held().filter((each) => each.orderId !== orderId);

export const findOpenPayment = ({ orderId }: OpenPayment) =>
  held().find((each) => each.orderId === orderId);

export const keepOpenPayment = (payment: OpenPayment) =>
  hold([...without(payment.orderId), payment]);

/** The player knows how it ended. */
export const closeOpenPayment = ({ orderId }: OpenPayment) => hold(without(orderId));

/** Those that were open when the app was closed. */
export async function readOpenPayments(): Promise<OpenPayment[]> {
  try {
    return JSON.parse((await storage.getItem(storageKey())) ?? '[]');
  } catch (error) {
    Logger.write('Open payments could not be read', error);
    return [];
  }
}
