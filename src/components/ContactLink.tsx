import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { composeEmail, isEmailAddress, isPhoneNumber, openDialer } from '@/utils/appLinks';

/** A way to reach support: only a plain number or one bare address can be called or written to. */
export function ContactLink({ text, size }: { text: string; size: number }) {
  const open = isPhoneNumber(text) ? openDialer : isEmailAddress(text) ? composeEmail : undefined;
  return (
    <Text
      accessibilityRole={open && 'link'}
      onPress={open && (() => open(text))}
      style={[styles.text, open && styles.link, { fontSize: size }]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { color: COLORS.white },
  // Takes touches above and below its line, without more room.
  link: { marginVertical: -SIZES.s_12, paddingVertical: SIZES.s_12, color: COLORS.tnc },
});
