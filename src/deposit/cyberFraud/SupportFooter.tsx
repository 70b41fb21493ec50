/*
 * Offers two ways to reach support, a button that starts an email and a line with a phone number.
 * It stands at the end of both the overlay and the sheet. Address and number are looked up like
 * other texts, so a change to them belongs in the locale resources.
 */
import { StyleSheet, View } from 'react-native';
import { ContactLink } from '@/components/ContactLink';
import { useResourceController } from '@/locale';
import { ButtonTransparent } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { composeEmail } from '@/utils/appLinks';

/**
 * The overlay's own link uses the same `SupportEmail` key, so the link and this button name one
 * address.
 */
const textKeys = {
  email: 'CyberFraudModal.Text.SupportEmail',
  emailNow: 'CyberFraudModal.Text.EmailNow',
  callUs: 'CyberFraudModal.Text.CallUs',
  number: 'Global.Support.Mobile',
};

/** Where the documents go, and whom to call about them. */
export function SupportFooter() {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.footer}>
      <View style={styles.outline}>
        <ButtonTransparent
          color={COLORS.white}
          size="xxxlg"
          title={texts.emailNow}
          onPress={() => composeEmail(texts.email)}
        />
      </View>
      <Text weight="regular" style={styles.call}>
        {texts.callUs} <ContactLink text={texts.number} size={SIZES.s_14} />
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: SIZES.s_12, padding: SIZES.s_16 },
  outline: { borderWidth: 1, borderColor: COLORS.secondary2, borderRadius: SIZES.s_28 },
  call: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
});
