/*
 * Draws a message in a tinted row with an optional icon, and renders nothing when the message is
 * missing or empty, so a page can mount it without a check of its own.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';

interface MessageStripProps {
  message?: string;
  /**
   * Has no effect without a message.
   */
  iconSrc?: ImageSourcePropType;
}

/** One line above a page that says why the player is there. */
export const MessageStrip = ({ message, iconSrc }: MessageStripProps) =>
  message ? (
    <View style={styles.strip}>
      {iconSrc ? <Image source={iconSrc} style={styles.icon} /> : null}
      <Text style={styles.text}>{message}</Text>
    </View>
  ) : null;

/**
 * `flex: 1` on the text makes a long message wrap beside the icon.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_8,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteWithOpacity13,
  },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  text: {
    flex: 1,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: readable(SIZES.s_10),
    lineHeight: SIZES.s_14,
  },
});
