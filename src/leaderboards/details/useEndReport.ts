import { useRef } from 'react';
import { useAppSelector } from '@/store';
import type { Leaderboard } from '../leaderboardsRecords';
import { idsOf, reportLb } from '../reportLb';

/** Gives what to call when the player has reached the end of an open board's details: it is told once. */
export function useEndReport(leaderboard: Leaderboard | undefined): () => void {
  const isOnGameTable = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  const endSeenOf = useRef(0);
  return () => {
    if (!leaderboard || endSeenOf.current === leaderboard.id) return;
    endSeenOf.current = leaderboard.id;
    reportLb('LBModalScrolltoEnd', { ...idsOf(leaderboard), isOnGameTable });
  };
}
