/*
 * Checks how payout accounts and mobile numbers are put into words.
 */
import { getBankName, getMaskedMobileNumber } from './payoutAccounts';

it('names the bank of an account, down or not', () => {
  const downBanks = [{ label: 'HDFC', name: 'HDFC Bank' }];
  expect(getBankName(downBanks, 'HDFC0000123')).toBe('HDFC Bank');
  expect(getBankName(downBanks, 'SBIN0000123')).toBe('SBIN');
});

it('hides the middle of a number', () => {
  // The first two digits and the seventh to tenth stay.
  expect(getMaskedMobileNumber('9876543210')).toBe('98xxxx3210');
});
