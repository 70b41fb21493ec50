import { buildConfig } from '@/platform/build';
import { REQUEST_TIMEOUT_ERROR_MESSAGE } from '../api/firstError';
import { HEADER_APP_TYPE, REQUEST_HEADERS } from '../api/headers';
import type { ApiError, ApiResponse, HttpRequest } from '../api/types';
import { BUNDLE_VERSION } from '../identity/bundleVersion';
import { DeviceData } from '../identity/deviceData';

const DEFAULT_TIMEOUT = 10_000;
const RETRIES = 3;
const FIRST_PAUSE_MS = 100;

type Sent = HttpRequest & { baseURL: string };

const isApiHost = (baseURL: string): boolean =>
  new URL(baseURL).origin === new URL(buildConfig.hosts.api).origin;

function addressOf({ baseURL, url, params = {} }: Sent): string {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(params)) {
    // A list becomes one parameter for each entry: userIds=1&userIds=2
    for (const one of Array.isArray(value) ? value : [value]) {
      if (one !== undefined && one !== null) query.append(name, String(one));
    }
  }
  const text = query.toString();
  return baseURL + url + (text && `?${text}`);
}

function headersOf({ baseURL, headers, body }: Sent): Headers {
  const all = new Headers({
    accept: 'application/json',
    ...(body && { 'content-type': 'application/json' }),
  });
  const own = {
    ...(isApiHost(baseURL) ? DeviceData.getInstance().getDeviceInfo() : undefined),
    ...headers,
    [REQUEST_HEADERS.appType]: HEADER_APP_TYPE[buildConfig.FLAVOR],
    [REQUEST_HEADERS.bundleName]: BUNDLE_VERSION,
  };
  for (const [name, value] of Object.entries(own)) all.set(name, value);
  // The platform names the boundary between the parts of a form.
  if (body instanceof FormData) all.delete('content-type');
  return all;
}

const orNetworkError = <Result>(answer: Promise<Result>): Promise<Result> =>
  answer.catch(() => {
    throw new Error(REQUEST_TIMEOUT_ERROR_MESSAGE);
  });

async function send(request: Sent, signal: AbortSignal): Promise<Response> {
  const { method = 'GET', body, withCredentials = true } = request;
  const answer = fetch(addressOf(request), {
    method: method.toUpperCase(),
    headers: headersOf(request),
    body: body instanceof FormData ? body : body && JSON.stringify(body),
    credentials: withCredentials ? 'include' : 'omit',
    signal,
  });
  const response = await orNetworkError(answer);
  // Refusals come with 4xx as well, so there the body tells how the request went.
  if (response.status >= 500) throw new Error(`The server failed with status ${response.status}`);
  return response;
}

const pause = (ms: number, signal: AbortSignal): Promise<void> =>
  new Promise((resolve) => {
    const timer = setTimeout(resolve, ms);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });

async function sendAgain(request: Sent, signal: AbortSignal): Promise<Response> {
  const { method = 'GET', retry } = request;
  let retriesLeft = retry && method.toUpperCase() === 'GET' ? RETRIES : 0;
  for (let wait = FIRST_PAUSE_MS; ; wait *= 2) {
    try {
      return await send(request, signal);
    } catch (failure) {
      if (retriesLeft === 0 || signal.aborted) throw failure;
      retriesLeft -= 1;
      // Phones that lost the line together must not come back together.
      await pause(wait * (1 + Math.random() / 5), signal);
    }
  }
}

/** The reply's body if the server says that it did what was asked; its list of errors is thrown. */
function judge(text: string, status: number): unknown {
  if (text === '' && status < 300) return {};
  const body: unknown = JSON.parse(text);
  if (typeof body !== 'object' || body === null) {
    throw new Error(`Unreadable reply with status ${status}`);
  }
  const verdict = (body as Partial<ApiResponse>).status;
  if (!verdict || verdict.success) return body;
  const errors: ApiError[] = Array.isArray(verdict.errors) ? verdict.errors : [];
  throw errors;
}

/**
 * Resolves with the reply's body. Rejects with the server's list of errors when it refused, with an
 * error whose message is "Network Error" when no answer came, and with another error for a broken
 * server or an unreadable reply.
 */
export async function httpRequest<Data = unknown>(
  request: HttpRequest,
): Promise<ApiResponse<Data>> {
  const { baseURL = `${buildConfig.hosts.api}/api`, timeout = DEFAULT_TIMEOUT, retry } = request;
  const cancellation = new AbortController();
  const timer = setTimeout(() => cancellation.abort(), retry ? 2 * timeout : timeout);
  try {
    const response = await sendAgain({ ...request, baseURL }, cancellation.signal);
    return judge(await orNetworkError(response.text()), response.status) as ApiResponse<Data>;
  } catch (failure) {
    throw cancellation.signal.aborted ? new Error(REQUEST_TIMEOUT_ERROR_MESSAGE) : failure;
  } finally {
    clearTimeout(timer);
  }
}
