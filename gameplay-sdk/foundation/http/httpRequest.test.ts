import axios, {
  AxiosError,
  type AxiosResponse,
  CanceledError,
  type InternalAxiosRequestConfig,
} from 'axios';
import { ENDPOINT } from '../config/endpoints';

type Sent = InternalAxiosRequestConfig;
const network = jest.fn<Promise<AxiosResponse>, [Sent]>();
// The clients take over the defaults when the module is loaded.
axios.defaults.adapter = network;
const { httpRequest }: typeof import('./httpRequest') = require('./httpRequest');

const refusal = [{ code: '3300', message: 'no such table' }];

const answer = (status: number, body: unknown) => async (config: Sent) => {
  const reply = { status, data: JSON.stringify(body), statusText: '', headers: {}, config };
  if (config.validateStatus?.(status)) return reply;
  throw new AxiosError(`status ${status}`, AxiosError.ERR_BAD_RESPONSE, config, null, reply);
};

const silence = (config: Sent) =>
  new Promise<never>((_, reject) => {
    config.signal?.addEventListener?.('abort', () => reject(new CanceledError()));
  });

const lastSent = () => network.mock.lastCall?.[0] as Sent;

beforeEach(() => {
  network.mockReset().mockImplementation(answer(200, { status: { success: true }, data: 1 }));
});

it.each([
  ['the API host', undefined, true],
  ['the static host', ENDPOINT.STATIC_API, false],
  ['another port that begins the same', `${ENDPOINT.REST_API}1`, false],
])('tells who is asking: %s', async (_host, baseURL, expected) => {
  const headers = { 'zp-app-type': 'mine', wssUrl: 'ws://table' };
  await httpRequest({ url: '/x', baseURL, headers, action: 'GET_REAL_GAMES' });
  const sent = lastSent().headers;
  expect(sent.get('wssUrl')).toBe('ws://table');
  expect(sent.has('zp-sdk-version')).toBe(expected);
  expect(sent.has('x-request-id')).toBe(expected);
  expect(sent.get('zp-app-type')).toBe(expected ? 'PRACTICE_APP' : 'mine');
  if (expected) expect(sent.get('x-request-id')).toMatch(/^\d+:GET_REAL_GAMES:1$/);
});

it.each([
  ['a refusal', 404, { status: { success: false, errors: refusal } }, refusal],
  ['an error page', 404, { text: 'gone' }, expect.any(Error)],
  ['a broken server', 503, {}, expect.any(AxiosError)],
])('rejects: %s', async (_case, status, body, expected) => {
  network.mockImplementation(answer(status, body));
  await expect(httpRequest({ url: '/x' })).rejects.toEqual(expected);
});

it('takes a static file as it is', async () => {
  network.mockImplementation(answer(200, { data: { tips: [] } }));
  await expect(httpRequest({ url: '/x' })).resolves.toEqual({ data: { tips: [] } });
});

it.each([
  [false, 10_000],
  [true, 20_000],
])('gives up a silent server (retry %s) after %d ms', async (retry, timeout) => {
  jest.useFakeTimers();
  network.mockImplementation(silence);
  const outcome = httpRequest({ url: '/x', retry }).catch((error) => error.message);
  await jest.advanceTimersByTimeAsync(timeout - 1);
  expect(lastSent().signal?.aborted).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  await expect(outcome).resolves.toBe('Network Error');
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
