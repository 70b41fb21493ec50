/**
 * Money is reckoned in whole paise, because sums of fractions are a breath off: in rupees 5 - 0.56
 * gives 4.4399999999999995. Practice chips are counted in hundredths likewise.
 */
export type Paise = number;

/** The nearest whole paisa; NaN stays NaN. */
export const toPaise = (rupees: number): Paise => Math.round(rupees * 100);

export const toRupees = (paise: Paise): number => paise / 100;

/** Adds up amounts in rupees, exact to the paisa. What is taken away comes with a minus. */
export const addRupees = (...amounts: readonly number[]): number =>
  toRupees(amounts.reduce((sum, amount) => sum + toPaise(amount), 0));

/** What a server or a field may give for an amount in rupees. */
export type WrittenAmount = number | string | false | null | undefined;

export const isNoAmount = (amount: WrittenAmount): boolean =>
  (amount !== 0 && !amount) || Number.isNaN(Number(amount));

/** Groups the digits of an amount with both decimals the Indian way: 1234567.50 reads 12,34,567.50. */
export function groupDigits(amount: string, dropZeroPaise: boolean): string {
  const grouped = amount.replace(/\d(?=(\d\d)+\d\.)/g, '$&,');
  return dropZeroPaise && grouped.endsWith('.00') ? grouped.slice(0, -3) : grouped;
}

/** Writes rupees for players, to the nearest paisa. What is no amount gives "". */
export const writeRupees = (amount: WrittenAmount, dropZeroPaise = true): string =>
  isNoAmount(amount) ? '' : groupDigits(Number(amount).toFixed(2), dropZeroPaise);
