import type { Ref } from 'react';
import { StyleSheet, TextInput as SystemInput, type TextInputProps } from 'react-native';

/** As much as the texts around a field grow with the letters that the phone is set to. */
const LARGEST_SCALE = 1.05;

export type TextInput = SystemInput;

/**
 * A field as high as its style says. A phone would put room of its own around what is typed, and cut the
 * letters there.
 */
export const TextInput = ({ style, ...rest }: TextInputProps & { ref?: Ref<SystemInput> }) => (
  <SystemInput maxFontSizeMultiplier={LARGEST_SCALE} {...rest} style={[styles.bare, style]} />
);

const styles = StyleSheet.create({ bare: { padding: 0 } });
