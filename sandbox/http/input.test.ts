/*
 * Checks which amounts `rupees` accepts, among them 1.15, which times 100 falls just short of 115
 * in floating point.
 */
import { createInput } from './input';

test.each([
  ['20', 2000],
  [' 0.1 ', 10],
  [1234.56, 123456],
  [1.15, 115],
])('%j rupees are %d paise', (amount, paise) => {
  expect(createInput({ amount }).rupees('amount')).toBe(paise);
});

test.each(['', '0', '-3.05', '1,234', '1e3', '1.005', 'ten'])('"%s" cannot be paid', (amount) => {
  expect(() => createInput({ amount }).rupees('amount')).toThrow('an amount in rupees above zero');
});
