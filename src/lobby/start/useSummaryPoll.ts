import { useEffect } from 'react';
import { getUserSummary } from '@/core/api/userApi';
import { repeatInFront } from '@/foundation/repeatInFront';
import { useAppDispatch } from '@/store';

const REFRESH_MS = 30_000;

/** Keeps the balance fresh while the app is in front, whatever screen lies over the lobby. */
export function useSummaryPoll(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const refresh = () => void dispatch(getUserSummary());
    refresh();
    return repeatInFront(refresh, REFRESH_MS);
  }, [dispatch]);
}
