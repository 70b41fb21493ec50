import { JUSPAY_TXN_TYPES } from '@/constants/payments';
import { httpRequest } from '@/core/http/httpRequest';
import { buildConfig } from '@/platform/build';
import type { GatewayEvent } from '../depositRecords';
import type { HyperSdkRequest } from './hyperSdkPayloads';

const GROUP_OF_DIGITS = 4;

/** Nobody waits for these logs, and a lost one disturbs nothing. */
const send = (url: string, body: object): void => {
  httpRequest({ baseURL: `${buildConfig.hosts.api}/Zenvor`, url, method: 'POST', body }).catch(
    () => {},
  );
};

/** The start of the number and the length of the code; nothing at all of a saved card. */
function maskCardNumber(payload: HyperSdkRequest['payload']): object {
  const { cardNumber, cardToken, cardSecurityCode, action, orderId, saveToLocker } = payload;
  if (!cardNumber || cardToken) return {};
  return {
    action,
    orderId,
    saveToLocker,
    cardNumber: `${cardNumber}`.replace(/\D/g, '').slice(0, GROUP_OF_DIGITS),
    cardSecurityCode: `${cardSecurityCode ?? ''}`.length,
  };
}

/** What may be kept of a request: nothing that pays. */
function loggedForm({
  clientAuthToken,
  directWalletToken,
  ...payload
}: HyperSdkRequest['payload']) {
  return payload.action === JUSPAY_TXN_TYPES.CARD_TXN ? maskCardNumber(payload) : payload;
}

export function createPaymentOrderLog({ payload, ...request }: HyperSdkRequest): void {
  const logged = loggedForm(payload);
  send('/v1/createOrderLog', {
    request: { ...request, payload: logged },
    payload: { ...logged, baseParams: { order_id: payload.orderId } },
  });
}

/** The gateway's event tells more about the player's card than a log may know. */
export function updatePaymentOrderLog(event: GatewayEvent): void {
  const { action, orderId, status } = event.payload ?? {};
  send('/v1/updateOrderLog', {
    juspayResponse: {
      event: event.event,
      requestId: event.requestId,
      error: event.error,
      errorCode: event.errorCode,
      errorMessage: event.errorMessage,
      payload: { action, orderId, status },
    },
    orderId,
  });
}
