import { MAX_ADD_CASH_AMOUNT } from '@/constants/limits';

/**
 * The whole rupees that a player has typed; nothing for an empty field. A text that is no number
 * leaves the amount as it was.
 */
export function readAmount(text: string, before?: number): number | undefined {
  const digits = text.replace(/\D/g, '');
  const amount = Number(digits);
  if (amount === 0) return undefined;
  return digits === text || amount > MAX_ADD_CASH_AMOUNT ? amount : before;
}

/** The smallest deposit that brings so many rupees. What a link asks for may be no number. */
export function leastDepositFor(wanted: unknown, minimum: number): number | undefined {
  const rupees = Math.ceil(Number(wanted));
  return rupees > 0 && Number.isFinite(rupees) ? Math.max(rupees, minimum) : undefined;
}
