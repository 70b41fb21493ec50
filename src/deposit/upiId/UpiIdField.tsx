/*
 * Wraps the form field for a UPI id and puts a sign of the check's state at its side. It is
 * controlled: the parent owns the text and the verdict, and changes go back through `type` and
 * `checkAgain`.
 */
import type { Ref } from 'react';
import { Image, StyleSheet, type TextInput } from 'react-native';
import { useResourceController } from '@/locale';
import { depositImages } from '@/ui/images/depositImages';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { FormField } from '../FormField';
import type { Verdict } from './useVpaCheck';

const textKeys = {
  label: 'AddCash.UPI.label',
  verify: 'AddCash.UPI.VerifiedText.Verify',
} as const;

interface UpiIdFieldProps {
  ref?: Ref<TextInput>;
  upiId: string;
  /**
   * Undefined when the present text has no check under way or finished, and then no sign is shown.
   */
  verdict?: Verdict;
  type: (text: string) => void;
  checkAgain: () => void;
}

/** Takes a UPI id and says whether there is one. */
export function UpiIdField({ ref, upiId, verdict, type, checkAgain }: UpiIdFieldProps) {
  const texts = useResourceController(textKeys);
  // At most one sign appears, as each depends on a different verdict. 'unknown' has none, since
  // asking again about the same id is offered only for 'unreachable'.
  return (
    <FormField
      ref={ref}
      label={texts.label}
      placeholder="e.g. someone@bank"
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="off"
      value={upiId}
      onChangeText={type}
    >
      {verdict === 'checking' ? <Spinner size="small" color={COLORS.tnc} /> : null}
      {verdict === 'accepted' ? (
        <Image source={depositImages.greenTick} style={styles.tick} />
      ) : null}
      {verdict === 'unreachable' ? (
        <Text accessibilityRole="button" onPress={checkAgain} style={styles.verify}>
          {texts.verify}
        </Text>
      ) : null}
    </FormField>
  );
}

const styles = StyleSheet.create({
  tick: { width: SIZES.s_20, height: SIZES.s_20 },
  verify: { color: COLORS.link, fontSize: SIZES.s_14 },
});
