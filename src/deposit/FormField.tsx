/*
 * Lays out a form entry as a name above, the control in the middle and an error below. FormField
 * builds on Labelled: it fills the middle with a bordered box that holds the text input and
 * whatever trails it. The one thing it remembers is whether the input has focus, to colour the
 * border; the typed value stays with the caller, whose value and change handlers pass through with
 * the other props.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { TextInput } from '@/foundation/ui/TextInput';
import { fontFace } from '@/ui/fonts';
import { Text } from '@/ui/Text';
import { COLORS, PLACEHOLDER_TEXT_COLOR, SIZES } from '@/ui/theme';

interface LabelledProps {
  label: string;
  /** What is wrong with the value. */
  error?: string | false;
  children?: ReactNode;
}

/** Something to fill in on a light card, under its name. */
export const Labelled = ({ label, error, children }: LabelledProps) => (
  <View style={styles.labelled}>
    <Text style={styles.label}>{label}</Text>
    {children}
    {error ? (
      <Text accessibilityLiveRegion="polite" style={styles.error}>
        {error}
      </Text>
    ) : null}
  </View>
);

interface FormFieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
  label: string;
  error?: string | false;
  /** What stands at the end of the line. */
  children?: ReactNode;
}

/**
 * The order of the props matters: the caller's are spread after the defaults, so autoCorrect or
 * the accessibility label can be overridden, but before the handlers and the style, which stay the
 * field's own. That is why onFocus and onBlur are taken out first and called from the wrappers.
 */
export function FormField({ label, error, children, onFocus, onBlur, ...input }: FormFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <Labelled label={label} error={error}>
      <View style={[styles.box, isFocused && styles.focused]}>
        <TextInput
          accessibilityLabel={label}
          autoCorrect={false}
          placeholderTextColor={PLACEHOLDER_TEXT_COLOR}
          selectionColor={COLORS.tnc}
          {...input}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={styles.input}
        />
        {children}
      </View>
    </Labelled>
  );
}

const styles = StyleSheet.create({
  labelled: { gap: SIZES.s_6 },
  label: { color: COLORS.blackAccent2, fontSize: SIZES.s_12 },
  error: { color: COLORS.danger2, fontSize: SIZES.s_12 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    height: SIZES.s_44,
    paddingHorizontal: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.support15,
    borderRadius: SIZES.s_6,
  },
  focused: { borderColor: COLORS.tnc },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: COLORS.support3,
    fontSize: SIZES.s_14,
    ...fontFace(),
  },
});
