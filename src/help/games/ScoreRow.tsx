/*
 * Draws one player's line in the score card: name, hand, score and total. The player's state
 * decides the look: a winner gets a gradient, dark text and a tag, and a player who dropped gets a
 * label in place of the hand. The hand arrives as one string and is split into melds before it is
 * drawn.
 */
import { Image, StyleSheet, View } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { UserInfo } from '@/core/identity/UserInfo';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { playerProfileImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { MY_GAMES_SCOREBOARD_WON_ROW_GRADIENT } from '@/ui/theme/gradients';
import type { MyGamesScoreRow } from '../recentGamesRecords';
import { MeldCards } from './MeldCards';
import { MY_GAMES_USER_STATE } from './myGamesConstants';
import { columns } from './scoreColumns';

const textKeys = { you: 'Global.Text.You', dropped: 'Global.Games.Dropped' } as const;
const { Won, Dropped } = MY_GAMES_USER_STATE;

/**
 * Colons part the melds and commas the cards: "1h,2h:7d" becomes [["1h", "2h"], ["7d"]]. Splitting
 * an empty string yields one empty string, which the filter removes, so a missing hand gives [[]],
 * a single meld without cards.
 */
const readHand = (cards = ''): string[][] =>
  cards.split(':').map((meld) => meld.split(',').filter(Boolean));

/**
 * Both ids are turned into text first, so that 42 and "42" count as the same player.
 */
const isOwn = ({ userId }: MyGamesScoreRow): boolean =>
  `${userId}` === `${UserInfo.getInstance().getUserId()}`;

/** How a deal ended for one player. */
export function ScoreRow({ row, joker }: { row: MyGamesScoreRow; joker: string }) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // The last column shows finalScore and falls back to amount only when that is null or undefined;
  // a finalScore of 0 is shown as 0.
  const { displayName, state, cards, score, finalScore, amount } = row;
  // For anyone but the winner this is false, which a style array ignores.
  const ink = state === Won && styles.darkInk;
  // Built once, because both wrappers at the end hold the same cells.
  const content = (
    <>
      <View style={[columns.player, styles.player]}>
        <View style={styles.names}>
          <Text weight="bold" numberOfLines={1} style={[styles.name, ink]}>
            {displayName}
            {isOwn(row) ? ` (${texts.you})` : ''}
          </Text>
          {state === Won ? (
            <Image source={playerProfileImages.gameWonText} style={styles.wonTag} />
          ) : null}
          {state === Dropped ? <Text style={styles.dropped}>{texts.dropped}</Text> : null}
        </View>
        {state === Dropped ? null : <MeldCards melds={readHand(cards)} joker={joker} />}
      </View>
      <View style={[columns.number, styles.number]}>
        <Text style={[styles.score, ink]}>{score}</Text>
      </View>
      <View style={[columns.number, styles.number]}>
        <Text style={[styles.score, ink]}>{finalScore ?? amount}</Text>
      </View>
    </>
  );
  return state === Won ? (
    <Gradient colors={MY_GAMES_SCOREBOARD_WON_ROW_GRADIENT} style={styles.row}>
      {content}
    </Gradient>
  ) : (
    <View style={[styles.row, styles.plain]}>{content}</View>
  );
}

/**
 * A long name shrinks to leave room for its tag, and the automatic margin pushes the dropped label
 * to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderTopWidth: SIZES.s_1,
    borderTopColor: COLORS.whiteAccentWithOpacity15,
  },
  plain: { backgroundColor: COLORS.whiteAccentWithOpacity08 },
  player: { gap: SIZES.s_6, justifyContent: 'center', paddingVertical: SIZES.s_8 },
  names: { minHeight: SIZES.s_20, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  name: { flexShrink: 1, color: COLORS.white, fontSize: SIZES.s_12 },
  wonTag: { width: SIZES.s_36, height: SIZES.s_16, resizeMode: 'contain' },
  dropped: {
    marginLeft: 'auto',
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_11,
    textTransform: 'uppercase',
  },
  number: {
    justifyContent: 'center',
    borderLeftWidth: SIZES.s_1,
    borderLeftColor: COLORS.whiteAccentWithOpacity15,
  },
  score: { color: COLORS.white, fontSize: SIZES.s_12 },
  darkInk: { color: COLORS.black },
});
