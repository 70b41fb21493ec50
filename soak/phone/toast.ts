let hear = (_text: string) => {};

/** There is one player to read them. */
export function onToast(listener: (text: string) => void) {
  hear = listener;
}

export const showToast = (text: string) => hear(text);
