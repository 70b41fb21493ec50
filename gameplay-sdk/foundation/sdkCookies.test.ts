/*
 * Checks two things that must survive bad reads: the session taken from the cookies, and the
 * stored count of cash games. The cookie steps build on each other, so their order matters.
 */
import { readCookies } from '@/platform/cookies';
import { storage } from '@/platform/storage';
import { cashGamesPlayedCounter } from './cashGamesPlayed';
import { SDKCookieManager, SDKCookies } from './sdkCookies';

jest.mock('@/platform/cookies');
const cookies = jest.mocked(readCookies);

it('reads the session until it is known, and keeps what a later read does not find', async () => {
  cookies.mockRejectedValueOnce(new Error('No cookies'));
  expect(await SDKCookieManager('sessionId')).toBe('');
  cookies.mockResolvedValue({ 'zp-device-id': 'phone', 'zp-session-id': 'first' });
  expect(await SDKCookieManager('sessionId')).toBe('first');
  cookies.mockResolvedValue({ 'zp-device-id': 'other' });
  expect(await SDKCookieManager('sessionId')).toBe('first');
  // Still `phone`, though the cookie now says `other`: a known session is answered without taking
  // the cookies in. The call without a name below does take them in.
  expect(SDKCookies.deviceId).toBe('phone');
  expect(await SDKCookieManager()).toEqual({ deviceId: 'other', sessionId: 'first' });
});

it('counts cash games, also after the count has become unreadable', async () => {
  const { getCashGamesPlayed, incrementCashGamesPlayed } = cashGamesPlayedCounter;
  await incrementCashGamesPlayed();
  await incrementCashGamesPlayed();
  expect(await getCashGamesPlayed()).toBe('2');
  // An unreadable count starts over, so the next game makes 1.
  await storage.setItem('CASH_GAMES_PLAYED', 'NaN');
  await incrementCashGamesPlayed();
  expect(await getCashGamesPlayed()).toBe('1');
});
