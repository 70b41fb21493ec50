import { JUSPAY_TXN_TYPES_ARR } from '@/constants/payments';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { HYPER_SDK_PROCESS_RESULT } from '@/core/actionTypes';
import { Logger } from '@/core/logger';
import { gressoClient, sulvaneFeatures } from '@/core/services/gressoClient';
import { dispatchToStore } from '@/core/storeHolder';
import { createEmitter } from '@/foundation/createEmitter';
import { forgetTap } from '@/foundation/hastyTaps';
import { onGatewayEvent, paymentGateway } from '@/platform/paymentGateway';
import { getAppConfigFromStore, getCustomerId } from '@/store/selectors';
import type { GatewayEvent } from '../depositRecords';
import {
  getSdkInitialisePayload,
  getSdkPrefetchPayload,
  type HyperSdkRequest,
} from './hyperSdkPayloads';
import { createPaymentOrderLog, updatePaymentOrderLog } from './orderLogs';
import { NOT_BEGUN, updateJuspayStatus } from './orderStatus';

const PROCESS_RESULT = 'process_result';

/** Every event of the gateway, once the server has said what a payment came to. */
export const gatewayResults = createEmitter<{ result: [GatewayEvent]; unreadable: [] }>(
  'gatewayResults',
  Logger.write,
);

let listeners = 0;
let stopListening: (() => void) | undefined;

/** The gateway is heard for as long as any screen has asked for it. */
export function addHyperSdkEventListener(): void {
  listeners += 1;
  stopListening ??= onGatewayEvent((text) => void hear(text));
}

export function removeHyperSdkEventListener(): void {
  listeners = Math.max(0, listeners - 1);
  if (listeners > 0) return;
  stopListening?.();
  stopListening = undefined;
}

async function hear(text: string): Promise<void> {
  const event = read(text);
  if (event) storeGatewayResult(isPaymentResult(event) ? await confirm(event) : event);
  else gatewayResults.emit('unreadable');
}

function read(text: string): GatewayEvent | undefined {
  try {
    const event = JSON.parse(text) as GatewayEvent | null;
    const isReadable = event?.event !== PROCESS_RESULT || event.payload;
    return event && isReadable ? event : undefined;
  } catch {
    return undefined;
  }
}

const isPaymentResult = ({ event, payload }: GatewayEvent): boolean =>
  event === PROCESS_RESULT && JUSPAY_TXN_TYPES_ARR.includes(`${payload?.action}`);

async function confirm(event: GatewayEvent): Promise<GatewayEvent> {
  // The last tap was one on the gateway's own sheet, of which the app knows nothing.
  forgetTap();
  const verdict = await updateJuspayStatus(event);
  updatePaymentOrderLog(event);
  return { ...event, ...verdict };
}

/** Tells the store and whoever follows the payment. */
export function storeGatewayResult(event: GatewayEvent): void {
  dispatchToStore(HYPER_SDK_PROCESS_RESULT, event);
  gatewayResults.emit('result', event);
}

export const HyperSdkCreateServices = (): void => paymentGateway.createHyperServices();

export const isHyperServicesNull = (): boolean => paymentGateway.isNull();

export const isInitialised = (): Promise<boolean> => paymentGateway.isInitialised();

/** Lets the gateway fetch what it will need, long before the player pays. */
export const sdkPrefetch = (): void =>
  paymentGateway.preFetch(JSON.stringify(getSdkPrefetchPayload()));

/** Whether the gateway has taken the press of the back button for a screen of its own. */
export const IsHyperSdkBackPressed = (): boolean =>
  !isHyperServicesNull() && paymentGateway.onBackPressed();

/** Introduces the player to the gateway, unless that is done. */
export async function InitiateHyperSdk(request: HyperSdkRequest): Promise<void> {
  try {
    const isDone = await isInitialised();
    Logger.write('HyperSdk initialized with value ', isDone);
    if (!isDone) paymentGateway.initiate(JSON.stringify(request));
  } catch (error) {
    gressoClient.recordSulvaneEvents(sulvaneFeatures.hyperSdkInitFail);
    Logger.write('Error in InitiateHyperSdk', error);
  }
}

/**
 * Hands a payment to the gateway, unless the player has left by then. One that never got there has
 * not begun.
 */
export async function HyperSdkProcessPayment(
  request: HyperSdkRequest,
  left?: AbortSignal,
): Promise<void> {
  const { requestId, payload } = request;
  try {
    if (!getAppConfigFromStore().disableHyperserviceFallbackInit) await initiateBefore(payload);
    // A phone's signal cannot throw by itself.
    if (left?.aborted) throw new Error('The player has left');
    paymentGateway.process(JSON.stringify(request));
  } catch (error) {
    Logger.write('Error in HyperSdkProcessPayment', error);
    const { action, orderId } = payload;
    storeGatewayResult({
      event: PROCESS_RESULT,
      requestId,
      payload: { action, orderId },
      serverStatus: NOT_BEGUN,
    });
    return;
  }
  createPaymentOrderLog(request);
}

async function initiateBefore({ action }: HyperSdkRequest['payload']): Promise<void> {
  if (await isInitialised()) return;
  Logger.writeToELK(
    ELK_LOG_TYPES.hyperSdkProcessPayment,
    'HyperSdkProcessPayment called before initializing',
    { action },
  );
  const customerId = getCustomerId();
  if (customerId) await InitiateHyperSdk(getSdkInitialisePayload({ customerId }));
  else Logger.write('customerId not found in HyperSdkProcessPayment', customerId);
}

/** Asks the gateway something that moves no money; it answers only once it is initiated. */
export async function NonTxnHyperSdkProcess(request: HyperSdkRequest): Promise<void> {
  if (await isInitialised()) paymentGateway.process(JSON.stringify(request));
}
