/*
 * Lays out a picture with its text beside it, and on request an arrow beneath the picture. It
 * keeps no state. The caller's styles come last in each style array, so they win wherever both set
 * the same property.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { depositImages } from '@/ui/images/depositImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface DocumentRowProps {
  content: string;
  image: ImageSourcePropType;
  /** An arrow under the picture leads on to the next step. */
  showNextIcon?: boolean;
  /**
   * Goes to the whole row; the column that holds picture and arrow takes no style from outside.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Can override the small default size, as `DocumentSteps` does for screenshots.
   */
  imageStyle?: StyleProp<ImageStyle>;
}

/** One step on the way to a document: what it looks like, and what to do. */
export const DocumentRow = ({
  content,
  image,
  showNextIcon = false,
  style,
  textStyle,
  imageStyle,
}: DocumentRowProps) => (
  <View style={[styles.row, style]}>
    <View style={styles.picture}>
      <Image source={image} resizeMode="contain" style={[styles.image, imageStyle]} />
      {showNextIcon && (
        <Image source={depositImages.arrowDownYellow} resizeMode="contain" style={styles.arrow} />
      )}
    </View>
    <Text weight="regular" style={[styles.text, textStyle]}>
      {content}
    </Text>
  </View>
);

/**
 * `flex: 1` on the text gives it the width that the picture leaves, so long content wraps instead
 * of running past the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_16 },
  picture: { alignItems: 'center', gap: SIZES.s_8 },
  image: { width: SIZES.s_40, height: SIZES.s_40 },
  arrow: { width: SIZES.s_20, height: SIZES.s_20 },
  text: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
