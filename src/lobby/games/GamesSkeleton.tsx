import { StyleSheet, View } from 'react-native';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { COLORS, SIZES } from '@/ui/theme';

const places = [1, 2, 3, 4, 5];

/** The outline of the games page, so that nothing moves when the games arrive. */
export const GamesSkeleton = () => (
  <FullScreenGradient>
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
  </FullScreenGradient>
);

const shape = { backgroundColor: COLORS.whiteAccentWithOpacity06, borderRadius: SIZES.s_12 };

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    gap: SIZES.s_8,
    overflow: 'hidden',
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_12,
  },
  tab: { ...shape, width: SIZES.s_72, height: SIZES.s_72 },
  counts: {
    ...shape,
    height: SIZES.s_42,
    marginHorizontal: SIZES.s_16,
    marginBottom: SIZES.s_52,
    borderRadius: SIZES.s_20,
  },
  row: { ...shape, height: SIZES.s_64, marginHorizontal: SIZES.s_16, marginBottom: SIZES.s_8 },
});
