/*
 * Turns one entry of `DOCUMENT_STEPS` into rows. `of` picks the pictures and text keys, the locale
 * hook resolves the keys, and `STEPS` sets the order of the rows.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { SIZES } from '@/ui/theme';
import { DocumentRow } from './DocumentRow';
import { DOCUMENT_STEPS, STEPS } from './documents';

interface DocumentStepsProps {
  of: keyof typeof DOCUMENT_STEPS;
  /** Pictures of another app's pages need room, and an arrow from each to the next. */
  areScreenshots?: boolean;
}

export function DocumentSteps({ of, areScreenshots = false }: DocumentStepsProps) {
  const { images, textKeys } = DOCUMENT_STEPS[of];
  const texts = useResourceController<(typeof STEPS)[number]>(textKeys);
  return (
    <View style={styles.steps}>
      {STEPS.map((step) => {
        // With screenshots, the first and second steps get an arrow and are aligned to the top,
        // while the third has nothing to lead on to and stays centred. Without them this is false
        // for each step.
        const leadsOn = areScreenshots && step !== 'third';
        return (
          <DocumentRow
            key={step}
            content={texts[step]}
            image={images[step]}
            showNextIcon={leadsOn}
            style={leadsOn && styles.topAligned}
            imageStyle={areScreenshots && styles.screenshot}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { gap: SIZES.s_16, paddingVertical: SIZES.s_16 },
  topAligned: { alignItems: 'flex-start' },
  screenshot: { width: SIZES.s_120, height: SIZES.s_150 },
});
