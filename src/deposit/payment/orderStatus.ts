import { EVENT_DATA_SERVER_STATUS, UNDECIDED_PAYMENT_STATUSES } from '@/constants/paymentModes';
import type { ApiResponse } from '@/core/api/types';
import { httpRequest } from '@/core/http/httpRequest';
import { Logger } from '@/core/logger';
import { sleep } from '@/utils/callbacks';
import type { GatewayEvent } from '../depositRecords';

const { CHARGED, FAILED, UNKNOWN } = EVENT_DATA_SERVER_STATUS;

/** The gateway has asked no bank for the money. */
export const NOT_BEGUN = 'NEW';

const DECLINED: readonly unknown[] = [
  'AUTHENTICATION_FAILED',
  'AUTHORIZATION_FAILED',
  'JUSPAY_DECLINED',
];

/** Between the times that a question without an answer is asked. */
const GAPS_MS = [1000, 3000];

interface OrderStatus {
  paymentStatus?: boolean;
  status?: string;
  errorMessage?: string;
  showErrorResponse?: boolean;
  isTokenised?: boolean;
}

export type Verdict = Pick<
  GatewayEvent,
  'serverStatus' | 'displayErrorMessage' | 'showErrorResponse' | 'isTokenised'
>;

/** Whether the payment may still succeed, although the gateway has done its part. */
export const isUndecided = ({ serverStatus }: Verdict): boolean =>
  UNDECIDED_PAYMENT_STATUSES.includes(serverStatus);

/** Whether the server could not be asked, so that nobody knows what the bank says. */
export const isUnheard = ({ serverStatus }: Verdict): boolean => serverStatus === UNKNOWN;

export const isBegun = ({ serverStatus }: Verdict): boolean => serverStatus !== NOT_BEGUN;

const isDeclined = ({ payload }: GatewayEvent): boolean => DECLINED.includes(payload?.status);

/** The query of the address to which the bank sent the player back, if the gateway names one. */
function returnedQuery({ error, payload }: GatewayEvent): string {
  const url = (payload?.otherInfo as { url?: string } | undefined)?.url;
  return (!error && url?.split('#')[0]?.split('?')[1]) || '';
}

function pathFor(event: GatewayEvent): string {
  const { orderId = '', status = '' } = event.payload ?? {};
  const query =
    returnedQuery(event) ||
    `order_id=${encodeURIComponent(`${orderId}`)}&status=${encodeURIComponent(`${status}`)}`;
  return `/juspay/updateOrderStatus?${query}&source=JUSPAY`;
}

async function ask(event: GatewayEvent): Promise<Verdict> {
  const { data }: ApiResponse<OrderStatus | undefined> = await httpRequest({
    url: pathFor(event),
    method: 'POST',
    body: { juspaySdkVersion: 2 },
  });
  if (!data) throw new Error('The order status is missing');
  Logger.write('updateJuspayStatus success', data);
  return {
    serverStatus: data.paymentStatus ? CHARGED : data.status || FAILED,
    displayErrorMessage: data.errorMessage,
    showErrorResponse: data.showErrorResponse,
    isTokenised: data.isTokenised,
  };
}

/**
 * Tells the server what the gateway says of an order, and learns how it really stands. A lost answer
 * is asked for again; only a payment that the bank has declined counts as failed without one.
 */
export async function updateJuspayStatus(event: GatewayEvent): Promise<Verdict> {
  for (let tries = 0; ; tries++) {
    try {
      return await ask(event);
    } catch (error) {
      Logger.write('updateJuspayStatus error', error);
      const gap = GAPS_MS[tries];
      if (!gap) return { serverStatus: isDeclined(event) ? FAILED : UNKNOWN };
      await sleep(gap);
    }
  }
}
