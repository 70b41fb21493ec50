/*
 * Draws the final table of one deal: a heading row with the deal's joker, then one row for each
 * player. The deal's joker is passed down to the rows, where the cards that count as jokers are
 * marked. A cancelled game keeps the headings but shows a picture and a message in place of the
 * rows. Heading and rows take their widths from the same shared columns, which keeps them aligned.
 */
import { Image, StyleSheet, View } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import {
  MY_GAMES_SCOREBOARD_EMPTY_GRADIENT,
  MY_GAMES_SCOREBOARD_HEADER_ROW_GRADIENT,
} from '@/ui/theme/gradients';
import type { MyGamesDeal } from '../recentGamesRecords';
import { Card } from './Card';
import { ScoreRow } from './ScoreRow';
import { columns } from './scoreColumns';

const textKeys = {
  title: 'HelpCenter.HelpWithRecentGames.Text.finalScorecard',
  player: 'Global.Games.Player',
  joker: 'Global.Games.Joker',
  score: 'Global.Games.Score',
  total: 'Global.Games.Total',
  cancelled: 'HelpCenter.HelpWithRecentGames.Text.GameHasCancelled',
} as const;

interface MyGamesScoreCardProps {
  /** Missing for a deal that was not played out. */
  dealDetails?: MyGamesDeal;
  /**
   * Outweighs dealDetails: when true, neither the joker nor any score is drawn, even if a deal is
   * given.
   */
  gameCancelled: boolean;
}

/** How a deal ended for each of its players, with the hands that they laid down. */
export function MyGamesScoreCard({ dealDetails, gameCancelled }: MyGamesScoreCardProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // A missing deal becomes an empty joker and an empty list, so the table shows its headings with
  // nothing below them and no check is needed further down.
  const { joker = '', orderedScoreList = [] } = dealDetails ?? {};
  // The heading has one player column and two number columns: 64% + 18% + 18% fill the whole
  // width. A column added here needs its match in ScoreRow and a new split in the shared columns.
  // Rows are keyed by userId, so a player may appear only once in a deal.
  return (
    <View style={styles.screen}>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {texts.title}
      </Text>
      <View style={styles.table}>
        <Gradient colors={MY_GAMES_SCOREBOARD_HEADER_ROW_GRADIENT} style={styles.headings}>
          <View style={[columns.player, styles.player]}>
            <Text style={styles.heading}>{texts.player}</Text>
            {gameCancelled ? null : (
              <View style={styles.joker}>
                <Card value={joker} cardSize="joker" />
                <Text style={styles.heading}>{texts.joker}</Text>
              </View>
            )}
          </View>
          <View style={columns.number}>
            <Text style={styles.heading}>{texts.score}</Text>
          </View>
          <View style={columns.number}>
            <Text style={styles.heading}>{texts.total}</Text>
          </View>
        </Gradient>
        {gameCancelled ? (
          <Gradient colors={MY_GAMES_SCOREBOARD_EMPTY_GRADIENT} style={styles.cancelled}>
            <Image source={appImages.cancelledGame} style={styles.picture} />
            <Text style={styles.cancelledText}>{texts.cancelled}</Text>
          </Gradient>
        ) : (
          orderedScoreList.map((row) => <ScoreRow key={row.userId} row={row} joker={joker} />)
        )}
      </View>
    </View>
  );
}

/**
 * The table hides its overflow so that the gradients and rows inside are clipped to its rounded
 * corners.
 */
const styles = StyleSheet.create({
  screen: { gap: SIZES.s_12, padding: SIZES.s_16 },
  title: {
    color: COLORS.white,
    fontSize: SIZES.s_12,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  table: { overflow: 'hidden', borderRadius: SIZES.s_12 },
  headings: { flexDirection: 'row', alignItems: 'center', minHeight: SIZES.s_36 },
  player: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_11,
    textTransform: 'uppercase',
  },
  joker: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  cancelled: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_16,
    paddingVertical: SIZES.s_48,
  },
  picture: { width: SIZES.s_120, height: SIZES.s_120, resizeMode: 'contain' },
  cancelledText: { color: COLORS.white, fontSize: SIZES.s_14 },
});
