/*
 * Defines the legal pages as thin wrappers around one shared page component. They differ in the
 * text, in whether they report a load event and, for the certificate, in an image beneath the
 * text.
 */
import { Image, StyleSheet } from 'react-native';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useIsTestUser } from '@/store/useIsTestUser';
import { appImages } from '@/ui/images/appImages';
import { LegalText } from './LegalText';

const { SupportRNGCertificationLoad, SupportFairPlayPolicyLoad } = ANALYTIC_EVENTS.MixPanel;

/**
 * Kept at module level so that a page hands over the same object with each render, as `LegalText`
 * asks.
 */
const textKeys = {
  certificate: { text: 'AboutUs.RNGCertificate.RNGCertificateText' },
  fairPlay: { text: 'AboutUs.FairPlayPolicy.FairPlayPolicyText' },
  terms: { text: 'AboutUs.TermsConditions.TermsConditionsText' },
  testerTerms: { text: 'AboutUs.TermsConditions.TermsConditionsTextRuvaRozo' },
  privacy: { text: 'AboutUs.PrivacyPolicy.PrivacyPolicyText' },
};

export const RNGCertificate = () => (
  <LegalText textKeys={textKeys.certificate} loadEvent={SupportRNGCertificationLoad}>
    <Image source={appImages.RNGCertificate} style={styles.certificate} />
  </LegalText>
);

export const FairPlayPolicy = () => (
  <LegalText textKeys={textKeys.fairPlay} loadEvent={SupportFairPlayPolicyLoad} />
);

export function TermsAndConditions() {
  // Chooses between two fixed key objects, so the text changes only when this flag does.
  const isTestUser = useIsTestUser();
  return <LegalText textKeys={isTestUser ? textKeys.testerTerms : textKeys.terms} />;
}

export const PrivacyPolicy = () => <LegalText textKeys={textKeys.privacy} />;

/**
 * The height follows from the width: 1654 / 2339 is about 0.707, so an image 300 wide is about 424
 * high.
 */
const styles = StyleSheet.create({
  certificate: { width: '100%', height: 'auto', aspectRatio: 1654 / 2339 },
});
