import { buildConfig } from '@/platform/build';
import { keepNoCopy } from '@/platform/replyCache';
import { readServerClock } from '../serverClock';
import { lineUp } from './lineUp';
import type { ApiError, ApiResponse, HttpRequest } from './types';

/** The message of a request that got no answer. */
export const NETWORK_ERROR_MESSAGE = 'Network Error';

/** The request is given up, though it may still arrive or be at work. */
export class SilentServerError extends Error {
  constructor() {
    super(NETWORK_ERROR_MESSAGE);
  }
}

const DEFAULT_TIMEOUT = 10_000;
const RETRIES = 3;
const FIRST_PAUSE_MS = 100;

type Addressed = HttpRequest & {
  baseURL: string;
  /** Gives up an attempt after `timeout`, so that a retrying call asks a silent server again. */
  limitsAttempts?: boolean;
};

interface Reply {
  status: number;
  text: string;
}

export const isSameHost = (one: string, other: string): boolean =>
  new URL(one).origin === new URL(other).origin;

function addressOf({ baseURL, url, params = {} }: Addressed): string {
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

function headersOf({ headers = {}, body }: Addressed): Headers {
  const all = new Headers({
    accept: 'application/json',
    ...(body && { 'content-type': 'application/json' }),
  });
  for (const [name, value] of Object.entries(headers)) all.set(name, value);
  // The platform names the boundary between the parts of a form.
  if (body instanceof FormData) all.delete('content-type');
  return all;
}

/**
 * Work that has not ended in time is cancelled, as it is when the whole that it belongs to is. Its time
 * runs from its turn on.
 */
async function withinTime<Result>(
  ms: number,
  turn: Promise<void>,
  work: (signal: AbortSignal) => Promise<Result>,
  whole?: AbortSignal,
): Promise<Result> {
  const cancellation = new AbortController();
  const cancel = () => cancellation.abort();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  void turn.then(() => {
    if (!isOver) timer = setTimeout(cancel, ms);
  });
  whole?.addEventListener('abort', cancel);
  try {
    return await work(cancellation.signal);
  } catch (failure) {
    throw cancellation.signal.aborted ? new SilentServerError() : failure;
  } finally {
    isOver = true;
    clearTimeout(timer);
    whole?.removeEventListener('abort', cancel);
  }
}

async function fetchReply(request: Addressed, signal: AbortSignal): Promise<Reply> {
  const { method = 'GET', baseURL, body, withCredentials = true } = request;
  const options = {
    method: method.toUpperCase(),
    headers: headersOf(request),
    body: body instanceof FormData ? body : body && JSON.stringify(body),
    credentials: withCredentials ? 'include' : 'omit',
    signal,
  } as const;
  // Other hosts give everybody the same, and may keep their answers for days.
  const isPersonal = isSameHost(baseURL, buildConfig.hosts.api);
  if (isPersonal) keepNoCopy(options);
  try {
    const askedAt = Date.now();
    const response = await fetch(addressOf(request), options);
    if (isPersonal) readServerClock(response.headers.get('date'), askedAt);
    return { status: response.status, text: await response.text() };
  } catch {
    throw new Error(NETWORK_ERROR_MESSAGE);
  }
}

async function send(request: Addressed, signal: AbortSignal): Promise<Reply> {
  const reply = await fetchReply(request, signal);
  // Refusals come with 4xx as well, so there the body tells how the request went.
  if (reply.status >= 500) throw new Error(`The server failed with status ${reply.status}`);
  return reply;
}

const pause = (ms: number, signal: AbortSignal): Promise<void> =>
  new Promise((resolve) => {
    const timer = setTimeout(resolve, ms);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });

async function sendAgain(
  request: Addressed,
  turn: Promise<void>,
  whole: AbortSignal,
): Promise<Reply> {
  const { method = 'GET', retry, timeout = DEFAULT_TIMEOUT, limitsAttempts } = request;
  const attempt = () =>
    limitsAttempts
      ? withinTime(timeout, turn, (signal) => send(request, signal), whole)
      : send(request, whole);
  let retriesLeft = retry && method.toUpperCase() === 'GET' ? RETRIES : 0;
  for (let wait = FIRST_PAUSE_MS; ; wait *= 2) {
    try {
      return await attempt();
    } catch (failure) {
      if (retriesLeft === 0 || whole.aborted) throw failure;
      retriesLeft -= 1;
      // Phones that lost the line together must not come back together.
      await pause(wait * (1 + Math.random() / 5), whole);
    }
  }
}

/** The reply's body if the server says that it did what was asked; its list of errors is thrown. */
function judge({ status, text }: Reply, { method = 'GET', acceptsText }: Addressed): unknown {
  if (text === '' && status < 300) return {};
  if (acceptsText && !/^\s*[{[]/.test(text)) return { data: text };
  const body: unknown = JSON.parse(text);
  if (typeof body !== 'object' || body === null) {
    throw new Error(`Unreadable reply with status ${status}`);
  }
  const verdict = (body as Partial<ApiResponse>).status;
  // Something before the server has turned it away: what it was to change is not done.
  if (!verdict && status >= 400 && method.toUpperCase() !== 'GET') {
    throw new Error(`No verdict came with status ${status}`);
  }
  if (!verdict || verdict.success) return body;
  const errors: ApiError[] = Array.isArray(verdict.errors) ? verdict.errors : [];
  throw errors;
}

let refusal: ApiError[] | undefined;

/** The session is another player's by now, and the API would do for them what this one asks for. */
export function refuseRequests(reason: string): void {
  refusal = [{ code: '401', message: reason }];
}

export const areRequestsRefused = (): boolean => refusal !== undefined;

/**
 * Resolves with the reply's body. Rejects with the server's list of errors when it refused, with an
 * error whose message is "Network Error" when no answer came, and with another error for a broken
 * server or an unreadable reply.
 */
export async function sendRequest<Data>(request: Addressed): Promise<ApiResponse<Data>> {
  const { baseURL, timeout = DEFAULT_TIMEOUT, retry } = request;
  if (refusal && isSameHost(baseURL, buildConfig.hosts.api)) throw refusal;
  const limit = retry ? 2 * timeout : timeout;
  const { turn, leave } = lineUp(new URL(baseURL).origin);
  let wasSilent = false;
  try {
    const reply = await withinTime(limit, turn, (signal) => sendAgain(request, turn, signal));
    return judge(reply, request) as ApiResponse<Data>;
  } catch (failure) {
    wasSilent = failure instanceof SilentServerError;
    throw failure;
  } finally {
    leave(wasSilent);
  }
}
