/*
 * Renders the player's own standing as a single table row from the leaderboard record in the
 * store, laid out to line up with the columns of StandingsView.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { Table } from '@/ui/Table';
import { COLORS, SIZES } from '@/ui/theme';
import { prizeText } from '../card/texts';
import { rankWeights } from './StandingsView';

const textKeys = { you: 'Referral.LeaderBoard.You' } as const;
/**
 * The header is hidden, so the names stay blank and only the widths count.
 */
const columns = rankWeights.map((flexValue) => ({ colName: '', flexValue }));

/** The player's own row, which stays in view while the others scroll. */
export function MyReferralLeaderBoardStatus() {
  const texts = useResourceController(textKeys);
  const record = useAppSelector(
    (state) => state.referralLeaderBoardReducer.referralLeaderBoardProgressData,
  );
  // No row without a record or with rank 0, which the store's starting record has.
  if (!record?.userRank) return null;
  const { userRank, playerName, playerPoints, playerPrize } = record;
  const cells = [userRank, `${playerName} ${texts.you}`, playerPoints, prizeText(playerPrize)];
  return (
    <View style={styles.band}>
      <Table
        hideHeader
        tableTheme="light"
        columns={columns}
        listItems={[cells.map((textDisplay) => ({ textDisplay }))]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    paddingTop: SIZES.s_8,
    // The lobby's golden button reaches up to here.
    paddingBottom: SIZES.s_20,
    backgroundColor: COLORS.support6,
  },
});
