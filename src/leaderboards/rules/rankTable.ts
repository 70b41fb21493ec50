/*
 * Cuts a page out of a score board and turns it into table rows, each with the prize its rank
 * wins.
 */
import type { TableCell, TableColumn } from '@/ui/Table';
import { SCOREBOARD_PAGE_COUNTER_FACTOR } from '../leaderboardConstants';
import type { LbPrizeRange } from '../leaderboardsRecords';
import { getPrizeAmount, inRupees } from './prizes';
import { normalRank, type ScoreBoard } from './ranks';

const columns: TableColumn[] = [
  { colName: 'Rank', flexValue: 1 },
  { colName: 'Player', flexValue: 2 },
  { colName: 'Points', flexValue: 1 },
  { colName: 'Prize', flexValue: 1 },
];

/** For the prizes alone, while nobody has a rank. */
export const rankAndPrizeColumns: TableColumn[] = [
  { colName: 'Rank', flexValue: 1 },
  { colName: 'Prize', flexValue: 1 },
];

/** One page of those who follow the three on the podium. */
export function getRankTableData(
  scoreBoard: ScoreBoard,
  page: number,
  bands: readonly LbPrizeRange[] | undefined,
): { columns: TableColumn[]; listItems: TableCell[][] } {
  // Whole-number keys come in ascending order however they were added, so this list runs by rank
  // and matches Object.values.
  const ranks = Object.keys(scoreBoard ?? {});
  // With ranks 1 to 20, '3' is at index 2: page 0 starts at index 3, rank 4, and page 1 at index
  // 10, rank 11.
  const start = ranks.indexOf('3') + 1 + page * SCOREBOARD_PAGE_COUNTER_FACTOR;
  const entries = Object.values(scoreBoard ?? {}).slice(
    start,
    start + SCOREBOARD_PAGE_COUNTER_FACTOR,
  );
  // Prize and first column use the same normalRank, so they agree.
  return {
    columns,
    listItems: entries.map(({ rank, playerName, score }) => [
      { textDisplay: normalRank(rank) },
      { textDisplay: playerName },
      { textDisplay: score },
      { textDisplay: inRupees(getPrizeAmount(bands, normalRank(rank))) },
    ]),
  };
}
