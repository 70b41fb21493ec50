/*
 * Turns the player's own entry on the score board into a table of one row, with a fallback for a
 * missing rank, name or score.
 */
import { getOrdinalIndicator } from '@/foundation/ordinals';
import { useResourceController } from '@/locale';
import { Table, type TableColumn } from '@/ui/Table';
import type { Leaderboard } from '../leaderboardsRecords';
import { getPrizeAmount, inRupees } from '../rules/prizes';
import { getUserRankDetails } from '../rules/ranks';

const textKeys = { you: 'GameplayLB.Text.You' } as const;

/**
 * The same widths as in the rank table, so the cells line up with its columns.
 */
const columns: TableColumn[] = [1, 2, 1, 1].map((flexValue) => ({ colName: '', flexValue }));
const longestName = 10;
const none = 'NA';

/** Where the player stands, always in sight below the ranks. */
export function OwnRankRow({ leaderboard }: { leaderboard: Leaderboard }) {
  const { you } = useResourceController(textKeys);
  const { rank, playerName = '', score } = getUserRankDetails(leaderboard.scoreBoard);
  // A name is cut to ten characters before the label follows: 'Maximilian99' becomes 'Maximilian'.
  // A score of 0 still shows, as only null or undefined gives way to NA.
  const row = [
    rank > 0 ? `${rank}${getOrdinalIndicator(rank)}` : none,
    playerName ? `${playerName.slice(0, longestName)} (${you})` : you,
    score ?? none,
    inRupees(getPrizeAmount(leaderboard.prizeStructure, rank)),
  ];
  return (
    <Table
      columns={columns}
      listItems={[row.map((textDisplay) => ({ textDisplay }))]}
      tableTheme="dark"
      hideHeader
    />
  );
}
