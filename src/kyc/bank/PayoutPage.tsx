/*
 * Lays out the page that both payout screens share: header, fields, declaration, button and the
 * cover shown during work. It keeps no state and follows `refusal`: without it the fields and the
 * submit button show, with it the caller's card, a hint and a retry button. The caller has to
 * clear the refusal in onRetry, or the fields do not come back.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Header } from '@/components/header/Header';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { StyledCard } from '@/ui/StyledCard';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { useWorkCover } from '../useWorkCover';
import { WorkingSheet } from '../WorkingSheet';

const textKeys = {
  declaration: 'KYC.Text.Upi.BannedStateMessage',
  retry: 'KYC.Text.RetryAcVerification',
  wait: 'KYC.Text.Lottie.PleaseGiveMoment',
  verifying: 'KYC.Text.Lottie.VerifyingBankDetails',
} as const;

interface PayoutPageProps {
  /** A locale key. */
  title: string;
  /**
   * Already translated, unlike the title.
   */
  heading: string;
  /** The fields. */
  children: ReactNode;
  /**
   * Spread onto the button, so the names have to match its props.
   */
  submit: { title: string; disabled: boolean; onPress: () => void };
  /**
   * Brings isVisible for the cover. The title and details are set after the spread, so they win
   * over any that it holds.
   */
  workingSheet: ReturnType<typeof useWorkCover>['sheet'];
  /** Stands in place of the fields until the player tries again. */
  refusal?: { card: ReactNode; hint: string; onRetry: () => void };
}

/** The page on which a bank account or a UPI id is entered. */
export function PayoutPage(props: PayoutPageProps) {
  const { title, heading, children, submit, workingSheet, refusal } = props;
  const texts = useResourceController(textKeys);
  // With taps "handled", a press on a button or suggestion counts while the keyboard is open; by
  // default the first tap would only close the keyboard.
  return (
    <>
      <Header title={title} />
      <FullScreenGradient>
        <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
          {refusal ? (
            refusal.card
          ) : (
            <StyledCard style={styles.card}>
              <Text weight="bold" accessibilityRole="header" style={styles.heading}>
                {heading}
              </Text>
              {children}
            </StyledCard>
          )}
          <Text style={styles.declaration}>{texts.declaration}</Text>
          {refusal ? (
            <>
              <Text style={styles.hint}>{refusal.hint}</Text>
              <ButtonPrimary title={texts.retry} size="xxxlg" onPress={refusal.onRetry} />
            </>
          ) : (
            <ButtonPrimary {...submit} size="xxxlg" />
          )}
        </ScrollView>
      </FullScreenGradient>
      <WorkingSheet {...workingSheet} title={texts.wait} details={texts.verifying} />
    </>
  );
}

/**
 * flexGrow lets short content fill the height, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SIZES.s_16, padding: SIZES.s_16 },
  card: { gap: SIZES.s_12, marginBottom: 0, padding: SIZES.s_16 },
  heading: { color: COLORS.support3, fontSize: SIZES.s_16 },
  declaration: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
  },
  hint: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
});
