/*
 * Wraps the text input with settings that suit a name and shows the error below it as an alert.
 * The text itself belongs to the caller, who passes value and handlers through the props. An
 * effect tied to the error moves the focus.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { USER_NAME_CHAR_LIMIT } from '@/constants/limits';
import { TextInput } from '@/foundation/ui/TextInput';
import { fontFace } from '@/ui/fonts';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface DisplayNameFieldProps extends TextInputProps {
  /** Why the last name was not saved. */
  error: string;
}

/** The keyboard opens at once, and again when the name has to be changed. */
export function DisplayNameField({ error, ...props }: DisplayNameFieldProps) {
  // Filled by the time the effect runs, so the first run already finds the input. Later runs need
  // a changed error; the same text twice in a row moves no focus.
  const field = useRef<TextInput>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new error asks for another name.
  useEffect(() => field.current?.focus(), [error]);
  // The caller's props are spread last and override the settings before them, style and length
  // limit included. The keyboard stays open on submit, so a refused name can be corrected at once.
  return (
    <>
      <TextInput
        ref={field}
        accessibilityLabel={props.placeholder}
        autoComplete="off"
        autoCorrect={false}
        blurOnSubmit={false}
        maxLength={USER_NAME_CHAR_LIMIT.max}
        placeholderTextColor={COLORS.whiteAccentWithOpacity60}
        selectionColor={COLORS.secondary2}
        style={styles.name}
        testID="display-name"
        {...props}
      />
      {error ? (
        <Text style={styles.error} accessibilityRole="alert">
          {error}
        </Text>
      ) : null}
    </>
  );
}

/**
 * The font's properties are spread last, so they win over equal keys above them.
 */
const styles = StyleSheet.create({
  name: {
    alignSelf: 'center',
    width: '80%',
    height: SIZES.s_48,
    borderBottomWidth: SIZES.s_1,
    borderBottomColor: COLORS.whiteAccentWithOpacity32,
    color: COLORS.white,
    fontSize: SIZES.s_20,
    textAlign: 'center',
    ...fontFace('semi-bold'),
  },
  error: { color: COLORS.danger1, fontSize: SIZES.s_14, textAlign: 'center' },
});
