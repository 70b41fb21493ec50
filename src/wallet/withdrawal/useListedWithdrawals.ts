import { useState } from 'react';
import { useAppSelector } from '@/store';
import type { Withdrawals } from './withdrawals';

/**
 * The player's withdrawals as last listed, and whether a newer list did not come. The store knows
 * neither while it asks again.
 */
export function useListedWithdrawals() {
  const { withdrawStatment, withdrawStatmentErrors } = useAppSelector(
    (state) => state.WalletReducer.withdrawStatmentReducer,
  );
  const [last, setLast] = useState<{ listed: Withdrawals | null; hasFailed: boolean }>({
    listed: null,
    hasFailed: false,
  });
  const listed = withdrawStatment ?? last.listed;
  const hasFailed = withdrawStatmentErrors !== null || (last.hasFailed && !withdrawStatment);
  if (listed !== last.listed || hasFailed !== last.hasFailed) setLast({ listed, hasFailed });
  return { listed, hasFailed };
}
