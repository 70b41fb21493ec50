/** @jest-environment jsdom */
import { onStoredElsewhere, storage } from './index.web';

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
    'has no storage',
    () => jest.spyOn(window, 'localStorage', 'get').mockReturnValue(null as never),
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

it('tells what another window stores under a key', () => {
  const listener = jest.fn();
  const stop = onStoredElsewhere('a', listener);
  const store = (name: string) =>
    window.dispatchEvent(new StorageEvent('storage', { key: name, newValue: '7' }));
  for (const name of ['a', 'b']) store(name);
  stop();
  store('a');
  expect(listener.mock.calls).toEqual([['7']]);
});
