/*
 * Gives the shared text input the look and defaults of the payout forms. The order of the props
 * matters: whatever a caller passes comes after the defaults and replaces them. Only `style` is
 * taken out and merged, so a caller's style adds to the field's look.
 */
import { StyleSheet, type TextInputProps } from 'react-native';
import { TextInput } from '@/foundation/ui/TextInput';
import { fontFace } from '@/ui/fonts';
import { COLORS, KYC_INPUT_BOX_PLACEHOLDER_COLOR, SIZES } from '@/ui/theme';

/** A field on a light card; its placeholder is its only label. */
export const BankField = ({ style, ...input }: TextInputProps) => (
  <TextInput
    accessibilityLabel={input.placeholder}
    autoComplete="off"
    autoCorrect={false}
    placeholderTextColor={KYC_INPUT_BOX_PLACEHOLDER_COLOR.bank}
    selectionColor={COLORS.support3}
    {...input}
    style={[styles.field, style]}
  />
);

const styles = StyleSheet.create({
  field: {
    height: SIZES.s_48,
    paddingHorizontal: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.blackAccent2,
    borderRadius: SIZES.s_8,
    color: COLORS.support3,
    fontSize: SIZES.s_14,
    ...fontFace('semi-bold'),
  },
});
