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

  jest.mocked(httpRequest).mockRejectedValueOnce(new Error('Network Error'));
  await logoutUser();
  expect(restartScript).not.toHaveBeenCalled();
  expect(await storage.getAllKeys()).toEqual(expect.arrayContaining(keys));

  jest.mocked(httpRequest).mockResolvedValue({ data: {} });
  await logoutUser();
  expect(restartScript).toHaveBeenCalledTimes(1);
  expect(await storage.getAllKeys()).not.toEqual(
    expect.arrayContaining([expect.stringMatching(/REMIND/)]),
  );
});
