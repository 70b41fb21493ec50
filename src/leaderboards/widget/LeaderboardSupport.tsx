/*
 * Shows a phone number and an email address as two links within one line of text, under a short
 * invitation to call.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { composeEmail, openDialer } from '@/utils/appLinks';

const textKeys = {
  callUs: 'Global.CallUs',
  mobile: 'Global.Support.Mobile',
  email: 'Global.Support.Email',
} as const;

/** Ways to reach support, below the boards. */
export function LeaderboardSupport() {
  // The number and the address come from the language resources, and the same string is both shown
  // and handed to the dialer or the mail composer. Changing a text there therefore changes where
  // the link leads, so it must stay usable as a number or an address.
  const { callUs, mobile, email } = useResourceController(textKeys);
  return (
    <View style={styles.support}>
      <Text style={styles.text}>{callUs}</Text>
      <Text style={styles.text}>
        <Text accessibilityRole="link" onPress={() => openDialer(mobile)} style={styles.link}>
          {mobile}
        </Text>
        {' or '}
        <Text accessibilityRole="link" onPress={() => composeEmail(email)} style={styles.link}>
          {email}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  support: { alignItems: 'center', gap: SIZES.s_4, paddingVertical: SIZES.s_8 },
  text: {
    color: COLORS.whiteAccentWithOpacity70,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_24,
    textAlign: 'center',
  },
  link: { textDecorationLine: 'underline' },
});
