/*
 * Draws the placeholder from plain blocks: a row of five squares, one short bar, then five wide
 * rows that share the aspect ratio of a game item. It takes no props and reads no state.
 */
import { StyleSheet, View } from 'react-native';
import { GAME_ITEM_ASPECT_RATIO } from '@/constants/visual';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * Used both for the squares and for the rows. The numbers serve as React keys, which is sound
 * because the list is fixed.
 */
const places = [1, 2, 3, 4, 5];

/** The outline of the games page, so that nothing moves when the games arrive. */
export const GamesSkeleton = () => (
  <View accessibilityLabel="Loading" accessibilityRole="progressbar">
    <View style={styles.tabs}>
      {places.map((place) => (
        <View key={place} style={styles.tab} />
      ))}
    </View>
    <View style={styles.counts} />
    {places.map((place) => (
      <View key={place} style={styles.row} />
    ))}
  </View>
);

/**
 * Spread first into every block style, so that a block adds just its own size and margins.
 */
const shape = { backgroundColor: COLORS.whiteAccentWithOpacity06, borderRadius: SIZES.s_12 };

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_8,
  },
  tab: { ...shape, width: SIZES.s_60, height: SIZES.s_60 },
  counts: {
    ...shape,
    width: SIZES.s_150,
    height: SIZES.s_28,
    marginHorizontal: SIZES.s_16,
    marginBottom: SIZES.s_8,
  },
  row: {
    ...shape,
    aspectRatio: GAME_ITEM_ASPECT_RATIO,
    marginHorizontal: SIZES.s_16,
    marginBottom: SIZES.s_6,
  },
});
