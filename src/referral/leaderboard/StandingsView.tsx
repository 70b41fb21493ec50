/*
 * Draws a Standings value as a podium above a table, or a short note when there is nothing to
 * show. The caller passes hasPlayers to fit the way the standings were arranged: rows from ranksOf
 * have four cells, rows from prizesOf two, and the columns must match them.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { PrizeStructure } from '@/ui/PrizeStructure';
import { Table } from '@/ui/Table';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { Standings } from './standings';

const textKeys = {
  rank: 'Referral.LeaderBoard.Rank',
  player: 'Referral.LeaderBoard.Player',
  points: 'Referral.LeaderBoard.Point',
  prize: 'Referral.LeaderBoard.Prize',
  nobody: 'Referral.LeaderBoard.NobodyYet',
} as const;

/** Shared with the player's own row, which stands under the table. */
export const rankWeights = [1, 2, 1, 2] as const;

interface StandingsViewProps {
  standings: Standings;
  userRank: number;
  /** Prizes alone have no players and points. */
  hasPlayers?: boolean;
}

export function StandingsView({ standings, userRank, hasPlayers = false }: StandingsViewProps) {
  const { rank, player, points, prize, nobody } = useResourceController(textKeys);
  const { podium, hasWinner, rows } = standings;
  // One participant is enough for the podium, so the note appears only if first place and the
  // table are both empty.
  if (!hasWinner && rows.length === 0) return <Text style={styles.nobody}>{nobody}</Text>;
  const names = hasPlayers ? [rank, player, points, prize] : [rank, prize];
  // With players the widths are 1, 2, 1, 2; prizes alone get two equal columns.
  const columns = names.map((colName, place) => ({
    colName,
    flexValue: hasPlayers ? (rankWeights[place] ?? 1) : 1,
  }));
  return (
    <View style={styles.standings}>
      {hasWinner ? <PrizeStructure prizeList={podium} rank={userRank} /> : null}
      {rows.length > 0 ? <Table columns={columns} listItems={rows} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  standings: { gap: SIZES.s_12 },
  nobody: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
