/*
 * Asks for the mobile number, typed or picked, together with an optional referral code, and hands
 * both to the phone login. Two hooks hold the state: one for the referral and one for the login,
 * which needs the referral's code. The number field gives way to the proven number once there is a
 * proof, and clearing that brings the field back. Decoration and reporting wait for firstScreen,
 * so they do not compete with the first picture.
 */
import { lazy, Suspense, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { AppFlavor } from '@/constants/common';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { firstScreen } from '../firstScreen';
import { useAuthNavigation } from '../session/authNavigation';
import { loadLoginSteps } from '../session/loadLoginSteps';
import { MobileNumberField } from './MobileNumberField';
import { getIsNewAppInstalledFlagFromAS, setIsNewAppInstalledFlagFromAS } from './newInstall';
import { ProvenNumber } from './ProvenNumber';
import { ReferralCelebration } from './ReferralCelebration';
import { ReferralEntry } from './ReferralEntry';
import { reportToEngagement, reportToProduct } from './report';
import { usePhoneLogin } from './usePhoneLogin';
import { useReferralCode } from './useReferralCode';

const textKeys = {
  headline: 'UsernameInput.Text.RegisterPlayUnlimited',
  referralHeadline: 'UsernameInput.Text.RegisterPlayToUnlock',
  placeholder: 'UsernameInput.Text.EnterMobileNumber',
  continue: 'UsernameInput.Button.Continue',
  terms: 'UsernameInput.Text.TnC',
} as const;

/** Comes with the next steps, which are loaded as soon as this screen stands. Nobody waits for it. */
const CardFan = lazy(async () => {
  await firstScreen;
  // A failed load turns into a component that draws nothing, where a rejection would be thrown
  // while rendering. React keeps the outcome of a lazy component, so a later mount does not try
  // again.
  const steps = await loadLoginSteps().catch(() => undefined);
  return { default: steps?.CardFan ?? (() => null) };
});

async function reportVisit(): Promise<void> {
  reportToEngagement(ANALYTIC_EVENTS.CleverTap.LanguageChange, { fromScreen: ROUTES.LoginScreen });
  // Read before it is set below: in the other order the report would carry the value that this
  // very visit has just stored.
  const isNewAppInstalled = await getIsNewAppInstalledFlagFromAS();
  reportToProduct('UserPhoneNumberEntryScreenLoad', { isNewAppInstalled });
  await setIsNewAppInstalledFlagFromAS();
}

/** The first screen of the login: the player's mobile number, and who sent them. */
export function UsernameInput() {
  const texts = useResourceController(textKeys);
  const referral = useReferralCode();
  const login = usePhoneLogin(referral.code);
  const field = useRef<TextInput>(null);
  // This screen stays mounted behind the later ones, so coming back causes no new mount. The
  // navigator's current route is what reveals the return.
  const isCurrent = useAuthNavigation().current === ROUTES.LoginScreen;
  useEffect(() => {
    void firstScreen.then(reportVisit);
  }, []);
  // The keyboard opens at once, and again when the number has to be changed.
  useEffect(() => {
    // No focus while a number is being picked, unless there is an error, and none while another
    // screen is in front. The field is absent while a proven number is shown, hence the optional
    // call.
    if (isCurrent && (!login.isPicking || login.error)) field.current?.focus();
  }, [isCurrent, login.isPicking, login.error]);

  // Affects only the headline: a stored code changes it in the cash app and nowhere else.
  const isInvited = referral.isStored && buildConfig.FLAVOR === AppFlavor.cash;
  return (
    <FullScreenGradient>
      <Suspense fallback={null}>
        <CardFan />
      </Suspense>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Text style={styles.headline} accessibilityRole="header">
          {isInvited ? texts.referralHeadline : texts.headline}
        </Text>
        {login.proof ? (
          <ProvenNumber number={login.number} onClear={login.forgetProof} />
        ) : (
          <MobileNumberField
            ref={field}
            number={login.number}
            placeholder={texts.placeholder}
            isInvalid={!!login.error}
            onChange={login.type}
            onSubmit={login.submit}
          />
        )}
        {login.error ? (
          <Text style={styles.error} accessibilityRole="alert">
            {login.error}
          </Text>
        ) : null}
        <ReferralEntry referral={referral} />
        <View style={styles.button}>
          <ButtonPrimary
            title={texts.continue}
            size="xxxlg"
            fullWidth
            disabled={!login.canContinue}
            onPress={login.submit}
          />
        </View>
        <Text weight="regular" style={styles.terms}>
          {texts.terms}
        </Text>
      </ScrollView>
      {referral.isOpen && !login.isPicking && !login.proof ? (
        <ReferralCelebration
          isPlaying={referral.isCelebrated}
          onEnd={() => {
            referral.endCelebration();
            // The keyboard comes up after the celebration only if something is still needed; with
            // the continue button already enabled it would merely cover the page.
            if (!login.canContinue) field.current?.focus();
          }}
        />
      ) : null}
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_16, padding: SIZES.s_24 },
  headline: {
    marginBottom: SIZES.s_8,
    color: COLORS.white,
    fontSize: SIZES.s_24,
    lineHeight: SIZES.s_32,
    textAlign: 'center',
  },
  error: { marginTop: -SIZES.s_8, color: COLORS.danger1, fontSize: SIZES.s_14 },
  button: { flexDirection: 'row' },
  terms: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12, textAlign: 'center' },
});
