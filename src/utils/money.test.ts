/*
 * Pins down how amounts are cut, grouped and recognised, and the bounds of the random draw. Each
 * fee is written twice, with zero paise dropped and with them kept.
 */
import { customAmountRoundOff, generateRandomNumber, isValidNumber, roundFee } from './money';

// Cutting works on the text of the number: 0.1 + 0.2 reads 0.30000000000000004 and keeps "30", and
// 12.345 keeps "34" where rounding might give 35.
it.each([
  [0, '0', '0.00'],
  [5, '5', '5.00'],
  [12.5, '12.50', '12.50'],
  [12.345, '12.34', '12.34'],
  [12.999, '12.99', '12.99'],
  [12.001, '12', '12.00'],
  [0.1 + 0.2, '0.30', '0.30'],
  [999.999, '999.99', '999.99'],
  [1000, '1,000', '1,000.00'],
  [100000, '1,00,000', '1,00,000.00'],
  [1234567.899, '12,34,567.89', '12,34,567.89'],
  [-1234.5, '-1,234.50', '-1,234.50'],
  ['1500', '1,500', '1,500.00'],
  ['', '', ''],
  ['abc', '', ''],
  [undefined, '', ''],
  [null, '', ''],
])('a fee of %p is cut to %p', (amount, short, full) => {
  expect([roundFee(amount), roundFee(amount, false)]).toEqual([short, full]);
});

it('reward totals lose their paise from a thousand rupees on', () => {
  expect([999.999, 1000.75, 25000].map(customAmountRoundOff)).toEqual(['999.99', 1000, 25000]);
});

it('knows a number when it sees one', () => {
  expect(['12', ' 12 ', 0].map(isValidNumber)).toEqual([true, true, true]);
  // The empty text needs its own check, since `Number('')` is 0.
  expect(['', '12a', Number.NaN, null, {}].map(isValidNumber)).toEqual(Array(5).fill(false));
});

it.each([
  [0, 150],
  [0.9999, 199],
])('a draw of %p between 150 and 200 gives %p', (drawn, expected) => {
  // A fixed draw makes the result exact: 0.9999 * 50 is 49.995, floored to 49, plus 150 gives 199.
  const random = jest.spyOn(Math, 'random').mockReturnValue(drawn);
  expect(generateRandomNumber(150, 200)).toBe(expected);
  random.mockRestore();
});
