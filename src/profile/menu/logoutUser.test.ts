import { httpRequest } from '@/core/http/httpRequest';
import { restartScript } from '@/platform/app';
import { storage } from '@/platform/storage';
import { logoutUser } from './logoutUser';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/app');
jest.mock('@/platform/toast');

it('leaves the next player no reminders, but keeps them while the player stays', async () => {
  const keys = ['TOURNAMENTS_REMIND_ME_DETAILS', 'WOW_REMINDER'];
  for (const key of keys) await storage.setItem(key, '{}');

  const loseAnswer = () =>
    jest.mocked(httpRequest).mockRejectedValueOnce(new Error('Network Error'));
  loseAnswer().mockResolvedValueOnce({ data: { userId: 7 } });
  await logoutUser();
  expect(restartScript).not.toHaveBeenCalled();
  expect(await storage.getAllKeys()).toEqual(expect.arrayContaining(keys));

  loseAnswer().mockRejectedValueOnce([{ code: '401', message: 'There is no live session' }]);
  await logoutUser();
  expect(restartScript).toHaveBeenCalledTimes(1);
  expect(await storage.getAllKeys()).not.toEqual(
    expect.arrayContaining([expect.stringMatching(/REMIND/)]),
  );
});
