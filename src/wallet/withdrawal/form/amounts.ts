import { readRemoteNumber } from '@/core/remoteConfig';
import ResourceController, { formatText } from '@/locale';
import { roundFee } from '@/utils/money';

const textKeys = {
  missing: 'WithdrawTxnDetailsScreen.Text.PleaseEnterAmount',
  invalid: 'WithdrawTxnDetailsScreen.Text.InvalidAmountErrorMsg',
  tooMuch: 'WithdrawTxnDetailsScreen.Text.MoreAmountErrorMsg',
} as const;

const text = (name: keyof typeof textKeys) => ResourceController.get(textKeys[name]);

const wholePaise = /^\d+(\.\d{1,2})?$/;

/** Takes an amount as other apps write it: "₹ 1,500" becomes "1500". */
export const readAmount = (typed: string): string => typed.replace(/[₹,\s]/g, '');

/** Why an amount cannot be withdrawn; nothing if the server may judge it. */
export function getAmountError(amount: string, winnings: number): string | undefined {
  if (amount === '') return text('missing');
  if (!wholePaise.test(amount) || Number(amount) === 0) return text('invalid');
  if (Number(amount) > winnings) return formatText(text('tooMuch'), amount, winnings);
  return undefined;
}

/** All that a player may take out at once, as they would type it. */
export const getLargestAmount = (winnings: number): string =>
  readAmount(roundFee(Math.min(winnings, readRemoteNumber('withdrawal_max_amount'))));
