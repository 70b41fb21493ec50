/*
 * Shows a centred heading and a line of advice, both localized. It has no props and offers no
 * retry, so its parent alone decides when it comes and goes.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  failure: 'AddCash.PaymentModes.error.heading',
  advice: 'AddCash.PaymentModes.error.content',
} as const;

/** Stands where the ways to pay would be. */
export function ModesUnavailable() {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.failure}>
      <Text style={styles.heading}>{texts.failure}</Text>
      <Text style={styles.advice}>{texts.advice}</Text>
    </View>
  );
}

/**
 * Both texts are white and the box sets no background, so it needs a dark surface behind it.
 */
const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: SIZES.s_8, padding: SIZES.s_24 },
  heading: { color: COLORS.white, fontSize: SIZES.s_16 },
  advice: { color: COLORS.white, fontSize: SIZES.s_14, opacity: 0.6 },
});
