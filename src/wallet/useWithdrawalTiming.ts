import { useMemo } from 'react';
import { dateFormats } from '@/constants/dates';
import { MILLISEC_IN_3_DAYS, MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import { useResourceController } from '@/locale';
import { modifyToFormat } from '@/utils/time';

const textKeys = { twoHours: 'WithdrawTxnDetailsScreen.Text.TwoHours' } as const;
const TWO_HOURS = 2 * MILLISEC_IN_AN_HOUR;

/**
 * How old a withdrawal was when its screen opened, in milliseconds, and by when its money should be
 * there. A withdrawal without a date has no age.
 */
export function useWithdrawalTiming(createdAt = '') {
  const { twoHours } = useResourceController(textKeys);
  return useMemo(() => {
    const placedAt = Date.parse(createdAt);
    const age = Date.now() - placedAt;
    const expectedBy =
      age < TWO_HOURS
        ? `${modifyToFormat(placedAt + TWO_HOURS, dateFormats.LT)} (${twoHours})`
        : modifyToFormat(placedAt + MILLISEC_IN_3_DAYS, dateFormats.DDMMMLT);
    return { age, expectedBy };
  }, [createdAt, twoHours]);
}
