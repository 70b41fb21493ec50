const DIGITS = 10;

export const isMobileNumber = (number: string): boolean => /^[0-9]{10}$/.test(number);

/** Ten digits after India's prefix; nothing for any other number. */
export const withoutCountry = (number: string): string | undefined =>
  /^\+91([0-9]{10})$/.exec(number)?.[1];

/**
 * What the field holds after an edit. A number that was pasted, or filled in by the keyboard, may
 * carry a prefix and blanks.
 */
export function readMobileNumber(text: string): string {
  const whole = /^(?:\+?91|0)?([0-9]{10})$/.exec(text.replace(/[\s()-]/g, ''));
  return whole?.[1] ?? text.slice(0, DIGITS);
}
