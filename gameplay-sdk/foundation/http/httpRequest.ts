/*
 * Sends the SDK's requests through the shared `sendRequest`. The base address is settled first,
 * because `headersFor` decides by it whether the device and app headers go along.
 */
import { isSameHost, sendRequest } from '@/foundation/http/sendRequest';
import { ConfigController } from '../config/ConfigController';
import { ENDPOINT } from '../config/endpoints';
import { REQUEST_HEADERS } from '../constants/host';
import { DeviceData } from '../DeviceData';
import { getAppTypeForRequestHeaders } from '../utils/client';
import type { ApiResponse, HttpRequest } from './types';

let requestCount = 0;

/**
 * The count keeps ids apart when the same action is asked for twice within one millisecond:
 * `5:GET_REAL_GAMES:1`, then `5:GET_REAL_GAMES:2`.
 */
export function generateRequestId(action = ''): string {
  requestCount += 1;
  return `${Date.now()}:${action}:${requestCount}`;
}

/** Only the API host learns which device and app are asking. */
function headersFor(baseURL: string, { headers, action }: HttpRequest) {
  if (!isSameHost(baseURL, ENDPOINT.REST_API)) return headers;
  const device = DeviceData.getInstance();
  // Later entries win: a caller's header may replace a device's, but not the three set last.
  return {
    ...device.getDeviceInfo(),
    ...headers,
    [REQUEST_HEADERS.requestId]: generateRequestId(action),
    [REQUEST_HEADERS.appType]: getAppTypeForRequestHeaders(ConfigController.isCashApp()),
    [REQUEST_HEADERS.bundleName]: ConfigController.getAppBundleName() || device.getBuildNumber(),
  };
}

/** Settles as `sendRequest` does. */
export async function httpRequest<Data = unknown>(
  request: HttpRequest,
): Promise<ApiResponse<Data>> {
  const { baseURL = `${ENDPOINT.REST_API}/api` } = request;
  const headers = headersFor(baseURL, request);
  return sendRequest({ ...request, baseURL, headers, limitsAttempts: true });
}
