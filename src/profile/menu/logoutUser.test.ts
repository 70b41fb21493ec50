/*
 * Runs `logoutUser` twice with a logout request that fails, first while the session is still alive
 * and then when it is gone. The second run uses the keys stored for the first, so it relies on
 * that one having cleared nothing.
 */
import { httpRequest } from '@/core/http/httpRequest';
import { restartScript } from '@/platform/app';
import { forgetCookies } from '@/platform/cookies';
import { forgetDocuments } from '@/platform/files';
import { storage } from '@/platform/storage';
import { logoutUser } from './logoutUser';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/app');
jest.mock('@/platform/cookies');
jest.mock('@/platform/files');
jest.mock('@/platform/toast');

it('leaves nothing to the next player, whatever fails, but keeps it while the player stays', async () => {
  const identity = [forgetCookies, forgetDocuments].map((forget) => jest.mocked(forget));
  // Both clean-ups are refused throughout, so the restart checked at the end happens in spite of
  // their failure.
  for (const forget of identity) forget.mockRejectedValue(new Error('The phone refuses'));
  const keys = [
    'TOURNAMENTS_REMIND_ME_DETAILS',
    'WOW_REMINDER',
    'ownAudioEnabled',
    'ownVideoEnabled',
  ];
  for (const key of keys) await storage.setItem(key, '{}');

  const loseAnswer = () =>
    jest.mocked(httpRequest).mockRejectedValueOnce(new Error('Network Error'));
  // The logout gets no answer and the check of the session then finds a user, so the player counts
  // as still logged in.
  loseAnswer().mockResolvedValueOnce({ data: { userId: 7 } });
  await logoutUser();
  expect(restartScript).not.toHaveBeenCalled();
  expect(await storage.getAllKeys()).toEqual(expect.arrayContaining(keys));
  for (const forget of identity) expect(forget).not.toHaveBeenCalled();

  // This time the check is answered with a 401, which counts as a session that has ended.
  loseAnswer().mockRejectedValueOnce([{ code: '401', message: 'There is no live session' }]);
  await logoutUser();
  expect(restartScript).toHaveBeenCalledTimes(1);
  const left = await storage.getAllKeys();
  expect(keys.filter((key) => left.includes(key))).toEqual([]);
  for (const forget of identity) expect(forget).toHaveBeenCalledTimes(1);
});
