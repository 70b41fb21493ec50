let last = '';
let hear = (_text: string) => {};

/** There is one player to read them. */
export function onToast(listener: (text: string) => void) {
  hear = listener;
}

export const showToast = (text: string) => {
  last = text;
  hear(text);
};

/** What the player has read since somebody asked. */
export function takeToast(): string {
  const text = last;
  last = '';
  return text;
}
