/*
 * Draws a placeholder with the outline of a card: a round block for the icon, three bars for the
 * texts and a block for the button, all in the CardPanel that real cards use. Each Block first
 * measures its own width and then sends a lighter band across itself, pass after pass. It takes no
 * props, so it can stand in before anything about the card is known.
 */
import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ANIMATION_DURATIONS } from '@/constants/timing';
import { WOW_LOADER_SHIMMER_WIDTH } from '@/constants/wow';
import { eventImages } from '@/ui/images/eventImages';
import { COLORS, SIZES } from '@/ui/theme';
import { CardPanel } from './CardPanel';
import { Drift } from './Drift';

/** Stands where a card will be. */
export const WOWCardLoader = () => (
  <CardPanel>
    <View aria-busy style={styles.row}>
      <Block style={styles.icon} />
      <View style={styles.texts}>
        <Block style={styles.heading} />
        <Block style={styles.line} />
        <Block style={styles.line} />
      </View>
      <Block style={styles.button} />
    </View>
    <Image source={eventImages.wowSparkle} style={styles.sparkle} />
  </CardPanel>
);

/** A light wanders over it while the card is on its way. */
function Block({ style }: { style: StyleProp<ViewStyle> }) {
  // Stays 0 until the first layout. No band is drawn before that, since its width and its path
  // both follow from this number.
  const [width, setWidth] = useState(0);
  // The band is a share of the block. With a share of 0.5 and a block 80 wide it is 40 wide and
  // moves from -40 to 80, so it starts just outside the left edge and ends just outside the right
  // one.
  const bandWidth = width * WOW_LOADER_SHIMMER_WIDTH;
  return (
    <View
      style={[styles.block, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 ? (
        <Drift
          duration={ANIMATION_DURATIONS.wowLoader}
          from={-bandWidth}
          to={width}
          fadesIn
          style={[styles.band, { width: bandWidth }]}
        />
      ) : null}
    </View>
  );
}

/**
 * The hidden overflow of block cuts the band off at the rounded edges; without it the band would
 * show beside the block at both ends of its path. A line sets no width and so fills its column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8, padding: SIZES.s_12 },
  texts: { flex: 1, gap: SIZES.s_6 },
  block: {
    overflow: 'hidden',
    borderRadius: SIZES.s_4,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  band: { height: '100%', backgroundColor: COLORS.whiteAccentWithOpacity20 },
  icon: { width: SIZES.s_40, height: SIZES.s_40, borderRadius: SIZES.s_20 },
  heading: { width: '60%', height: SIZES.s_10 },
  line: { height: SIZES.s_10 },
  button: { width: SIZES.s_80, height: SIZES.s_32, borderRadius: SIZES.s_16 },
  sparkle: {
    position: 'absolute',
    right: SIZES.s_4,
    bottom: SIZES.s_4,
    width: SIZES.s_20,
    height: SIZES.s_20,
  },
});
