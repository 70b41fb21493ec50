/*
 * Turns wallet amounts, which may be missing or text, into numbers and into rupee strings.
 * amountOf keeps "missing" apart from zero as NaN; the formatters expect real numbers.
 */
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { roundFee } from '@/utils/money';
import type { Amount } from './walletRecords';

/** No comparison holds with a missing amount. */
export const amountOf = (amount: Amount | undefined): number =>
  amount === undefined || amount === '' ? Number.NaN : Number(amount);

/**
 * NaN is falsy, so a missing or unreadable amount becomes 0, while "12.5" becomes 12.5.
 */
export const orZero = (amount: Amount | undefined): number => amountOf(amount) || 0;

/** "₹ 1,234.50" */
export const spacedRupees = (amount: number | undefined): string =>
  `${UNICODE_SYMBOLS.rupee} ${amount === undefined ? UNICODE_SYMBOLS.unknown : roundFee(amount)}`;

/** "₹1,234.50" */
export const rupees = (amount: number): string => `${UNICODE_SYMBOLS.rupee}${roundFee(amount)}`;
