/*
 * Gives the line that tells when a pending withdrawal should arrive: a clock time at first, then a
 * date, and finally nothing.
 */
import { dateFormats } from '@/constants/dates';
import { WITHDRAWAL_SIMPLE_STATUS } from '@/constants/serverCodes';
import { MILLISEC_IN_A_DAY, MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import { modifyToFormat } from '@/utils/time';
import type { WithdrawalTransaction } from '../walletRecords';
import { getSimpleStatus } from './withdrawals';

const TWO_HOURS = 2 * MILLISEC_IN_AN_HOUR;

/** When the money of a withdrawal on its way should be there; nothing once that is long past. */
export function estimateDeposit(
  { status, createdAt }: WithdrawalTransaction,
  twoHours: string,
): string | undefined {
  if (getSimpleStatus(status) !== WITHDRAWAL_SIMPLE_STATUS.inProgress) return undefined;
  // An unreadable date gives NaN, which fails both comparisons below and ends in undefined.
  const placedAt = Date.parse(createdAt);
  const elapsed = Date.now() - placedAt;
  // Placed at 10:00 and seen at 11:59, this names 12:00. From exactly two hours on, the date takes
  // over.
  if (elapsed < TWO_HOURS) {
    return `${twoHours} (${modifyToFormat(placedAt + TWO_HOURS, dateFormats.LT)})`;
  }
  // Placed on the 1st, it names the 3rd, and goes on doing so until four full days have passed.
  return elapsed <= 4 * MILLISEC_IN_A_DAY
    ? modifyToFormat(placedAt + 2 * MILLISEC_IN_A_DAY, dateFormats.DDMMMYYYY)
    : undefined;
}
