/*
 * Shows a card with the account that failed verification and the reason under it, and reports to
 * analytics that this was seen. Everything comes through props, and retrying is left to the page
 * around it. Each value of the account goes through Detail, which drops what is not given, so one
 * card serves bank accounts and UPI ids alike.
 */
import { useEffect } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import type { BANK_VERIFY_METHODS } from '@/constants/kyc';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { Icon } from '@/ui/icons/Icon';
import { appImages, KycImages } from '@/ui/images/appImages';
import { documentImages } from '@/ui/images/documentImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { getKycPropertiesForMixpanelEvents } from '@/utils/kycStatusHelpers';

/**
 * Locale keys, not texts. The hook gives back an object with the same names, so a key added here
 * can be read from `texts` at once.
 */
const textKeys = {
  title: 'KYC.Text.Bank.BankVerificationFailed',
  paymentMode: 'KYC.Text.Bank.PaymentMode',
  ifsc: 'KYC.Text.BankIFSC',
  upiId: 'KYC.Text.UpiId',
  accountNo: 'KYC.Text.Bank.AcNo',
} as const;

interface BankVerificationErrorProps {
  /** What the server said. */
  errorText: string;
  /**
   * Goes to analytics only; the player sees errorText.
   */
  failureCode: number | string;
  /**
   * One of the values of the constant, meant for the report. The card shows paymentMode instead.
   */
  paymentMethod: (typeof BANK_VERIFY_METHODS)[keyof typeof BANK_VERIFY_METHODS];
  /** The method as players call it. */
  paymentMode: string;
  /**
   * Sent as `flow` in the report and not shown.
   */
  source?: string;
  /**
   * A bank account brings ifsc and accountNo, a UPI id brings upiId. A value that is missing or
   * empty loses its heading too.
   */
  ifsc?: string;
  accountNo?: string;
  upiId?: string;
}

/** Shows which account could not be verified, and why. */
export function BankVerificationError({
  errorText,
  failureCode,
  paymentMethod,
  paymentMode,
  source,
  ifsc,
  accountNo,
  upiId,
}: BankVerificationErrorProps) {
  const texts = useResourceController(textKeys);
  // Runs after the card is rendered, and again when a listed value changes, so a second, different
  // failure is reported as well. Every prop that the report uses has to be in the list, or a
  // change of it would go unreported.
  useEffect(() => {
    // The spread comes first, so a field named here wins over a KYC property of the same name.
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.BankVerificationFailureScreenLoaded, {
      ...getKycPropertiesForMixpanelEvents(false),
      paymentMethod,
      failureReason: errorText,
      flow: source,
      failureErrorCode: failureCode,
    });
  }, [errorText, paymentMethod, source, failureCode]);
  return (
    <ImageBackground source={documentImages.ringsBg} imageStyle={styles.rings} resizeMode="contain">
      <View style={styles.card}>
        <Image source={KycImages.bankVerificationErrorBg} style={styles.picture} />
        <View style={styles.details}>
          <View style={styles.row}>
            <Icon name="alert-red-icon" iconStyle={styles.icon} />
            <Text weight="bold" accessibilityRole="header" style={styles.title}>
              {texts.title}
            </Text>
          </View>
          <View style={styles.line} />
          <View style={styles.row}>
            <Detail heading={texts.paymentMode} value={paymentMode} />
            <Detail heading={texts.ifsc} value={ifsc} />
          </View>
          <Detail heading={texts.upiId} value={upiId} />
          <Detail heading={texts.accountNo} value={accountNo} />
        </View>
      </View>
      <View style={[styles.row, styles.reason]}>
        <Image source={appImages.infoRedBg} style={styles.icon} />
        <Text style={styles.reasonText}>{errorText}</Text>
      </View>
    </ImageBackground>
  );
}

/**
 * Used further up although it is a const: the component reads it only when it renders, after the
 * whole module has run.
 */
const Detail = ({ heading, value }: { heading: string; value?: string }) =>
  value ? (
    <View style={styles.detail}>
      <Text style={styles.heading}>{heading}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  ) : null;

/**
 * `detail` has flexGrow so that payment mode and IFSC share the spare width of their row. Without
 * an IFSC the payment mode takes the whole row.
 */
const styles = StyleSheet.create({
  rings: { width: '100%', height: '100%' },
  card: {
    overflow: 'hidden',
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.support6,
  },
  picture: { width: '100%', height: SIZES.s_110 },
  details: { gap: SIZES.s_12, padding: SIZES.s_16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  icon: { width: SIZES.s_18, height: SIZES.s_18 },
  title: { flex: 1, color: COLORS.danger1, fontSize: SIZES.s_16 },
  line: { height: SIZES.s_1, backgroundColor: COLORS.whiteAccentWithOpacity15 },
  detail: { flexGrow: 1, gap: SIZES.s_2 },
  heading: {
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_11,
    textTransform: 'uppercase',
  },
  value: { color: COLORS.white, fontSize: SIZES.s_14 },
  reason: {
    marginTop: SIZES.s_12,
    padding: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderRadius: SIZES.s_8,
    borderColor: COLORS.danger1,
  },
  reasonText: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
