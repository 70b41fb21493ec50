/*
 * Pins down the amount helpers for the withdrawal form: which error a typed amount gives, how
 * pasted text is cleaned, and how much can go at once.
 */
import { getAmountError, getLargestAmount, readAmount } from './amounts';

const invalid = 'Entered amount is invalid, Please enter valid amount.';

it.each([
  ['', 'Please enter an amount.'],
  ['0', invalid],
  ['-500', invalid],
  ['1e3', invalid],
  ['10.505', invalid],
  ['150.5', undefined],
  ['2000', undefined],
  ['2000.01', 'Requested amount (₹2000.01) is more than the Winnings (₹2000)'],
])('of winnings of 2000, "%s" gives: %s', (amount, error) => {
  expect(getAmountError(amount, 2000)).toBe(error);
});

it('understands a pasted amount', () => {
  expect(readAmount('₹ 1,500.50')).toBe('1500.50');
});

// The third decimal is cut, not rounded up, so 2500.559 gives 2500.55; winnings of 250000 stop at
// the cap of 100000.
it.each([
  [2500, '2500'],
  [2500.559, '2500.55'],
  [250_000, '100000'],
])('of winnings of %d, %s can go at once', (winnings, largest) => {
  expect(getLargestAmount(winnings)).toBe(largest);
});
