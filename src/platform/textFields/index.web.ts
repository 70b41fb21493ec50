import type { TextInput, TextInputProps, TextStyle, ViewProps } from 'react-native';

/** By its look alone: for a field of secrets the browser would offer to save a password. */
export const masked: TextInputProps = {
  style: { WebkitTextSecurity: 'disc' } as TextStyle,
};

const refusePasting = (field: TextInput | null) =>
  (field as unknown as HTMLElement | null)?.addEventListener('paste', (event) =>
    event.preventDefault(),
  );

export const typedOnly: TextInputProps & { ref: typeof refusePasting } = { ref: refusePasting };

/** A field would lose the focus to whatever is pressed. */
const keepFocus = (event: Event) => event.preventDefault();

export const keepsKeyboard = { onMouseDown: keepFocus } as ViewProps;

export const isTyping = (): boolean => document.activeElement instanceof HTMLInputElement;
