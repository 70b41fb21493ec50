/*
 * Draws the row for an Indian mobile number: a fixed +91, a separator and the input. The number
 * belongs to the parent; the one state kept here is whether the input has focus, which colors the
 * border. Each edit passes through readMobileNumber before the parent hears of it, so the value
 * that comes back may differ from the typed text.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '@/foundation/ui/TextInput';
import { fontFace } from '@/ui/fonts';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { readMobileNumber } from './mobileNumber';

interface MobileNumberFieldProps {
  /**
   * Goes without the country prefix, which is drawn beside the input.
   */
  number: string;
  placeholder: string;
  isInvalid: boolean;
  autoFocus: boolean;
  /**
   * Lets the parent open the keyboard by focusing the input.
   */
  ref: Ref<TextInput>;
  /**
   * Gets the cleaned text: a pasted "+91 12345 67890" arrives as "1234567890". Text that holds no
   * whole number is cut to its first ten characters.
   */
  onChange: (number: string) => void;
  onSubmit: () => void;
}

export function MobileNumberField({
  number,
  placeholder,
  isInvalid,
  autoFocus,
  ref,
  onChange,
  onSubmit,
}: MobileNumberFieldProps) {
  // Starts from autoFocus so that the border is already right on the first render, before onFocus
  // has fired.
  const [isFocused, setIsFocused] = useState(autoFocus);
  // In the style list the invalid border comes after the focused one and so wins when both apply.
  return (
    <View style={[styles.box, isFocused && styles.focused, isInvalid && styles.invalid]}>
      <Text weight="bold" style={styles.country}>
        +91
      </Text>
      <View style={styles.separator} />
      <TextInput
        ref={ref}
        accessibilityLabel={placeholder}
        autoComplete="tel-national"
        autoFocus={autoFocus}
        blurOnSubmit={false}
        inputMode="numeric"
        onBlur={() => setIsFocused(false)}
        onChangeText={(text) => onChange(readMobileNumber(text))}
        onFocus={() => setIsFocused(true)}
        onSubmitEditing={onSubmit}
        placeholder={placeholder}
        placeholderTextColor={COLORS.whiteAccentWithOpacity60}
        selectionColor={COLORS.secondary2}
        style={[styles.input, number !== '' && styles.typed]}
        testID="login-number"
        value={number}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SIZES.s_56,
    paddingHorizontal: SIZES.s_16,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity20,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  focused: { borderColor: COLORS.secondary2 },
  invalid: { borderColor: COLORS.danger1 },
  country: { color: COLORS.white, fontSize: SIZES.s_18 },
  separator: {
    width: SIZES.s_1,
    height: SIZES.s_24,
    marginHorizontal: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity20,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: COLORS.white,
    fontSize: SIZES.s_16,
    ...fontFace('semi-bold'),
  },
  typed: { fontSize: SIZES.s_20, letterSpacing: 1.5 },
});
