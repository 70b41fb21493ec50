import { MIN_AMOUNT_TO_FLOOR } from '@/constants/limits';

/** Rupees. */
type Amount = number | string | false | null | undefined;

/** Groups digits the Indian way, 12,34,567.89; the text must have a decimal point. */
const groupDigits = (text: string): string => text.replace(/\d(?=(\d\d)+\d\.)/g, '$&,');

const isNoAmount = (amount: Amount): boolean =>
  (amount !== 0 && !amount) || Number.isNaN(Number(amount));

/** Cuts an amount to whole paise, never up: nobody is shown a paisa that is not there. */
export function roundFee(amount: Amount, dropZeroPaise = true): string {
  if (isNoAmount(amount)) return '';
  const [rupees = '', paise = ''] = String(amount).trim().split('.');
  const cut = `${rupees}.${paise.slice(0, 2).padEnd(2, '0')}`;
  const grouped = groupDigits(cut);
  return dropZeroPaise && cut.endsWith('.00') ? grouped.slice(0, -3) : grouped;
}

/** Rounds an amount to the nearest paisa. */
export function convertAmountToINRCurrency(amount: Amount, dropZeroPaise = true): string {
  if (isNoAmount(amount)) return '';
  const grouped = groupDigits(Number(amount).toFixed(2));
  return dropZeroPaise && grouped.endsWith('.00') ? grouped.slice(0, -3) : grouped;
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
