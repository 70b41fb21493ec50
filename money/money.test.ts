import { addRupees, toPaise, toRupees } from '.';

test('every amount up to 5,000 rupees goes to whole paise and back', () => {
  const all = Array.from({ length: 5000_00 }, (_, paise) => paise);
  const written = (paise: number) =>
    `${Math.trunc(paise / 100)}.${`${paise % 100}`.padStart(2, '0')}`;
  expect(all.filter((paise) => toPaise(Number(written(paise))) !== paise)).toEqual([]);
  expect(all.filter((paise) => toRupees(paise) !== Number(written(paise)))).toEqual([]);
});

test.each([
  [[5, -0.56], 4.44],
  [[0.1, 0.2], 0.3],
  [[1234567.89, 0.02, -1234567.9], 0.01],
  [[20, -20], 0],
  [[], 0],
  [[5, Number.NaN], Number.NaN],
])('%j rupees come to %d', (amounts, sum) => {
  expect(addRupees(...amounts)).toBe(sum);
});
