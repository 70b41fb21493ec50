/*
 * Shows an error message with an icon in a bordered row. An empty message renders nothing, so a
 * page can keep this mounted and pass '' while all is well. The polite live region lets Android
 * screen readers announce the text without interrupting.
 */
import { Image, StyleSheet, View } from 'react-native';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/** Stays on the page of a step that has failed. */
export const FailureLine = ({ message }: { message: string }) =>
  message ? (
    <View accessibilityLiveRegion="polite" style={styles.line}>
      <Image source={appImages.infoRedBg} style={styles.icon} />
      <Text style={styles.message}>{message}</Text>
    </View>
  ) : null;

/**
 * The message takes the width left beside the icon, so long texts wrap.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderRadius: SIZES.s_8,
    borderColor: COLORS.danger1,
  },
  icon: { width: SIZES.s_18, height: SIZES.s_18 },
  message: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
