const welcomeAmount = 20;

/** Whoever has never added cash has a welcome amount on top of the balance. */
export function duverAreduOf(
  balance: number,
  addCashCount: number | undefined,
  isDefaultShown: boolean,
): number {
  if (isDefaultShown && balance <= 0) return welcomeAmount;
  return addCashCount !== undefined && addCashCount <= 0 ? balance + welcomeAmount : balance;
}
