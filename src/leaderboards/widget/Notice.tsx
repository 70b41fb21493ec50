/*
 * Lays out a picture, a heading, a text and one button in a centred column; it keeps no state, and
 * the caller supplies all the content.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface NoticeProps {
  image: ImageSourcePropType;
  title: string;
  text: string;
  /**
   * Required, so that a notice cannot be built without a way on; the title is the button's label.
   */
  action: { title: string; onPress: () => void };
}

/** Stands where the boards would be, and leads on. */
export const Notice = ({ image, title, text, action }: NoticeProps) => (
  <View style={styles.notice}>
    <Image source={image} style={styles.image} />
    <Text weight="bold" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    <ButtonPrimary title={action.title} size="xxlg" onPress={action.onPress} />
  </View>
);

/**
 * With contain the picture is scaled to fit its square whole, so images of other proportions are
 * not cropped.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: SIZES.s_12, padding: SIZES.s_32 },
  image: { width: SIZES.s_104, height: SIZES.s_104, resizeMode: 'contain' },
  title: { color: COLORS.white, fontSize: SIZES.s_20, textAlign: 'center' },
  text: {
    marginBottom: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
});
