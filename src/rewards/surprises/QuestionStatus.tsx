/*
 * Shows a result as a picture above a bold line and a smaller one. The block is a polite live
 * region, so a screen reader that supports it waits for its current speech to end.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface QuestionStatusProps {
  /**
   * Decides whether anything is drawn: when it is empty, the picture and secondaryText stay away
   * too.
   */
  mainText: string;
  secondaryText: string;
  imgSrc: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What came of an answer. */
export const QuestionStatus = ({
  mainText,
  secondaryText,
  imgSrc,
  containerStyle,
}: QuestionStatusProps) =>
  mainText ? (
    <View accessibilityLiveRegion="polite" style={[styles.block, containerStyle]}>
      <Image source={imgSrc} style={styles.picture} />
      <Text weight="bold" style={styles.main}>
        {mainText}
      </Text>
      <Text style={styles.secondary}>{secondaryText}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: SIZES.s_4 },
  picture: { width: SIZES.s_52, height: SIZES.s_52 },
  main: { color: COLORS.white, fontSize: SIZES.s_16 },
  secondary: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
});
