import { useEffect } from 'react';
import { getUserSummary } from '@/core/api/userApi';
import { onAppStateChange } from '@/platform/appState';
import { useAppDispatch } from '@/store';

const REFRESH_MS = 30_000;

/** Keeps the balance fresh while the app is in front, whatever screen lies over the lobby. */
export function useSummaryPoll(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;
    const refresh = () => void dispatch(getUserSummary());
    const start = () => {
      clearInterval(timer);
      timer = setInterval(refresh, REFRESH_MS);
      refresh();
    };
    start();
    const stopListening = onAppStateChange((activity) => {
      if (activity === 'active') start();
      else clearInterval(timer);
    });
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [dispatch]);
}
