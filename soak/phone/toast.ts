let last = '';

export const showToast = (text: string) => {
  last = text;
};

/** What the player has read since somebody asked. */
export function takeToast(): string {
  const text = last;
  last = '';
  return text;
}
