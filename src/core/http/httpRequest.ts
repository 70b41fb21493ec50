import axios, { type AxiosInstance, type AxiosResponse } from 'axios';
import axiosRetry, { exponentialDelay, isNetworkOrIdempotentRequestError } from 'axios-retry';
import { buildConfig } from '@/platform/build';
import {
  HEADER_APP_TYPE,
  REQUEST_HEADERS,
  REQUEST_TIMEOUT_ERROR_MESSAGE,
} from '../api/apiConstants';
import type { ApiError, ApiResponse, HttpRequest } from '../api/types';
import { BUNDLE_VERSION } from '../identity/bundleVersion';
import { DeviceData } from '../identity/deviceData';

const DEFAULT_TIMEOUT = 10_000;

const plainClient = axios.create();
const retryingClient = axios.create();
axiosRetry(retryingClient, {
  retries: 3,
  retryDelay: exponentialDelay,
  retryCondition: (error) =>
    error.config?.method?.toLowerCase() === 'get' && isNetworkOrIdempotentRequestError(error),
});

const isApiHost = (baseURL: string): boolean =>
  new URL(baseURL).origin === new URL(buildConfig.hosts.api).origin;

const headersFor = (baseURL: string, headers: HttpRequest['headers']) => ({
  ...(isApiHost(baseURL) ? DeviceData.getInstance().getDeviceInfo() : undefined),
  ...headers,
  [REQUEST_HEADERS.appType]: HEADER_APP_TYPE[buildConfig.FLAVOR],
  [REQUEST_HEADERS.bundleName]: BUNDLE_VERSION,
});

/** The reply's body if the server says that it did what was asked; its list of errors is thrown. */
function judge({ data: body, status }: AxiosResponse<unknown>): unknown {
  if (body === '' && status < 300) return {};
  if (typeof body !== 'object' || body === null) {
    throw new Error(`Unreadable reply with status ${status}`);
  }
  const verdict = (body as Partial<ApiResponse>).status;
  if (!verdict || verdict.success) return body;
  const errors: ApiError[] = Array.isArray(verdict.errors) ? verdict.errors : [];
  throw errors;
}

async function send(
  client: AxiosInstance,
  request: HttpRequest & { baseURL: string },
  signal: AbortSignal,
) {
  const { baseURL, url, method = 'get', params = {}, body, withCredentials = true } = request;
  return client.request<unknown>({
    url: baseURL + url,
    method,
    params,
    // A list becomes one parameter for each entry: userIds=1&userIds=2
    paramsSerializer: { indexes: null },
    headers: headersFor(baseURL, request.headers),
    ...(body && { data: body }),
    withCredentials,
    responseType: 'json',
    transitional: { silentJSONParsing: false },
    // Refusals come with 4xx as well, so the body tells how the request went.
    validateStatus: (status) => status < 500,
    signal,
  });
}

/**
 * Resolves with the reply's body. Rejects with the server's list of errors when it refused, with
 * an error whose message is "Network Error" when no answer came, and with the client's error for
 * a broken server or an unreadable reply.
 */
export async function httpRequest<Data = unknown>(
  request: HttpRequest,
): Promise<ApiResponse<Data>> {
  const { baseURL = `${buildConfig.hosts.api}/api`, timeout = DEFAULT_TIMEOUT, retry } = request;
  const cancellation = new AbortController();
  const timer = setTimeout(() => cancellation.abort(), retry ? 2 * timeout : timeout);
  try {
    const reply = await send(
      retry ? retryingClient : plainClient,
      { ...request, baseURL },
      cancellation.signal,
    );
    return judge(reply) as ApiResponse<Data>;
  } catch (failure) {
    throw cancellation.signal.aborted ? new Error(REQUEST_TIMEOUT_ERROR_MESSAGE) : failure;
  } finally {
    clearTimeout(timer);
  }
}
