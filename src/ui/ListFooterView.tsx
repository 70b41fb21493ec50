/*
 * Sets a text in the middle of a strip, with the same line and app icon on either side of it, the
 * right side being the mirror image of the left.
 */
import { StyleSheet, View } from 'react-native';
import { LG_HORIZONTAL_END, LG_HORIZONTAL_START } from '@/constants/visual';
import { Gradient } from '@/platform/gradient';
import { Picture } from './images/Picture';
import { walletImages } from './images/walletImages';
import { Text } from './Text';
import { COLORS, SIZES } from './theme';
import { RECENT_TRANSACTIONS_GRADIENT } from './theme/gradients';

/** Ends a list: says what it holds, between two lines that fade out towards the edges. */
export const ListFooterView = ({ text }: { text: string }) => (
  <View style={styles.strip}>
    <FadingLine />
    <Text style={styles.text}>{text}</Text>
    <FadingLine isMirrored />
  </View>
);

/**
 * Mirroring takes two changes that belong together: the row is reversed, so the icon stays next to
 * the text, and the gradient's start and end are swapped, so its colors run the other way.
 */
const FadingLine = ({ isMirrored = false }: { isMirrored?: boolean }) => (
  <View style={[styles.end, isMirrored && styles.mirrored]}>
    <Gradient
      colors={RECENT_TRANSACTIONS_GRADIENT}
      start={isMirrored ? LG_HORIZONTAL_END : LG_HORIZONTAL_START}
      end={isMirrored ? LG_HORIZONTAL_START : LG_HORIZONTAL_END}
      style={styles.line}
    />
    <Picture source={walletImages.vqAppIcon} width={SIZES.s_20} height={SIZES.s_20} />
  </View>
);

/**
 * The text and the two ends share the width 3 to 1 to 1. Of 300 left after the gaps, the text gets
 * 180 and each end 60.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    marginTop: SIZES.s_8,
  },
  text: {
    flex: 3,
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_11,
    textAlign: 'center',
  },
  end: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_4,
  },
  mirrored: { flexDirection: 'row-reverse' },
  line: { flex: 1, height: SIZES.s_1 },
});
