import type { LbScoreEntry } from '../leaderboardsRecords';

export type ScoreBoard = Readonly<Record<string, LbScoreEntry>> | undefined;

/** 0 stands for no rank yet; below it nothing is better than the first. */
export const normalRank = (rank: number | undefined): number => (rank && rank < 0 ? 1 : rank || 0);

/** The player's own entry; without one only the rank 0 is there. */
export function getUserRankDetails(
  scoreBoard: ScoreBoard,
): Partial<LbScoreEntry> & { rank: number } {
  const own = Object.values(scoreBoard ?? {}).find(({ self }) => self === true);
  return { ...own, rank: normalRank(own?.rank) };
}
