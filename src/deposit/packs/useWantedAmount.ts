import { useEffect, useState } from 'react';
import { showLoading } from '@/core/actions/loadingActions';
import { useAppDispatch } from '@/store';

interface Arrival {
  hasPacks: boolean;
  hasFailed: boolean;
}

/** An amount that another screen asks for is entered as soon as there are packs. */
export function useWantedAmount(
  wanted: string | undefined,
  { hasPacks, hasFailed }: Arrival,
  type: (text: string) => void,
): void {
  const dispatch = useAppDispatch();
  const [entered, setEntered] = useState<string>();
  const isWaiting = wanted !== undefined && wanted !== entered && !hasFailed;
  if (isWaiting && hasPacks) {
    setEntered(wanted);
    // Whole rupees only.
    type(wanted.replace(/\..*/, ''));
  }
  useEffect(() => {
    if (!isWaiting) return;
    void dispatch(showLoading(true));
    return () => void dispatch(showLoading(false));
  }, [dispatch, isWaiting]);
}
