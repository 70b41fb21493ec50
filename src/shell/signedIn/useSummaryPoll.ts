import { useEffect } from 'react';
import { getUserSummary } from '@/core/api/userApi';
import { quietly } from '@/foundation/http/followRequest';
import { repeatInFront } from '@/foundation/repeatInFront';
import { useAppDispatch } from '@/store';

const REFRESH_MS = 30_000;

/** Keeps the balance fresh while the app is in front, whatever screen lies over the lobby. */
export function useSummaryPoll(isInGameplay: boolean): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const refresh = () => void quietly(() => dispatch(getUserSummary()));
    // The player comes back from a table with another balance; whoever has just come in has theirs.
    return isInGameplay ? refresh : repeatInFront(refresh, REFRESH_MS);
  }, [isInGameplay, dispatch]);
}
