/*
 * Draws a small ornament in the lower right corner of its parent: a pair of diyas under the Diwali
 * theme, a single sparkle under any other. The theme is read from the store, so a card need not
 * pass it, and the ornament changes as soon as the theme does.
 */
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { WOW_THEME } from '@/constants/wow';
import { useAppSelector } from '@/store';
import { eventImages } from '@/ui/images/eventImages';
import { SIZES } from '@/ui/theme';

/**
 * Each style comes after the default of its part, so a caller can override single values. The diya
 * styles have no effect outside Diwali, and sparkleStyle has none within it.
 */
interface CardCornerImageProps {
  diyaWrapperStyle?: StyleProp<ViewStyle>;
  firstDiyaStyle?: StyleProp<ImageStyle>;
  secondDiyaStyle?: StyleProp<ImageStyle>;
  sparkleStyle?: StyleProp<ImageStyle>;
}

/** The ornament in the corner of a card, by the event's theme. */
export function CardCornerImage({
  diyaWrapperStyle,
  firstDiyaStyle,
  secondDiyaStyle,
  sparkleStyle,
}: CardCornerImageProps) {
  const isDiwali = useAppSelector((state) => state.wowThemeReducer.theme === WOW_THEME.diwali);
  if (!isDiwali) {
    return <Image source={eventImages.wowSparkle} style={[styles.sparkle, sparkleStyle]} />;
  }
  const { wowDiwaliDiya } = eventImages;
  return (
    <View style={[styles.diyas, diyaWrapperStyle]}>
      <Image source={wowDiwaliDiya} style={[styles.firstDiya, firstDiyaStyle]} />
      <Image source={wowDiwaliDiya} style={[styles.secondDiya, secondDiyaStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  sparkle: {
    position: 'absolute',
    right: SIZES.s_4,
    bottom: SIZES.s_4,
    width: SIZES.s_20,
    height: SIZES.s_20,
  },
  diyas: {
    position: 'absolute',
    right: SIZES.s_6,
    bottom: SIZES.s_4,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: SIZES.s_2,
  },
  firstDiya: { width: SIZES.s_12, height: SIZES.s_12, opacity: 0.5, resizeMode: 'contain' },
  secondDiya: { width: SIZES.s_16, height: SIZES.s_16, opacity: 0.6, resizeMode: 'contain' },
});
