/*
 * Lists the joined games from the store as a strip of buttons, and a press hands the table and its
 * game to useResumeTable. The strip is absent while no game is joined. It normally takes its own
 * place in the layout, but on a low window it floats over the content at the bottom edge.
 */
import { PRIVATE_REAL_GAME_TYPES_MAP, REAL_GAME_TYPES } from '@gameplay-sdk';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useWindowSize } from '@/platform/screen';
import { type RootState, useAppSelector } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { roundFee } from '@/utils/money';
import { useResumeTable } from '../joining/useResumeTable';

/**
 * Derived from the state of the store, so the type follows the reducer. NonNullable is needed
 * because joinedGames may be empty of any value.
 */
type JoinedGame = NonNullable<RootState['joinedGamesReducer']['joinedGames']>[string];

/**
 * Widened to plain numbers, so that includes accepts any id and not just the listed ones.
 */
const cashGames: readonly number[] = [
  ...REAL_GAME_TYPES,
  ...Object.values(PRIVATE_REAL_GAME_TYPES_MAP),
];

/**
 * Builds the label for both the screen and the screen reader. A point value of 0, or none, gives
 * way to the entry fee: with pointValue 0 and entryFee 25, it is 25 that goes to roundFee.
 */
function nameOf({ gameId, shortName, pointValue, entryFee }: JoinedGame): string {
  // The id is turned into a number first, since includes compares strictly and would not find '1'
  // in a list of numbers. Games outside the list get no rupee sign.
  const isCash = cashGames.includes(Number(gameId));
  return `${shortName} ${isCash ? '₹' : ''}${roundFee(pointValue || entryFee)}`;
}

/** On a phone that still lies on its side there is no room for the games and the way back below them. */
const LOW_SCREEN = 480;

/** Stands under the games: the way back to the tables at which the player still sits. */
export function RunningTables() {
  const joinedGames = useAppSelector((state) => state.joinedGamesReducer.joinedGames);
  const resume = useResumeTable();
  // A height of 479 floats the strip, 480 does not. The value comes from a hook, so turning the
  // phone switches the layout.
  const isLow = useWindowSize().height < LOW_SCREEN;
  // The keys are table ids, which arrive here as strings and are turned back into numbers at the
  // press. The fallback matters because Object.entries throws on null and undefined.
  const tables = Object.entries(joinedGames ?? {});
  if (!tables.length) return null;

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, isLow && styles.floating]}
      contentContainerStyle={styles.row}
    >
      {tables.map(([tableId, game]) => (
        <TouchableView
          key={tableId}
          accessibilityLabel={`Back to your table, ${nameOf(game)}`}
          accessibilityRole="button"
          activeOpacity={0.8}
          onPress={() => void resume(Number(tableId), Number(game.gameId))}
          style={styles.table}
        >
          <View style={styles.light} />
          <View>
            <Text style={styles.caption}>Back to your table</Text>
            <Text weight="bold" style={styles.name}>
              {nameOf(game)}
            </Text>
          </View>
          <SvgIcons.ForwardGrey width={SIZES.s_18} />
        </TouchableView>
      ))}
    </ScrollView>
  );
}

/**
 * In strip, flexGrow: 0 keeps the ScrollView from taking the free height of its parent. In row,
 * flexGrow: 1 lets the content fill the width, so a few tables stand centred while many can still
 * scroll.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  floating: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  row: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
    paddingTop: SIZES.s_6,
    // The round button of the tabs reaches up to here.
    paddingBottom: SIZES.s_28,
  },
  table: {
    height: SIZES.s_44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_16,
    borderRadius: SIZES.s_22,
    backgroundColor: COLORS.white,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.4)',
  },
  light: {
    width: SIZES.s_10,
    height: SIZES.s_10,
    borderRadius: SIZES.s_5,
    backgroundColor: COLORS.success1,
  },
  caption: { color: COLORS.blackAccent2, fontSize: SIZES.s_11 },
  name: { color: COLORS.support3, fontSize: SIZES.s_14 },
});
