import { groupDigits, isNoAmount, type WrittenAmount } from '@money';
import { MIN_AMOUNT_TO_FLOOR } from '@/constants/limits';

export { writeRupees as convertAmountToINRCurrency } from '@money';

/** Cuts an amount to whole paise, never up: nobody is shown a paisa that is not there. */
export function roundFee(amount: WrittenAmount, dropZeroPaise = true): string {
  if (isNoAmount(amount)) return '';
  const [rupees = '', paise = ''] = String(amount).trim().split('.');
  return groupDigits(`${rupees}.${paise.slice(0, 2).padEnd(2, '0')}`, dropZeroPaise);
}

/** Reward totals show no paise from a thousand rupees on. */
export const customAmountRoundOff = (amount: number): number | string =>
  amount >= MIN_AMOUNT_TO_FLOOR ? Math.floor(amount) : roundFee(amount);

export const getPercentage = (part: number, whole?: number | null): number =>
  whole ? (part * 100) / whole : 0;

export const isValidNumber = (value: unknown): boolean =>
  (typeof value === 'number' || typeof value === 'string') &&
  value !== '' &&
  !Number.isNaN(Number(value));

export const isEvenNumber = (value: number): boolean => value % 2 === 0;

/** A whole number from `lower` up to, but not including, `upper`. */
export const generateRandomNumber = (lower: number, upper: number): number =>
  Math.floor(Math.random() * (upper - lower)) + lower;
