import { SET_OPEN_PAYMENTS } from '@/core/actionTypes';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { createNotifier } from '@/platform/createNotifier';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import type { OpenPayment } from '../depositRecords';

const storageKey = () => `OPEN_PAYMENTS${UserInfo.getInstance().getUserId()}`;

const held = () => store.getState().paymentReducer.openPayments.payments;

/** Whatever is heard of these is told already. */
const followed = new Set<string>();

async function readStored(key: string): Promise<OpenPayment[]> {
  try {
    return JSON.parse((await storage.getItem(key)) ?? '[]');
  } catch (error) {
    Logger.write('Open payments could not be read', error);
    return [];
  }
}

let written: Promise<void> = Promise.resolve();

/**
 * Puts the payment in the place of what is known of it, or takes it off. The phone remembers the open
 * ones, as the app may be closed before a bank has decided; it may know of others than the store.
 */
function replace(orderId: string, payments: readonly OpenPayment[]): void {
  const changed = (all: readonly OpenPayment[]) => [
    ...all.filter((each) => each.orderId !== orderId),
    ...payments,
  ];
  store.dispatch({ type: SET_OPEN_PAYMENTS, payload: changed(held()) });
  const key = storageKey();
  written = written
    .then(async () => storage.setItem(key, JSON.stringify(changed(await readStored(key)))))
    .catch((error) => Logger.write('Open payments could not be kept', error));
}

/** The player reads how the open payments stand, which should be true. */
export const { subscribe: onPaymentsRead, tell: readPayments } = createNotifier();

export const findOpenPayment = ({ orderId }: OpenPayment) =>
  held().find((each) => each.orderId === orderId);

export function keepOpenPayment(payment: OpenPayment): void {
  followed.add(payment.orderId);
  replace(payment.orderId, [payment]);
}

/** The player knows how it ended. */
export const closeOpenPayment = ({ orderId }: OpenPayment) => replace(orderId, []);

/** Those that were open when the app was closed. */
export async function readOpenPayments(): Promise<OpenPayment[]> {
  const stored = await readStored(storageKey());
  return stored.filter(({ orderId }) => !followed.has(orderId));
}
