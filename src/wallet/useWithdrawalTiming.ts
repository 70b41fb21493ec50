import { useMemo } from 'react';
import { serverNow } from '@/foundation/serverClock';
import { useResourceController } from '@/locale';
import { expectedTime } from './expectedTime';

const textKeys = { twoHours: 'WithdrawTxnDetailsScreen.Text.TwoHours' } as const;

/**
 * How old a withdrawal was when its screen opened, in milliseconds, and by when its money should be
 * there. A withdrawal without a date has no age.
 */
export function useWithdrawalTiming(createdAt = '') {
  const { twoHours } = useResourceController(textKeys);
  return useMemo(
    () => ({
      age: serverNow() - Date.parse(createdAt),
      expectedBy: expectedTime(createdAt, twoHours) ?? '',
    }),
    [createdAt, twoHours],
  );
}
