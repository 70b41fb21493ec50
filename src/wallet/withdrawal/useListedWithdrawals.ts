import { useState } from 'react';
import { useAppSelector } from '@/store';
import type { Withdrawals } from './withdrawals';

/** The player's withdrawals as last listed. The store holds none while it asks for a newer list. */
export function useListedWithdrawals(): Withdrawals | null {
  const { withdrawStatment } = useAppSelector(
    (state) => state.WalletReducer.withdrawStatmentReducer,
  );
  const [last, setLast] = useState(withdrawStatment);
  if (withdrawStatment && withdrawStatment !== last) setLast(withdrawStatment);
  return last;
}
