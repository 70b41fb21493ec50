/** Suffixes by last digit; `ordinalIndicator` knows the exceptions. */
export const ORDINAL_INDICATOR = {
  0: 'th',
  1: 'st',
  2: 'nd',
  3: 'rd',
  4: 'th',
  5: 'th',
  6: 'th',
  7: 'th',
  8: 'th',
  9: 'th',
} as const;

/** "st" for 1 and 21, but "th" for 11. */
export function ordinalIndicator(position: number): string {
  const lastTwo = Math.abs(Math.trunc(position)) % 100;
  if (lastTwo >= 11 && lastTwo <= 13) return 'th';
  return ORDINAL_INDICATOR[(lastTwo % 10) as keyof typeof ORDINAL_INDICATOR];
}
