/*
 * Draws the input for the amount and lights up its border while it has the focus.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TextInput } from '@/foundation/ui/TextInput';
import { useResourceController } from '@/locale';
import { fieldBox } from '@/ui/Field';
import { fontFace } from '@/ui/fonts';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = { amount: 'WithdrawScreen.Text.EnterAmount' } as const;

interface AmountFieldProps {
  /**
   * Kept as text by the parent, so half-typed amounts such as "12." survive a render.
   */
  value: string;
  /**
   * Gets the text just as typed. The decimal input mode only picks a keyboard and checks nothing,
   * so validation is up to the caller.
   */
  onChange: (typed: string) => void;
}

export function AmountField({ value, onChange }: AmountFieldProps) {
  const texts = useResourceController(textKeys);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <TextInput
      aria-label={texts.amount}
      inputMode="decimal"
      onBlur={() => setIsFocused(false)}
      onChangeText={onChange}
      onFocus={() => setIsFocused(true)}
      placeholder={texts.amount}
      placeholderTextColor={COLORS.whiteAccentWithOpacity50}
      selectionColor={COLORS.secondary2}
      style={[styles.field, isFocused && styles.focused]}
      value={value}
    />
  );
}

/**
 * The focused style comes second in the array and so overrides the border colour of the box.
 */
const styles = StyleSheet.create({
  field: {
    ...fieldBox,
    color: COLORS.white,
    fontSize: SIZES.s_16,
    ...fontFace('semi-bold'),
  },
  focused: { borderColor: COLORS.secondary2 },
});
