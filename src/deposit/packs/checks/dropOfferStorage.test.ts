/*
 * Plays visits against a fake clock and the real storage module, to show how the daily and the
 * total limit work together.
 */
import { storage } from '@/platform/storage';
import {
  canShowAddCashDropOfferAS,
  incrementAddCashDropOfferShownCountAS,
} from './dropOfferStorage';

const day = 24 * 3_600_000;

beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2027, 0, 4, 23) }));
afterEach(async () => {
  jest.useRealTimers();
  // The stored day and count would otherwise carry over into the next test.
  await storage.multiRemove(await storage.getAllKeys());
});

it('is shown once a day, and on five days in all', async () => {
  const shown: boolean[] = [];
  for (let visit = 0; visit < 14; visit++) {
    const isShown = await canShowAddCashDropOfferAS();
    if (isShown) await incrementAddCashDropOfferShownCountAS();
    shown.push(isShown);
    // Two visits fall on each day, so 14 visits span seven days: five with one yes, then two with
    // none.
    if (visit % 2 === 1) jest.setSystemTime(Date.now() + day);
  }
  const once = [true, false];
  expect(shown).toEqual([...once, ...once, ...once, ...once, ...once, false, false, false, false]);
});

it('is not shown while the phone cannot remember it', async () => {
  // The first read is that of the count, whose failure reaches the outer catch.
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('Full'));
  expect(await canShowAddCashDropOfferAS()).toBe(false);
});
