import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import { COLORS } from '@/ui/theme';
import { composeEmail, openDialer } from '@/utils/appLinks';

const phoneNumber = /^\+?\d[\d\s-]{2,18}$/;
const emailAddress = /^[\w.+-]+@[\w-]+(\.[\w-]+)+$/;

/**
 * The ways to reach support are texts, which a download may change: only a plain number or one bare
 * address can be called or written to.
 */
export function ContactLink({ text, size }: { text: string; size: number }) {
  const open = phoneNumber.test(text)
    ? openDialer
    : emailAddress.test(text)
      ? composeEmail
      : undefined;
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
  link: { color: COLORS.tnc },
});
