/*
 * Checks which headers leave with a request, by putting a recorder in the place of fetch and
 * reading back its last call. The device headers are fixed by a spy on the shared DeviceData, so
 * no device is read. Request names come from a counter, which makes them differ without chance.
 */
import { DeviceData } from '../identity/DeviceData';
import { httpRequest } from './httpRequest';

/**
 * Jest lifts the mock factory above the imports and lets it use outer variables only if their
 * names begin with mock.
 */
let mockNames = 0;
jest.mock('@/platform/random/generateNanoId', () => ({
  generateNanoId: () => `request ${++mockNames}`,
}));

const network = jest.fn(async (..._sent: [address: string, options: { headers: Headers }]) => ({
  status: 200,
  headers: new Headers(),
  text: async () => '{"data":1}',
}));
global.fetch = network as unknown as typeof fetch;

const api = 'http://localhost:4001';

const lastSent = () => {
  const [address, options] = network.mock.lastCall ?? [];
  return { address, ...options, headers: options?.headers ?? new Headers() };
};

beforeEach(() => {
  jest.spyOn(DeviceData.getInstance(), 'getDeviceInfo').mockReturnValue({
    'zp-android-version': '14',
    'zp-device-id': 'device',
    'zp-device-name': 'Brand Model',
    'zp-android-id': 'android',
    'zp-wifi-mac': 'mac',
    'zp-app-version-name': '1.0',
  });
});

// The last two rows catch a comparison by mere text: port 40011 begins with 4001, and the fourth
// address carries the API host in its query, yet neither is that host.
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
  // Caller headers are spread after the device headers and before the app's own, and the later
  // entry wins.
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

it('gives what changes something a name, by which the server knows its repetition', async () => {
  const nameOf = async (request: object) => {
    await httpRequest({ url: '/withdraw', method: 'POST', ...request });
    return lastSent().headers.get('zp-request-id');
  };
  const first = await nameOf({});
  expect(first).toBeTruthy();
  expect(await nameOf({})).not.toBe(first);
  // A name is generated here too, but the caller's headers are spread after it and replace it.
  expect(await nameOf({ headers: { 'zp-request-id': 'again' } })).toBe('again');
});
