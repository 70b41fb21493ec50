/*
 * Draws the screen on which the player types a one-time code, and keeps just the typed digits and
 * their verdict in local state. Requests and refusals belong to useWalletLink, which gets the
 * mobile number read from the store and hands back the two actions and their progress. Typing goes
 * through typeCode, which decides on the button as well; pressing that passes the digits to
 * linkWith. The field shows the local verdict first, and the refusal of the request only when
 * there is none.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { PAYMENT_METHOD_TYPE, prefferedWallets } from '@/constants/paymentModes';
import { refusalReason } from '@/core/api/firstError';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { Ellipses } from '@/ui/Ellipses';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { StyledCard } from '@/ui/StyledCard';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { removeNonNumber } from '../cardRules';
import { FormField } from '../FormField';
import { PaymentModeImage } from '../PaymentModeImage';
import { useWalletLink } from './useWalletLink';

const textKeys = {
  header: 'AddCash.DirectDebitOtp.HeaderText',
  placeholder: 'AddCash.DirectDebitOtp.OtpInput.Ph',
  invalid: 'AddCash.DirectDebitOtp.InvalidOtpText',
  mismatch: 'AddCash.DirectDebitOtp.OtpMismatch',
  verifying: 'AddCash.DirectDebitOtp.Verifying.Otp',
  notReceived: 'AddCash.DirectDebitOtp.ResendOtp.Prefix',
  resend: 'AddCash.DirectDebitOtp.ResendOtp.Text',
  link: 'AddCash.DirectDebitOtp.LinkBtnTxt',
} as const;

const LEAST_LENGTH = 6;
/**
 * Leading zeros count towards the length, so 012345 passes, its number being 12345; 12345 itself
 * is too short, and 000000 fails because its number is 0. There is no upper limit here.
 */
const isCode = (text: string) => text.length >= LEAST_LENGTH && Number(text) > 0;

/** Links a wallet with the code that its provider has sent to the player's phone. */
export function DirectDebitOtp() {
  const texts = useResourceController(textKeys);
  const mobile = useAppSelector((state) => state.userDetailsReducer.userDetails.mobile) ?? '';
  const { linkWith, resendCode, isCodeUnderWay, isLinking, refusal } = useWalletLink(mobile);
  const [code, setCode] = useState('');
  const [isInvalid, setIsInvalid] = useState(false);

  // Only an array counts as a refusal, and while a new attempt runs the old one is hidden.
  const isRefused = Array.isArray(refusal) && !isLinking;
  // False without a refusal, so the field gets no error; a refusal without a readable reason falls
  // back to the mismatch text.
  const reason = isRefused && (refusalReason(refusal) || texts.mismatch);

  const typeCode = (typed: string) => {
    const digits = removeNonNumber(typed);
    setCode(digits);
    // Emptying the field leaves the verdict as it was; the button is off then anyway, because an
    // empty text is no code.
    if (digits) setIsInvalid(!isCode(digits));
  };
  const link = () => {
    Keyboard.dismiss();
    // Not awaited: progress and refusal come back through the hook's isLinking and refusal.
    void linkWith(code);
  };

  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <StyledCard style={styles.card}>
          <PaymentModeImage
            paymentType={PAYMENT_METHOD_TYPE.WALLET}
            paymentInstrumentName={prefferedWallets.paytm}
          />
          <FormField
            label={`${texts.header} ${mobile}`}
            accessibilityLabel={texts.placeholder}
            placeholder={texts.placeholder}
            error={(isInvalid && texts.invalid) || reason}
            autoComplete="one-time-code"
            keyboardType="number-pad"
            onChangeText={typeCode}
            value={code}
          />
          {isLinking && (
            <View style={styles.verifying}>
              <Text style={styles.text}>{texts.verifying}</Text>
              <Ellipses size="xs" color={COLORS.ellipses2} />
            </View>
          )}
          <Text weight="regular" style={styles.text}>
            {texts.notReceived}{' '}
            <Text
              accessibilityRole="button"
              onPress={() => void resendCode()}
              style={styles.resend}
            >
              {texts.resend}
            </Text>
          </Text>
        </StyledCard>
      </ScrollView>
      <View style={styles.footer}>
        <ButtonPrimary
          size="xxxlg"
          title={texts.link}
          disabled={!isCode(code) || isCodeUnderWay}
          onPress={link}
        />
      </View>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { padding: SIZES.s_16 },
  card: { gap: SIZES.s_16, padding: SIZES.s_16 },
  verifying: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  text: { color: COLORS.support3, fontSize: SIZES.s_14 },
  resend: {
    color: COLORS.primary1,
    fontSize: SIZES.s_14,
    textDecorationLine: 'underline',
    textTransform: 'uppercase',
  },
  footer: { padding: SIZES.s_16 },
});
