import { ADD_CASH_LIMITS_COMPLIANCE_ERRORS } from '@/constants/serverCodes';
import { firstError } from '@/core/api/firstError';

/** What a refusal tells about the limits of a player without KYC, in rupees. */
interface Limits {
  availableAddCashAmt?: number;
  addCashLimits?: { nonKycVerifiedUser?: { maxLimit?: number } };
}

export interface LimitBreach {
  /** Of a single deposit, or of all together. */
  limit: 'single' | 'total';
  available: number;
  /** A smaller amount that would do; 0 when there is none. */
  remaining: number;
}

const { maxAddCashAmtExceeded, cumulativeMaxAddCashAmtExceeded } =
  ADD_CASH_LIMITS_COMPLIANCE_ERRORS;

/** Nothing for an answer that is no refusal by a limit. */
export function readLimitBreach(answer: unknown, minimum: number): LimitBreach | undefined {
  const { code, data } = firstError(answer) ?? {};
  if (code !== maxAddCashAmtExceeded && code !== cumulativeMaxAddCashAmtExceeded) return undefined;
  const { availableAddCashAmt: available = 0, addCashLimits } = (data ?? {}) as Limits;
  const most = addCashLimits?.nonKycVerifiedUser?.maxLimit ?? 0;
  const isSingle = code === maxAddCashAmtExceeded;
  const wouldLessDo = available >= minimum && available <= most;
  return {
    limit: isSingle ? 'single' : 'total',
    available,
    remaining: wouldLessDo ? (isSingle ? most : available) : 0,
  };
}
