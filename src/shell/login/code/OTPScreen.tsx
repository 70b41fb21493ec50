/*
 * Shows the field for the one-time code, the reason of a refusal and the ways to get help. Code,
 * wait and actions come from `useOtpLogin`, while the refusal is read from the store. What the
 * player types goes to `login.setCode`, and the button or the field hands it on to `login.verify`.
 * A code that becomes empty brings back the focus, and together with a refusal it marks the field
 * as invalid.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { refusalReason } from '@/core/api/firstError';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { withStore } from '@/store/withStore';
import { ButtonPrimary } from '@/ui/Button';
import { CodeInput } from '@/ui/codeInput/CodeInput';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { openDialer } from '@/utils/appLinks';
import { CardFan } from '../CardFan';
import { useOtpLogin } from './useOtpLogin';

/**
 * The button waits for this many characters: `123` keeps it disabled, `1234` enables it. `verify`
 * itself turns away only an empty code.
 */
const CODE_LENGTH = 4;

const textKeys = {
  sentTo: 'OTPScreen.Text.OTPSentTo',
  support: 'OTPScreen.Text.FacingIssues',
  supportNumber: 'Support.Text.CallUsNumber',
  resend: 'OTPScreen.Text.ResendOTP',
  resendIn: 'OTPScreen.Text.ResendOTPTimerIn',
  seconds: 'OTPScreen.Text.ResendOTPTimerUnits',
  continue: 'UsernameInput.Button.Continue',
  failure: 'Global.Text.GenericError',
} as const;

/** The second screen of the login: the code that came by text message. */
export const OTPScreen = withStore(function OTPScreen() {
  const texts = useResourceController(textKeys);
  const login = useOtpLogin();
  // Anything but a list counts as no refusal; `error` is then false, and neither the alert nor the
  // mark is shown.
  const refusal = useAppSelector((state) => state.validateOtpReducer.otpValidationErrors);
  // A lost line is told by a toast.
  const error = Array.isArray(refusal) && (refusalReason(refusal) || texts.failure);
  const field = useRef<TextInput>(null);
  // Looks at emptiness and not at the code itself, so that the effect below does not run at every
  // digit. From `1` to `12` the value stays false, and nothing takes the focus anew.
  const isEmpty = login.code === '';
  // The keyboard opens for the first code, and again for the next one.
  useEffect(() => {
    if (isEmpty) field.current?.focus();
  }, [isEmpty]);

  return (
    <FullScreenGradient>
      <CardFan />
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Text style={styles.sentTo}>
          {texts.sentTo}
          {'\u00a0'}
          <Text weight="bold">{login.mobile}</Text>
        </Text>
        <CodeInput
          ref={field}
          autoFocusOnLoad={false}
          code={login.code}
          codeLength={CODE_LENGTH}
          onCodeChanged={login.setCode}
          onSubmit={login.verify}
          handleOtpEvent={login.reportFill}
          isInvalid={!!error && isEmpty}
          testID="login-code"
        />
        {error ? (
          <Text style={styles.error} accessibilityRole="alert">
            {error}
          </Text>
        ) : null}
        <Resend
          secondsToWait={login.secondsToWait}
          texts={texts}
          onPress={() => {
            // The tap arrives during the wait too, so the wait is checked here; without this check
            // a tap would ask for a code too early.
            if (login.secondsToWait === 0) void login.resend();
            // If the code was empty already, `resend` leaves `isEmpty` as it is and the effect
            // stays silent, so the focus is set by hand.
            field.current?.focus();
          }}
        />
        <View style={styles.button}>
          <ButtonPrimary
            title={texts.continue}
            size="xxxlg"
            fullWidth
            disabled={login.code.length !== CODE_LENGTH}
            onPress={login.verify}
          />
        </View>
        {login.hasResent ? (
          <TouchableView
            accessibilityRole="link"
            onPress={() => openDialer(texts.supportNumber)}
            style={styles.centred}
          >
            <Text style={styles.support}>{texts.support}</Text>
          </TouchableView>
        ) : null}
      </ScrollView>
    </FullScreenGradient>
  );
});

interface ResendProps {
  secondsToWait: number;
  texts: Record<'resend' | 'resendIn' | 'seconds', string>;
  /**
   * Called at each tap, also while the wait lasts; the parent decides whether a code is asked for.
   */
  onPress: () => void;
}

/**
 * Asks for another code, once the last one has had its time to arrive. A tap before that is heard as
 * well, for one that nobody hears would close the keyboard.
 */
function Resend({ secondsToWait, texts, onPress }: ResendProps) {
  // Dims the label, tells assistive technology that the button is disabled and shows the
  // countdown, yet the touchable gets no `disabled` prop and so still hears the tap.
  const mustWait = secondsToWait > 0;
  return (
    <View style={[styles.centred, styles.resendRow]}>
      <TouchableView
        accessibilityRole="button"
        accessibilityState={{ disabled: mustWait }}
        hitSlop={SIZES.s_12}
        onPress={onPress}
      >
        <Text weight="bold" style={[styles.resend, mustWait && styles.waiting]}>
          {texts.resend}
        </Text>
      </TouchableView>
      {mustWait ? (
        <Text weight="regular" style={styles.countdown}>
          {texts.resendIn} {secondsToWait} {texts.seconds}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * In a style list the later entry wins, so `waiting` replaces the colour of `resend` and leaves
 * its size.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.s_20, padding: SIZES.s_24 },
  sentTo: {
    color: COLORS.white,
    fontSize: SIZES.s_16,
    lineHeight: SIZES.s_24,
    textAlign: 'center',
  },
  error: {
    marginTop: -SIZES.s_8,
    color: COLORS.danger1,
    fontSize: SIZES.s_14,
    textAlign: 'center',
  },
  centred: { alignSelf: 'center' },
  support: { color: COLORS.secondary1, fontSize: SIZES.s_14, textDecorationLine: 'underline' },
  resendRow: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  resend: { color: COLORS.secondary1, fontSize: SIZES.s_14 },
  waiting: { color: COLORS.whiteAccentWithOpacity50 },
  countdown: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_14 },
  button: { flexDirection: 'row' },
});
