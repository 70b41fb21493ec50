import { UNICODE_SYMBOLS } from '@/constants/layout';
import { roundFee } from '@/utils/money';
import type { Amount } from './walletRecords';

/** No comparison holds with a missing amount. */
export const amountOf = (amount: Amount | undefined): number =>
  amount === undefined || amount === '' ? Number.NaN : Number(amount);

export const orZero = (amount: Amount | undefined): number => amountOf(amount) || 0;

/** Sums of fractions are a breath off: 50.1 less 50 would show as 9 paise. */
export const money = (amount: number): string => roundFee(Number(amount.toFixed(4)));

/** "₹ 1,234.50" */
export const spacedRupees = (amount: number): string => `${UNICODE_SYMBOLS.rupee} ${money(amount)}`;

/** "₹1,234.50" */
export const rupees = (amount: number): string => `${UNICODE_SYMBOLS.rupee}${money(amount)}`;
