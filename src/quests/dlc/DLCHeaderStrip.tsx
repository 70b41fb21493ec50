/*
 * Draws a line of text on a ribbon that sticks out on both sides of its parent, with a small
 * darker triangle hanging below each end.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * Overhang, triangles and the room below them all use this one size, so that they keep fitting
 * together.
 */
const FOLD = SIZES.s_6;

/** A ribbon across the card, folded back at both ends. */
export const DLCHeaderStrip = ({ headerStripText }: { headerStripText: string }) => (
  <View style={styles.strip}>
    <Text weight="semi-bold-italic" style={styles.text}>
      {headerStripText}
    </Text>
    <View style={[styles.fold, styles.left]} />
    <View style={[styles.fold, styles.right]} />
  </View>
);

/**
 * The folds have no content: a coloured top border meeting one transparent side border leaves a
 * triangle. With sizes of 12 and 6 the ribbon reaches 18 past the content on each side.
 */
const styles = StyleSheet.create({
  strip: {
    // Past the card's own padding.
    marginHorizontal: -SIZES.s_12 - FOLD,
    marginBottom: FOLD,
    paddingVertical: SIZES.s_6,
    paddingHorizontal: SIZES.s_12,
    backgroundColor: COLORS.accent3,
  },
  text: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
  fold: {
    position: 'absolute',
    top: '100%',
    borderTopWidth: FOLD,
    borderTopColor: COLORS.danger2,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  left: { left: 0, borderLeftWidth: FOLD },
  right: { right: 0, borderRightWidth: FOLD },
});
