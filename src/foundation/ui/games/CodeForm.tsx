import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { keepsKeyboard } from '@/platform/textFields';
import { PALETTE } from '../palette';
import { SIZES } from '../sizes';
import { TextInput } from '../TextInput';
import type { Typeface } from './typeface';

interface CodeFormProps {
  Text: Typeface;
  /** The face of what the player types. */
  typedStyle: TextStyle;
  words: { title: string; hint: string };
  length: number;
  code: string;
  error: string;
  onChange: (code: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  onSubmit: () => void;
  button: ReactNode;
}

/** Asks for the code of a friend's table. */
export function CodeForm({
  Text,
  typedStyle,
  words,
  length,
  code,
  error,
  onChange,
  onFocus,
  onBlur,
  onSubmit,
  button,
}: CodeFormProps) {
  const leave = useEffectEvent(onBlur);
  // A field that is taken away tells nobody that it is left.
  useEffect(() => () => leave(), []);
  return (
    <>
      <Text weight="bold" style={styles.text}>
        {words.title}
      </Text>
      <TextInput
        accessibilityLabel={words.title}
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        // On its side a phone would hide everything but the field.
        disableFullscreenUI
        maxLength={length}
        onBlur={onBlur}
        onChangeText={onChange}
        onFocus={onFocus}
        onSubmitEditing={onSubmit}
        placeholder="EG. 123456"
        placeholderTextColor="rgba(255, 255, 255, 0.60)"
        selectTextOnFocus
        style={[styles.code, typedStyle, !!error && styles.wrong]}
        value={code}
      />
      {error ? <Text style={styles.error}>{error}</Text> : null}
      <Text style={styles.text}>{words.hint}</Text>
      {/* A browser's field would lose the cursor to it, and the form slide away beneath the finger. */}
      <View {...keepsKeyboard}>{button}</View>
    </>
  );
}

const styles = StyleSheet.create({
  text: { color: PALETTE.white, fontSize: SIZES.s_14, textAlign: 'center' },
  code: {
    height: SIZES.s_48,
    borderWidth: SIZES.s_1,
    borderRadius: SIZES.s_8,
    borderColor: 'rgba(255, 255, 255, 0.32)',
    color: PALETTE.white,
    fontSize: SIZES.s_20,
    textAlign: 'center',
  },
  wrong: { borderColor: PALETTE.danger1 },
  error: { color: PALETTE.danger1, fontSize: SIZES.s_12, textAlign: 'center' },
});
