/*
 * Draws a grid with a column for each player, a row for each deal and a last row with the totals.
 */
import { ScrollView } from 'react-native';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable } from '../../store/hooks';
import { Grid } from '../components/Grid';
import { ScoreItem } from './ScoreItem';

/** The scores of a pool or deals game, deal by deal. */
export function TableScore() {
  const { totalDetails, finalTotalDetails } = useCurrentTable(
    (table) => table.common.previousDealsHistory,
  );
  // The first deal names the columns, while scores and totals are placed by position, so each list
  // must hold the players in the same order. Without deals there are no player columns.
  const players = totalDetails[0]?.scores ?? [];
  // Counted over all deals and players: with exactly one rejoin its note starts open, with two or
  // more they start closed.
  const rejoins = totalDetails.flatMap(({ scores }) => scores).filter((score) => score.rejoinScore);
  // Deals are counted from zero, so dealCount 0 is shown as 1.
  return (
    <ScrollView>
      <Grid
        columns={[
          { title: 'Deal' },
          ...players.map(({ displayName, userId }) => ({
            title: displayName,
            isMine: userId === UserInfo.getInstance().userId,
          })),
        ]}
        rows={[
          ...totalDetails.map(({ dealCount, scores }) => ({
            key: dealCount,
            cells: [
              dealCount + 1,
              ...scores.map((score) => (
                // One rejoin explains itself; more would make long rows.
                <ScoreItem key={score.userId} score={score} isOpenAtFirst={rejoins.length === 1} />
              )),
            ],
          })),
          { key: 'total', cells: ['Total', ...finalTotalDetails.map(({ total }) => total)] },
        ]}
      />
    </ScrollView>
  );
}
