import axios, { type AxiosInstance, type AxiosResponse } from 'axios';
import axiosRetry, { exponentialDelay, isNetworkOrIdempotentRequestError } from 'axios-retry';
import { ConfigController } from '../config/ConfigController';
import { ENDPOINT } from '../config/endpoints';
import { REQUEST_HEADERS } from '../constants/host';
import { REQUEST_NETWORK_ERROR_MESSAGE } from '../constants/serverCodes';
import { DeviceData } from '../deviceData';
import { getAppTypeForRequestHeaders } from '../utils/client';
import type { ApiResponse, HttpRequest } from './types';

const defaultTimeout = 10_000;

const plainClient = axios.create();
const retryingClient = axios.create();
axiosRetry(retryingClient, {
  retries: 3,
  retryDelay: exponentialDelay,
  shouldResetTimeout: true,
  retryCondition: (error) =>
    error.config?.method?.toLowerCase() === 'get' &&
    (error.code === 'ECONNABORTED' || isNetworkOrIdempotentRequestError(error)),
});

let requestCount = 0;

export function generateRequestId(action = ''): string {
  requestCount += 1;
  return `${Date.now()}:${action}:${requestCount}`;
}

const isApiHost = (baseURL: string): boolean =>
  new URL(baseURL).origin === new URL(ENDPOINT.REST_API).origin;

/** Only the API host learns which device and app are asking. */
function headersFor(baseURL: string, { headers, action }: HttpRequest) {
  if (!isApiHost(baseURL)) return headers;
  const device = DeviceData.getInstance();
  return {
    ...device.getDeviceInfo(),
    ...headers,
    [REQUEST_HEADERS.requestId]: generateRequestId(action),
    [REQUEST_HEADERS.appType]: getAppTypeForRequestHeaders(ConfigController.isCashApp()),
    [REQUEST_HEADERS.bundleName]: ConfigController.getAppBundleName() || device.getBuildNumber(),
  };
}

/** The reply's body if the server did what was asked; its list of errors is thrown. */
function judge({ data: body, status }: AxiosResponse<unknown>): unknown {
  const verdict = (body as Partial<ApiResponse> | null)?.status;
  if (verdict) {
    if (verdict.success) return body;
    throw Array.isArray(verdict.errors) ? verdict.errors : [];
  }
  // An error page has no verdict, and neither has a static file.
  if (status >= 400 || body === null || body === undefined) {
    throw new Error(`Unusable reply with status ${status}`);
  }
  return body;
}

function send(client: AxiosInstance, request: HttpRequest, signal: AbortSignal) {
  const { baseURL = `${ENDPOINT.REST_API}/api`, url, method = 'get', params = {} } = request;
  return client.request<unknown>({
    baseURL,
    url,
    method,
    params,
    headers: headersFor(baseURL, request),
    withCredentials: request.withCredentials ?? true,
    responseType: request.responseType ?? 'json',
    // A refusal comes with 4xx as well, so the body tells how the request went.
    validateStatus: (status) => status < 500,
    signal,
    ...(request.retry && { timeout: request.timeout ?? defaultTimeout }),
    ...(request.body && { data: request.body }),
  });
}

/**
 * Resolves with the reply's body. Rejects with the server's list of errors when it refused, with
 * an error whose message is "Network Error" when no answer came in time, and otherwise with the
 * client's error.
 */
export async function httpRequest<Data = unknown>(
  request: HttpRequest,
): Promise<ApiResponse<Data>> {
  const { retry, timeout = defaultTimeout } = request;
  const cancellation = new AbortController();
  const timer = setTimeout(() => cancellation.abort(), retry ? 2 * timeout : timeout);
  try {
    const client = retry ? retryingClient : plainClient;
    return judge(await send(client, request, cancellation.signal)) as ApiResponse<Data>;
  } catch (failure) {
    throw cancellation.signal.aborted ? new Error(REQUEST_NETWORK_ERROR_MESSAGE) : failure;
  } finally {
    clearTimeout(timer);
  }
}
