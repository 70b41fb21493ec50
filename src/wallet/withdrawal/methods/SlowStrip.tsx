import { Image, StyleSheet, View } from 'react-native';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/** Says that a way to be paid takes longer than usual; it can be chosen all the same. */
export const SlowStrip = ({ text }: { text: string }) => (
  <View style={styles.strip}>
    <Image source={appImages.referralAlert} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_8,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  icon: { width: SIZES.s_16, height: SIZES.s_16, resizeMode: 'contain' },
  text: { flex: 1, color: COLORS.warning2, fontSize: SIZES.s_12 },
});
