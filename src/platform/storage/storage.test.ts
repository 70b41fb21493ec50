/** @jest-environment jsdom */
import { storage } from './index.web';

const key = 'VQ.LANG.PREFS.KEY';

afterEach(() => jest.restoreAllMocks());

it.each([
  [
    'forbids pages to store anything',
    () =>
      jest.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
        throw new DOMException('Denied', 'SecurityError');
      }),
  ],
  [
    'has no room left',
    () => {
      window.localStorage.setItem(key, 'en');
      jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
        throw new DOMException('Full', 'QuotaExceededError');
      });
    },
  ],
])('remembers for the visit where the browser %s', async (_why, fail) => {
  fail();
  await storage.setItem(key, 'hi');
  expect(await storage.getItem(key)).toBe('hi');
  expect(await storage.getAllKeys()).toEqual([key]);
  await storage.multiRemove([key]);
  expect(await storage.getItem(key)).toBeNull();
  expect(await storage.getAllKeys()).toEqual([]);
});
