import { TextInput, type TextInputProps, type ViewProps } from 'react-native';

/** Shows dots in place of what is typed. */
export const masked: TextInputProps = { secureTextEntry: true };

/** Takes no copy of a text: the player has to read what they type. */
export const typedOnly: TextInputProps = { contextMenuHidden: true };

/** For what can be touched without closing the keyboard. */
export const keepsKeyboard: ViewProps = {};

/** Whoever types in a field loses it to no other that opens by itself. */
export const isTyping = (): boolean => !!TextInput.State.currentlyFocusedInput();
