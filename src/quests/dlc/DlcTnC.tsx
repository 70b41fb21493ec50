import { StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { SIZES } from '@/ui/theme';
import { type TermsProps, TermsSheet } from '../terms/TermsSheet';

const textKeys = { title: 'DLC.Text.TnCHeader' } as const;

/** The terms of the daily rewards. */
export const DlcTnC = (props: TermsProps) => (
  <TermsSheet title={useResourceController(textKeys).title} termsStyle={styles.terms} {...props} />
);

const styles = StyleSheet.create({
  // A browser measures the text alone; these terms hold pictures as well, and scroll then.
  terms: { minHeight: SIZES.s_250 },
});
