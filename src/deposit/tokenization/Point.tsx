/*
 * Lays out an icon with a line of text beside it, for the lists of reasons on the tokenization
 * views.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/images/Picture';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface PointProps {
  icon: ImageSourcePropType;
  text: string;
}

/** One reason to secure a card. */
export const Point = ({ icon, text }: PointProps) => (
  <View style={styles.point}>
    <Picture source={icon} width={SIZES.s_24} height={SIZES.s_24} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * `flex: 1` gives the text the width that the icon leaves, so long texts wrap.
 */
const styles = StyleSheet.create({
  point: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  text: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
