/*
 * Plays one `askAtEnds` through three ends on a fake clock: one that changes midway, one that
 * never changes and one long past. The list of asking times grows throughout, so each expected
 * length builds on the one before.
 */
import { askAtEnds } from './askAtEnds';

const day = 86_400_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('asks a server anew at an end with growing gaps, until it has acted', async () => {
  const askedAfter: number[] = [];
  const start = Date.now();
  let hasChanged = false;
  const seeTo = askAtEnds(
    async () => {
      askedAfter.push(Date.now() - start);
      // The first failure must not stop the series; the ninth is the first question about the end
      // long past.
      if (askedAfter.length === 1 || askedAfter.length === 9) throw new Error('No connection');
    },
    () => hasChanged,
  );
  void seeTo(start);
  void seeTo(start);
  await jest.advanceTimersByTimeAsync(10_000);
  // The gaps 0, 2000 and 5000 add up to these times; the second call for the same end adds none.
  expect(askedAfter).toEqual([0, 2000, 7000]);
  hasChanged = true;
  await jest.advanceTimersByTimeAsync(day);
  expect(askedAfter).toHaveLength(3);

  hasChanged = false;
  void seeTo(Date.now());
  await jest.advanceTimersByTimeAsync(day);
  expect(askedAfter).toHaveLength(8);

  void seeTo(start - day);
  await jest.advanceTimersByTimeAsync(day);
  // Of the two new questions the first fails and the second is answered, which ends the series.
  expect(askedAfter).toHaveLength(10);
});
