import type { TextInputProps } from 'react-native';

/** Shows dots in place of what is typed. */
export const masked: TextInputProps = { secureTextEntry: true };

/** Takes no copy of a text: the player has to read what they type. */
export const typedOnly: TextInputProps = { contextMenuHidden: true };
