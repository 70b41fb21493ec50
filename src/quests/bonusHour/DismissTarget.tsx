import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { bonusHourBubbleConstants } from '@/constants/layout';
import { Gradient } from '@/platform/gradient';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { BONUS_HOUR_BUBBLE_DISMISS_GRADIENT, COLORS, SIZES } from '@/ui/theme';

const { BUBBLE_IMAGE_INNER_CIRCLE_DIMENSIONS: DISC, BUBBLE_INITIAL_BOTTOM_POSITION } =
  bonusHourBubbleConstants;
const ringSize = 1.3 * DISC.width;

/** The place at the bottom of the screen where a bubble is dropped to be rid of it. */
export const DismissTarget = ({ onPlaced }: { onPlaced: (place: LayoutRectangle) => void }) => (
  <View style={styles.screen}>
    <Gradient colors={BONUS_HOUR_BUBBLE_DISMISS_GRADIENT} style={styles.band} />
    <View onLayout={({ nativeEvent }) => onPlaced(nativeEvent.layout)} style={styles.ring}>
      <SvgIcons.Close style={styles.cross} />
    </View>
  </View>
);

const bandHeight = BUBBLE_INITIAL_BOTTOM_POSITION + SIZES.s_60;

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', pointerEvents: 'none' },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: bandHeight },
  ring: {
    position: 'absolute',
    bottom: (bandHeight - ringSize) / 2,
    width: ringSize,
    height: ringSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: SIZES.s_2,
    borderColor: COLORS.whiteAccentWithOpacity80,
    borderRadius: ringSize / 2,
  },
  cross: { width: SIZES.s_20, height: SIZES.s_20, opacity: 0.6 },
});
