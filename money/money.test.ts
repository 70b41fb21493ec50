import { addRupees, toPaise, toRupees, writeRupees } from '.';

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

test.each([
  [1234567.5, '12,34,567.50', '12,34,567.50'],
  [10_000_000, '1,00,00,000', '1,00,00,000.00'],
  [99_999.999, '1,00,000', '1,00,000.00'],
  [100, '100', '100.00'],
  [-1234.5, '-1,234.50', '-1,234.50'],
  ['1234.5', '1,234.50', '1,234.50'],
  [12.345, '12.35', '12.35'],
  [0, '0', '0.00'],
  [undefined, '', ''],
  [null, '', ''],
  ['', '', ''],
  ['abc', '', ''],
])('%p rupees read "%s"', (amount, short, full) => {
  expect([writeRupees(amount), writeRupees(amount, false)]).toEqual([short, full]);
});
