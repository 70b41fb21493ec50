/*
 * Lays out the screen where the player enters the code for a withdrawal. State and actions come
 * from useWithdrawalCode; this component only decides what is visible and when a button works. A
 * code may arrive by typing, from the clipboard or from a message, and the field shows whichever
 * was set last. Nothing is sent until the player presses the button, even when the code filled
 * itself in.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatText, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ButtonPrimary, ButtonTransparent } from '@/ui/Button';
import { CodeInput } from '@/ui/codeInput/CodeInput';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { NoteLine } from '../NoteLine';
import { getMaskedMobileNumber } from '../payoutAccounts';
import { CODE_LENGTH, emptyClipboard, useWithdrawalCode } from './useWithdrawalCode';

/**
 * The text for bank is not shown by itself; it fills the gap in the title.
 */
const textKeys = {
  title: 'WithdrawOTPScreen.AuthenticateAccount',
  bank: 'Global.Bank',
  sentTo: 'WithdrawOTPScreen.OTPSent',
} as const;

/** Confirms a withdrawal with the code that came by text message. */
export function WithdrawOTP() {
  const texts = useResourceController(textKeys);
  // May be missing while the user details are still loading, hence the empty fallback before
  // masking. The hook below asks for them on mount, and the line updates when they arrive.
  const mobile = useAppSelector((state) => state.userDetailsReducer.userDetails.mobile);
  // The note and the countdown are independent: a note about a failed attempt can stand above a
  // running wait.
  const { code, typeCode, note, secondsToWait, verify, resend } = useWithdrawalCode();
  // The countdown and the resend button take each other's place, so another code can't be asked
  // for before the wait reaches zero. The verify button needs exactly CODE_LENGTH characters; it
  // checks the length, not that they are digits. Taps reach the buttons while the keyboard is open
  // because the scroll view leaves handled taps alone.
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Text weight="bold" style={styles.title}>
          {formatText(texts.title, texts.bank)}
        </Text>
        <Text style={styles.sentTo}>
          {formatText(texts.sentTo, getMaskedMobileNumber(mobile ?? ''))}
        </Text>
        <CodeInput
          code={code}
          codeLength={CODE_LENGTH}
          onCodeChanged={typeCode}
          handleOtpEvent={emptyClipboard}
          testID="withdrawal-code"
        />
        {note ? <NoteLine note={note} style={styles.note} /> : null}
        {secondsToWait > 0 ? (
          <Text style={styles.countdown}>Resend in {secondsToWait} sec</Text>
        ) : (
          <ButtonTransparent
            title="Resend OTP"
            size="lg"
            color={COLORS.secondary1}
            onPress={() => void resend()}
          />
        )}
        <View style={styles.button}>
          <ButtonPrimary
            title="Verify and Withdraw"
            size="xxxlg"
            fullWidth
            disabled={code.length !== CODE_LENGTH}
            onPress={() => void verify()}
          />
        </View>
      </ScrollView>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_20, padding: SIZES.s_24 },
  title: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
  sentTo: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    textAlign: 'center',
  },
  note: { fontSize: SIZES.s_14, fontStyle: 'italic', textAlign: 'center' },
  countdown: {
    color: COLORS.whiteAccentWithOpacity70,
    fontSize: SIZES.s_14,
    textAlign: 'center',
  },
  button: { flexDirection: 'row' },
});
