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
