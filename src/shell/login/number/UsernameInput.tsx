/*
 * Lays out the login's first screen and joins two hooks: useReferralCode for the invitation and
 * usePhoneLogin for the number and its submission. The referral code flows from the first into the
 * second, which sends it along with the number. Parts that come from backstage, such as the card
 * fan, the proven number and the celebration, appear once it has loaded; until then the plain
 * field and button already work. The screen itself decides when the keyboard opens.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { AppFlavor } from '@/constants/appIdentity';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useBackstage } from '../../useBackstage';
import { useAuthNavigation } from '../authNavigation';
import { ReferralEntry } from '../referral/ReferralEntry';
import { useReferralCode } from '../referral/useReferralCode';
import { MobileNumberField } from './MobileNumberField';
import { usePhoneLogin } from './usePhoneLogin';

/**
 * Kept outside the component, so the hook gets the same object on every render.
 */
const textKeys = {
  headline: 'UsernameInput.Text.RegisterPlayUnlimited',
  referralHeadline: 'UsernameInput.Text.RegisterPlayToUnlock',
  placeholder: 'UsernameInput.Text.EnterMobileNumber',
  continue: 'UsernameInput.Button.Continue',
  referralQuestion: 'UsernameInput.Text.ReferralCode',
  terms: 'UsernameInput.Text.TnC',
} as const;

/** The first screen of the login: the player's mobile number, and who sent them. */
export function UsernameInput() {
  const texts = useResourceController(textKeys);
  // Empty until the rest of the app has loaded, so each use below has to allow for that.
  const backstage = useBackstage();
  const referral = useReferralCode();
  const login = usePhoneLogin(referral.code);
  const field = useRef<TextInput>(null);
  const isCurrent = useAuthNavigation().current === ROUTES.LoginScreen;
  // Runs again when backstage arrives, which is when the visit can first be reported.
  useEffect(() => {
    void backstage?.reportVisit();
  }, [backstage]);
  // The keyboard opens at once, and again when the number has to be changed.
  useEffect(() => {
    // Focus is wanted when this screen is the current route and the phone is not busy offering a
    // number. An error asks for it even while picking.
    const isWanted = isCurrent && (!login.isPicking || login.error);
    // With a proven number on show there is no field, the ref is empty and nothing happens. A
    // field that already has focus is left alone.
    if (isWanted && !field.current?.isFocused()) field.current?.focus();
  }, [isCurrent, login.isPicking, login.error]);

  // An invitation changes the headline in the cash flavor only; the referral entry below gets the
  // referral in either case.
  const isInvited = referral.isInvited && buildConfig.FLAVOR === AppFlavor.cash;
  return (
    <FullScreenGradient>
      {backstage ? <backstage.CardFan /> : null}
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Text style={styles.headline} accessibilityRole="header">
          {isInvited ? texts.referralHeadline : texts.headline}
        </Text>
        {backstage && login.proof ? (
          <backstage.ProvenNumber number={login.number} onClear={login.forgetProof} />
        ) : (
          <MobileNumberField
            ref={field}
            number={login.number}
            placeholder={texts.placeholder}
            isInvalid={!!login.error}
            autoFocus={!login.isPicking}
            onChange={(number) => {
              // The referral is told first, then the number is stored; storing it also clears the
              // error and drops any proof.
              referral.goOn();
              login.type(number);
            }}
            onSubmit={login.submit}
          />
        )}
        {login.error ? (
          <Text style={styles.error} accessibilityRole="alert">
            {login.error}
          </Text>
        ) : null}
        <ReferralEntry question={texts.referralQuestion} referral={referral} />
        <View style={styles.button}>
          <ButtonPrimary
            title={texts.continue}
            size="xxxlg"
            fullWidth
            disabled={!login.canContinue}
            isLoading={login.isWaiting}
            onPress={login.submit}
          />
        </View>
        <Text weight="regular" style={styles.terms}>
          {texts.terms}
        </Text>
      </ScrollView>
      {backstage && referral.isOpen && !login.isPicking && !login.proof ? (
        <backstage.ReferralCelebration
          isPlaying={referral.isCelebrated}
          onEnd={() => {
            referral.endCelebration();
            // The keyboard returns only if the number is still incomplete: with nine digits the
            // field gets focus, with ten the player can press the button at once.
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
