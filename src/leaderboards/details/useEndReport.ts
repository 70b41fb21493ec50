import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/store';
import type { Leaderboard } from '../leaderboardsRecords';
import { idsOf, reportLb } from '../reportLb';

/** Gives what to call at the end of an open board's details. Each opening tells it once. */
export function useEndReport(leaderboard: Leaderboard | undefined): () => void {
  const isOnGameTable = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  const endSeenOf = useRef(0);
  useEffect(() => {
    if (!leaderboard) endSeenOf.current = 0;
  }, [leaderboard]);
  return () => {
    if (!leaderboard || endSeenOf.current === leaderboard.id) return;
    endSeenOf.current = leaderboard.id;
    reportLb('LBModalScrolltoEnd', { ...idsOf(leaderboard), isOnGameTable });
  };
}
