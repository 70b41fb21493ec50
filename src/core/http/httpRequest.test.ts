import { DeviceData } from '../identity/deviceData';
import { httpRequest } from './httpRequest';

type Reply = Pick<Response, 'status' | 'text'>;
type Sent = [address: string, options: RequestInit & { headers: Headers }];
const network = jest.fn<Promise<Reply>, Sent>();
global.fetch = network as unknown as typeof fetch;

const api = 'http://localhost:4001';
const refusal = [{ code: '2039', message: 'blocked' }];

const answer = (status: number, body: unknown) => async () => ({
  status,
  text: async () => (typeof body === 'string' ? body : JSON.stringify(body)),
});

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
  jest.spyOn(DeviceData.getInstance(), 'getDeviceInfo').mockReturnValue({
    'zp-android-version': '14',
    'zp-device-id': 'device',
    'zp-device-name': 'Brand Model',
    'zp-android-id': 'android',
    'zp-wifi-mac': 'mac',
    'zp-app-version-name': '1.0',
  });
});

it.each([
  ['the API by default', {}, true],
  ['the API host itself', { baseURL: api }, true],
  ['another port that begins the same', { baseURL: `${api}1` }, false],
  ['a page that names the API host', { baseURL: `http://elsewhere?next=${api}` }, false],
])('device headers: %s', async (_who, request, expected) => {
  await httpRequest({ url: '/x', ...request });
  expect(lastSent().headers.has('zp-device-id')).toBe(expected);
  expect(lastSent().headers.get('zp-app-type')).toBe('CASH_APP');
  expect(lastSent().headers.get('zp-app-bundle-name')).toBe('454');
});

it('lets a caller replace device headers, but not what names the app', async () => {
  const headers = { 'zp-device-id': 'fresh', 'zp-app-type': 'other' };
  await httpRequest({ url: '/login', method: 'POST', headers });
  expect(lastSent().headers.get('zp-device-id')).toBe('fresh');
  expect(lastSent().headers.get('zp-app-type')).toBe('CASH_APP');
  expect(lastSent()).toMatchObject({
    address: `${api}/api/login`,
    method: 'POST',
    credentials: 'include',
    body: undefined,
  });
});

it.each([
  ['success', 200, { status: { success: true }, data: 1 }, { data: 1 }],
  ['a static file', 200, { key: 'text' }, { key: 'text' }],
  ['a 4xx without a verdict', 404, { data: 2 }, { data: 2 }],
  ['an empty reply', 200, '', {}],
])('resolves with the body: %s', async (_case, status, body, expected) => {
  network.mockImplementation(answer(status, body));
  await expect(httpRequest({ url: '/x' })).resolves.toMatchObject(expected);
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
  await expect(httpRequest({ url: '/x' })).rejects.toMatchObject(expected);
});

describe('without an answer', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it.each([
    ['plain', {}, 10_000],
    ['retrying', { retry: true }, 20_000],
    ['short', { timeout: 1500, retry: true }, 3000],
  ])('a %s call ends as a network error in time', async (_kind, request, limit) => {
    network.mockImplementation(silence);
    const settled = jest.fn();
    const call = httpRequest({ url: '/x', ...request }).catch(settled);
    await jest.advanceTimersByTimeAsync(limit - 1);
    expect(settled).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    await call;
    expect(settled).toHaveBeenCalledWith(expect.objectContaining({ message: 'Network Error' }));
    expect(jest.getTimerCount()).toBe(0);
  });

  it.each([
    ['GET', 4],
    ['POST', 1],
  ] as const)('a retrying %s is sent %d time(s)', async (method, times) => {
    network.mockImplementation(noConnection);
    const call = httpRequest({ url: '/x', method, retry: true }).catch((error) => error);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await call).toMatchObject({ message: 'Network Error' });
    expect(network).toHaveBeenCalledTimes(times);
  });
});

it('sends a list as one parameter for each entry', async () => {
  await httpRequest({ url: '/playerProfile', params: { userIds: [1, 2], absent: undefined } });
  expect(lastSent().address).toBe(`${api}/api/playerProfile?userIds=1&userIds=2`);
});

it('sends records as JSON, and leaves the type of a form to the platform', async () => {
  await httpRequest({ url: '/x', method: 'POST', body: { mobile: '9000000001' } });
  expect(lastSent().body).toBe('{"mobile":"9000000001"}');
  expect(lastSent().headers.get('content-type')).toBe('application/json');
  const headers = { 'Content-Type': 'multipart/form-data' };
  await httpRequest({ url: '/x', method: 'POST', body: new FormData(), headers });
  expect(lastSent().headers.has('content-type')).toBe(false);
});
