/*
 * Checks over real HTTP what the hosts have in common: leave for pages of other origins, the moved
 * clock, the form of errors and the switches that disturb a path. `turn` sets a switch through the
 * page host, and the requests after it use up its `times`. One sandbox serves all tests, so each
 * test has to use up the switches it sets, and a clock once moved stays moved for the tests that
 * follow.
 */
import { once } from 'node:events';
import { get } from 'node:http';
import { startTestSandbox, type TestSandbox } from '../testing';

let sandbox: TestSandbox;
beforeAll(async () => {
  sandbox = await startTestSandbox();
});
afterAll(() => sandbox.stop());

/**
 * The reply is not checked here, so a switch that was not accepted shows only in what the test
 * expects afterwards.
 */
const turn = (name: string, values: object) =>
  fetch(`${sandbox.urls.page}/switches/${name}`, { method: 'POST', body: JSON.stringify(values) });

test.each(['api', 'static', 'cdn', 'log', 'location', 'services'] as const)(
  'the %s host lets a page of the app ask with its cookies and headers',
  async (host) => {
    const wanted = 'zp-app-type,zp-app-bundle-name,x-request-id';
    // This is the preflight that a browser sends before such a request; Node's fetch sends none,
    // so the test writes it by hand.
    const { headers } = await fetch(`${sandbox.urls[host]}/api/user/summary`, {
      method: 'OPTIONS',
      headers: { origin: sandbox.urls.app, 'access-control-request-headers': wanted },
    });
    expect(headers.get('access-control-allow-origin')).toBe(sandbox.urls.app);
    expect(headers.get('access-control-allow-credentials')).toBe('true');
    expect(headers.get('access-control-allow-headers')).toBe(wanted);
  },
);

test('a page of the app may read the time of the servers, whose clock is moved', async () => {
  // One day in milliseconds, far more than the tolerance below, so an unmoved `date` header would
  // fail the test.
  sandbox.world.clock.move(86_400_000);
  const { headers } = await fetch(`${sandbox.urls.api}/api/user/session`, {
    headers: { origin: sandbox.urls.app },
  });
  // A page of another origin can read `date` only when the server exposes it by name.
  expect(headers.get('access-control-expose-headers')).toBe('date');
  const difference = Date.parse(headers.get('date') ?? '') - sandbox.world.clock.now();
  expect(Math.abs(difference)).toBeLessThan(10_000);
});

test('a page from elsewhere gets no leave to read', async () => {
  const { headers } = await fetch(`${sandbox.urls.api}/api/user/session`, {
    headers: { origin: 'http://localhost.example.com' },
  });
  expect(headers.has('access-control-allow-origin')).toBe(false);
});

test.each([
  ['opens the page', 'GET', '/', 200],
  ['signs nobody in', 'GET', '/sign-in?mobile=9000000001', 403],
  ['turns no switch', 'POST', '/switches/clock', 403],
])('another website %s', async (_what, method, path, status) => {
  // Browsers set this header themselves to tell where a request comes from; here the test plays
  // the browser.
  const headers = { 'sec-fetch-site': 'cross-site' };
  const reply = await fetch(sandbox.urls.page + path, { method, headers, redirect: 'manual' });
  expect(reply.status).toBe(status);
});

test('the page leads from its number to the name that the cookies belong to', async () => {
  // The fetch standard does not let callers set `host`, which `get` allows. It also leaves
  // redirects alone, so the first reply can be examined.
  const question = get(sandbox.urls.page, { headers: { host: '127.0.0.1' } });
  const [{ headers }] = await once(question, 'response');
  expect(headers.location).toBe(sandbox.urls.page);
});

// The first four fail at the level of HTTP and carry its status. A wrong field is refused inside
// the envelope, and the status stays 200.
test.each([
  ['an unknown path', 'GET', '/api/nothing', undefined, 404],
  ['no session', 'GET', '/api/user/summary', undefined, 401],
  ['broken JSON', 'POST', '/api/user/checkStatus', '{"mobile":', 400],
  ['a list for a record', 'POST', '/api/user/checkStatus', '[]', 400],
  ['a wrong field', 'POST', '/api/user/checkStatus', '{"mobile":{}}', 200],
])('%s gets an error in the usual form', async (_why, method, path, body, status) => {
  const reply = await fetch(sandbox.urls.api + path, { method, body });
  expect(reply.status).toBe(status);
  expect(await reply.json()).toEqual({
    status: {
      success: false,
      errors: [expect.objectContaining({ code: expect.any(String), message: expect.any(String) })],
    },
    data: null,
  });
});

test.each(['static', 'location'] as const)(
  'the %s host refuses a path that cannot be read',
  async (host) => {
    // `%zz` is no valid escape, yet fetch sends it on unchanged, so the host itself has to cope
    // with it.
    const reply = await fetch(`${sandbox.urls[host]}/gresso/%zz`, {
      method: 'POST',
      body: '{"feature":"x"}',
    });
    expect(reply.status).toBe(400);
  },
);

test('a path fails as often as it was told to, then answers again', async () => {
  const path = '/papi/ping-pong';
  const ask = async () => (await fetch(sandbox.urls.cdn + path)).status;
  await turn('fail', { path, times: 2, status: 503 });
  // The array awaits its entries one after the other, so the two failures are used up before the
  // third request.
  expect([await ask(), await ask(), await ask()]).toEqual([503, 503, 200]);
});

test('a path can refuse with a code of the server, break the line, or answer late', async () => {
  const url = `${sandbox.urls.api}/api/user/session`;
  await turn('fail', { path: '/api/user/session', times: 1, code: '2039' });
  const refusal = await (await fetch(url)).json();
  expect(refusal.status.errors[0].code).toBe('2039');

  await turn('drop', { path: '/api/*', times: 1 });
  // A broken line gives no reply at all, so fetch rejects instead of returning an error status.
  await expect(fetch(url)).rejects.toThrow();

  await turn('lose-answer', { path: '/papi/ping-pong', times: 1 });
  await expect(fetch(`${sandbox.urls.cdn}/papi/ping-pong`)).rejects.toThrow();

  await turn('delay', { path: '/api/*', times: 1, ms: 120 });
  // Measured with the real clock, since the sandbox's own can be moved.
  const began = Date.now();
  await fetch(url);
  // One millisecond less than the delay leaves room for the rounding of timers.
  expect(Date.now() - began).toBeGreaterThanOrEqual(119);
});
