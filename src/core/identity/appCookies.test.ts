/*
 * Plays three states of the cookie store against one kept session: full, partly empty and failing.
 */
import { readCookies } from '@/platform/cookies';
import { AppCookieManager, AppCookies } from './appCookies';

jest.mock('@/platform/cookies');
const cookies = jest.mocked(readCookies);

it('reads the login afresh, keeps what is missing, and never fails', async () => {
  cookies.mockResolvedValue({ 'zp-session-id': 'first', 'zp-device-id': 'phone' });
  expect(await AppCookieManager('sessionId')).toBe('first');

  cookies.mockResolvedValue({ 'zp-session-id': 'second' });
  // A named value already held is answered from memory; the call without a name is what fetches
  // 'second'.
  expect(await AppCookieManager('sessionId')).toBe('first');
  expect(await AppCookieManager()).toEqual({ deviceId: 'phone', sessionId: 'second' });

  cookies.mockRejectedValue(new Error('no cookies'));
  expect(await AppCookieManager()).toBe(AppCookies);
  expect(AppCookies.sessionId).toBe('second');
});
