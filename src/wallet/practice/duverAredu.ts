import { addRupees } from '@money';

const WELCOME_AMOUNT = 20;

/** Whoever has never added cash has a welcome amount on top of the balance. */
export function duverAreduOf(
  balance: number,
  addCashCount: number | undefined,
  isDefaultShown: boolean,
): number {
  if (isDefaultShown && balance <= 0) return WELCOME_AMOUNT;
  return addCashCount !== undefined && addCashCount <= 0
    ? addRupees(balance, WELCOME_AMOUNT)
    : balance;
}
