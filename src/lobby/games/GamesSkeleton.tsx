import { StyleSheet, View } from 'react-native';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { COLORS, SIZES } from '@/ui/theme';

const times = (count: number, style: object) =>
  Array.from({ length: count }, (_, i) => ({ key: `${i}`, style }));

/** The outline of the games page, so that nothing moves when the games arrive. */
export const GamesSkeleton = () => (
  <FullScreenGradient>
    <View accessibilityLabel="Loading" accessibilityRole="progressbar">
      <View style={styles.tabs}>
        {times(5, styles.tab).map(({ key, style }) => (
          <View key={key} style={style} />
        ))}
      </View>
      <View style={styles.counts} />
      {times(5, styles.row).map(({ key, style }) => (
        <View key={key} style={style} />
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
