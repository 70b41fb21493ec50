/*
 * Lays out the inside of a promotion: a picture, a heading, a line with an icon for each selling
 * point, and a button. It holds no state and knows no game, so its callers supply the translated
 * texts and decide what the press does.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface PromotionProps {
  picture: ImageSourcePropType;
  heading: string;
  /**
   * The text is also the React key of its line, so two lines with the same text would clash. The
   * same icon may appear more than once.
   */
  lines: readonly { icon: ImageSourcePropType; text: string }[];
  action: string;
  onPress: () => void;
}

/** What is new, why it is worth a try, and one way on. */
export const Promotion = ({ picture, heading, lines, action, onPress }: PromotionProps) => (
  <>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    <Text weight="bold" accessibilityRole="header" style={styles.heading}>
      {heading}
    </Text>
    {lines.map(({ icon, text }) => (
      <View key={text} style={styles.line}>
        <View style={styles.disc}>
          <Image source={icon} resizeMode="contain" style={styles.icon} />
        </View>
        <Text style={styles.text}>{text}</Text>
      </View>
    ))}
    <ButtonPrimary size="xxxlg" removeHorizontalPadding title={action} onPress={onPress} />
  </>
);

/**
 * The text takes the width that is left beside the disc, so a long line wraps inside the card and
 * does not run past its edge.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: SIZES.s_190, height: SIZES.s_190 },
  heading: {
    marginVertical: SIZES.s_12,
    marginHorizontal: SIZES.s_16,
    color: COLORS.white,
    fontSize: SIZES.s_20,
    fontStyle: 'italic',
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    marginBottom: SIZES.s_12,
  },
  disc: {
    width: SIZES.s_28,
    height: SIZES.s_28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_14,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  icon: { width: SIZES.s_18, height: SIZES.s_18 },
  text: { flex: 1, color: COLORS.white, fontSize: SIZES.s_13, lineHeight: SIZES.s_18 },
});
