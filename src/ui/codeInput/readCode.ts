/**
 * The digits of a code field after an edit. A pasted message may hold the code among other words,
 * and a whole code pasted over a half-typed one takes its place.
 */
export function readCode(text: string, previous: string, length: number): string {
  const loneCode = text.match(new RegExp(`(?<!\\d)\\d{${length}}(?!\\d)`));
  if (loneCode) return loneCode[0];
  const digits = text.replace(/\D/g, '');
  const added = digits.startsWith(previous) ? digits.slice(previous.length) : '';
  return (added.length >= length ? added : digits).slice(0, length);
}
