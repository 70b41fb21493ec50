/** @jest-environment jsdom */
import { storage } from './index.web';

it('remembers for the visit where the browser forbids pages to store anything', async () => {
  jest.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
    throw new DOMException('Denied', 'SecurityError');
  });
  await storage.setItem('VQ.LANG.PREFS.KEY', 'hi');
  expect(await storage.getItem('VQ.LANG.PREFS.KEY')).toBe('hi');
  await storage.multiRemove(['VQ.LANG.PREFS.KEY']);
  expect(await storage.getAllKeys()).toEqual([]);
});
