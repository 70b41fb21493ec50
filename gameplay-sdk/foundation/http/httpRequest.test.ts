/*
 * Sends requests through a faked `fetch` and reads the headers that went out. The caller's own
 * `wssUrl` arrives at each address, while the SDK's headers are added, and replace the caller's
 * app type, only at the API host.
 */
import { ENDPOINT } from '../config/endpoints';
import { httpRequest } from './httpRequest';

const network = jest.fn(async (_address: string, _options: { headers: Headers }) => ({
  status: 200,
  headers: new Headers(),
  text: async () => '{"data":1}',
}));
global.fetch = network as unknown as typeof fetch;

it.each([
  ['the API host', undefined, true],
  ['the static host', ENDPOINT.STATIC_API, false],
  ['another port that begins the same', `${ENDPOINT.REST_API}1`, false],
])('tells who is asking: %s', async (_host, baseURL, expected) => {
  const headers = { 'zp-app-type': 'mine', wssUrl: 'ws://table' };
  await httpRequest({ url: '/x', baseURL, headers, action: 'GET_REAL_GAMES' });
  const sent = network.mock.lastCall?.[1].headers ?? new Headers();
  expect(sent.get('wssUrl')).toBe('ws://table');
  expect(sent.has('zp-sdk-version')).toBe(expected);
  expect(sent.has('x-request-id')).toBe(expected);
  expect(sent.get('zp-app-type')).toBe(expected ? 'PRACTICE_APP' : 'mine');
  // The count is 1 because only the first row draws an id.
  if (expected) expect(sent.get('x-request-id')).toMatch(/^\d+:GET_REAL_GAMES:1$/);
});
