/*
 * Runs sendRequest with a jest mock in place of fetch, and checks what it resolves or rejects with
 * and what it hands to fetch. A successful reply is set before each test; a test that needs
 * another puts its own function in the mock, and lastSent reads back the newest call. Timeouts,
 * pauses and turns at a host are tested on fake timers.
 */
import { serverNow } from '../serverClock';
import { sendRequest } from './sendRequest';

type Reply = Pick<Response, 'status' | 'headers' | 'text'>;
type Sent = [address: string, options: RequestInit & { headers: Headers }];
const network = jest.fn<Promise<Reply>, Sent>();
global.fetch = network as unknown as typeof fetch;

const baseURL = 'http://localhost:4001/api';
const refusal = [{ code: '2039', message: 'blocked' }];

/**
 * A string goes out as it is, so that an empty text, a page or the text null reaches the parser;
 * other bodies become JSON first. The fixed date is what the server clock is set by.
 */
const answer = (status: number, body: unknown) => async () => ({
  status,
  headers: new Headers({ date: 'Fri, 25 Dec 2026 12:00:00 GMT' }),
  text: async () => (typeof body === 'string' ? body : JSON.stringify(body)),
});

/**
 * Stays pending until the signal is aborted, as a fetch to a silent server does. It hears only an
 * abort that comes after the call.
 */
const silence = (...[, { signal }]: Sent) =>
  new Promise<never>((_, reject) => {
    signal?.addEventListener('abort', () => reject(new Error('aborted')));
  });

const noConnection = async () => {
  throw new TypeError('Failed to fetch');
};

const lastSent = () => {
  const [address, options] = network.mock.lastCall as Sent;
  return { address, ...options };
};

beforeEach(() => {
  network.mockReset().mockImplementation(answer(200, { status: { success: true }, data: 1 }));
});

it.each([
  ['success', 200, { status: { success: true }, data: 1 }, { data: 1 }],
  ['a static file', 200, { key: 'text' }, { key: 'text' }],
  ['a 4xx without a verdict', 404, { data: 2 }, { data: 2 }],
  ['an empty reply', 200, '', {}],
])('resolves with the body: %s', async (_case, status, body, expected) => {
  network.mockImplementation(answer(status, body));
  await expect(sendRequest({ baseURL, url: '/x' })).resolves.toMatchObject(expected);
});

it.each([
  ['a refusal', 404, { status: { success: false, errors: refusal } }, refusal],
  ['a refusal without reasons', 200, { status: { success: false } }, []],
  [
    'a broken server',
    500,
    { status: { success: true } },
    { message: expect.stringContaining('500') },
  ],
  ['a page in place of JSON', 404, '<html>Not found</html>', expect.any(Error)],
  ['a JSON null', 200, 'null', expect.any(Error)],
])('rejects: %s', async (_case, status, body, expected) => {
  network.mockImplementation(answer(status, body));
  await expect(sendRequest({ baseURL, url: '/x' })).rejects.toMatchObject(expected);
});

// The body carries no verdict. For a GET that would pass, as the 404 above does; a POST with a
// status from 400 on must reject, or the caller would take the change for made.
it('takes no change for done that a gateway has turned away', async () => {
  network.mockImplementation(answer(429, { message: 'Too many requests' }));
  await expect(sendRequest({ baseURL, url: '/x', method: 'POST' })).rejects.toBeInstanceOf(Error);
});

describe('without an answer', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // A retrying call gets twice its timeout for the whole: 2 * 1500 = 3000. With limitsAttempts the
  // first attempt ends at 1500, and the second starts 100 to 120 ms later and would last beyond
  // 3000, so the limit of the whole cuts it off.
  it.each([
    ['plain', {}, 10_000],
    ['retrying', { retry: true }, 20_000],
    ['short', { timeout: 1500, retry: true }, 3000],
    ['often retrying', { timeout: 1500, retry: true, limitsAttempts: true }, 3000],
  ])('a %s call ends as a network error in time', async (_kind, request, limit) => {
    network.mockImplementation(silence);
    const settled = jest.fn();
    const call = sendRequest({ baseURL, url: '/x', ...request }).catch(settled);
    await jest.advanceTimersByTimeAsync(limit - 1);
    expect(settled).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    await call;
    expect(settled).toHaveBeenCalledWith(expect.objectContaining({ message: 'Network Error' }));
    expect(jest.getTimerCount()).toBe(0);
  });

  it('a call’s time does not run while earlier ones to the same host hold it up', async () => {
    const answers: (() => void)[] = [];
    network.mockImplementation(
      (...sent) =>
        new Promise((resolve, reject) => {
          answers.push(() => resolve(answer(200, {})()));
          silence(...sent).catch(reject);
        }),
    );
    const settled = jest.fn();
    const send = () => sendRequest({ baseURL, url: '/x' }).then(() => settled('ok'), settled);
    // fetch is called seven times at once, so answers follows the order of the calls. The sixth
    // and seventh get their turn only when the first five end at 9000, and their 10 000 ms run to
    // 19 000. Counted from the sending, both would have failed at 10 000.
    for (let call = 0; call < 7; call++) void send();
    await jest.advanceTimersByTimeAsync(9000);
    for (const reply of answers.slice(0, 5)) reply();
    await jest.advanceTimersByTimeAsync(9000);
    expect(settled.mock.calls).toEqual(Array(5).fill(['ok']));
    answers[5]?.();
    await jest.advanceTimersByTimeAsync(1000);
    expect(settled).toHaveBeenCalledTimes(7);
    expect(settled).toHaveBeenLastCalledWith(expect.any(Error));
  });

  it('a host that is gone keeps nobody waiting for their turn', async () => {
    network.mockImplementation(silence);
    const settled = jest.fn();
    // If each group of five had to time out before the next got its turn, thirty calls would take
    // 6 * 10 = 60 s; here they must be over in 20.
    for (let call = 0; call < 30; call++) void sendRequest({ baseURL, url: '/x' }).catch(settled);
    await jest.advanceTimersByTimeAsync(20_000);
    expect(settled).toHaveBeenCalledTimes(30);
  });

  it('a retrying call that limits its attempts asks a silent server again', async () => {
    network.mockImplementationOnce(silence);
    const call = sendRequest({ baseURL, url: '/x', retry: true, limitsAttempts: true });
    // This covers 10 000 ms for the first attempt and at most 120 ms of pause; the second attempt
    // gets the reply set in beforeEach.
    await jest.advanceTimersByTimeAsync(10_200);
    await expect(call).resolves.toMatchObject({ data: 1 });
  });

  // A GET is sent once and then three times more, after pauses of about 100, 200 and 400 ms; a
  // POST is not repeated even when it asks for retry.
  it.each([
    ['GET', 4],
    ['POST', 1],
  ] as const)('a retrying %s is sent %d time(s)', async (method, times) => {
    network.mockImplementation(noConnection);
    const call = sendRequest({ baseURL, url: '/x', method, retry: true }).catch((error) => error);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await call).toMatchObject({ message: 'Network Error' });
    expect(network).toHaveBeenCalledTimes(times);
  });
});

it('takes a text where one is expected', async () => {
  network.mockImplementation(answer(200, 'pong'));
  await expect(sendRequest({ baseURL, url: '/x', acceptsText: true })).resolves.toEqual({
    data: 'pong',
  });
});

it('sends a list as one parameter for each entry', async () => {
  await sendRequest({
    baseURL,
    url: '/playerProfile',
    params: { userIds: [1, 2], absent: undefined },
  });
  expect(lastSent().address).toBe(`${baseURL}/playerProfile?userIds=1&userIds=2`);
});

it('sends records as JSON, and leaves the type of a form to the platform', async () => {
  await sendRequest({ baseURL, url: '/x', method: 'POST', body: { mobile: '9000000001' } });
  expect(lastSent().body).toBe('{"mobile":"9000000001"}');
  expect(lastSent().headers.get('content-type')).toBe('application/json');
  const headers = { 'Content-Type': 'multipart/form-data' };
  // Even a type that the caller sets is removed, since it would lack the boundary that separates
  // the parts of the form.
  await sendRequest({ baseURL, url: '/x', method: 'POST', body: new FormData(), headers });
  expect(lastSent().headers.has('content-type')).toBe(false);
});

it('leaves no personal reply in the phone’s files, but those that everybody gets', async () => {
  const orders = () => lastSent().headers.get('cache-control');
  await sendRequest({ baseURL, url: '/user/kyc' });
  expect(orders()).toBe('no-store');
  await sendRequest({ baseURL: 'http://localhost:4002', url: '/locales/en.json' });
  expect(orders()).toBeNull();
});

it('tells the time by the API, not by hosts whose answers may be old', async () => {
  jest.useFakeTimers({ now: Date.UTC(2030, 0) });
  const time = () => new Date(serverNow()).toISOString().slice(0, 'YYYY-MM-DDTHH'.length);
  await sendRequest({ baseURL, url: '/x' });
  expect(time()).toBe('2026-12-25T12');
  // The second host sends the same date of 12:00. Were it read, the time would fall back to 12
  // instead of going on to 13.
  jest.advanceTimersByTime(3_600_000);
  await sendRequest({ baseURL: 'http://localhost:4002', url: '/x' });
  expect(time()).toBe('2026-12-25T13');
  jest.useRealTimers();
});
