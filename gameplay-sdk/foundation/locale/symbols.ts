/**
 * Gives symbols readable names, so that callers need not write escapes.
 */
export const UNICODE_SYMBOLS = {
  rupee: '\u20B9',
  ampersand: '&',
  middleDot: '\u00B7',
  sparkles: '\u2728',
  bullet: '\u2022',
  interpunct: '\u2022',
} as const;
