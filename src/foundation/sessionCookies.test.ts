import { readCookies } from '@/platform/cookies';
import { refuseRequests } from './http/sendRequest';
import { createSessionCookies } from './sessionCookies';

jest.mock('@/platform/cookies');
const cookies = jest.mocked(readCookies);

it('reads the session until it is known, and keeps what a later read does not find', async () => {
  const { session, read } = createSessionCookies(() => 'https://api.example');
  cookies.mockRejectedValueOnce(new Error('No cookies'));
  expect(await read('sessionId')).toBe('');
  cookies.mockResolvedValue({ 'zp-device-id': 'phone', 'zp-session-id': 'first' });
  expect(await read('sessionId')).toBe('first');
  cookies.mockResolvedValue({ 'zp-device-id': 'other' });
  expect(await read('sessionId')).toBe('first');
  expect(session.deviceId).toBe('phone');
  expect(await read()).toBe(session);
  expect(session).toEqual({ deviceId: 'other', sessionId: 'first' });
});

it("does not take up another player's session", async () => {
  const { read } = createSessionCookies(() => 'https://api.example');
  cookies.mockResolvedValue({ 'zp-session-id': 'first' });
  await read();
  refuseRequests('Another player has signed in here');
  cookies.mockResolvedValue({ 'zp-session-id': 'second' });
  expect(await read()).toMatchObject({ sessionId: 'first' });
});
