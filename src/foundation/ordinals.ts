/** The ending of a position by its last digit. Use `getOrdinalIndicator`, which knows 11 to 13. */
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

/** The ending of a position: "st" for 1 and 21, "th" for 11. */
export function getOrdinalIndicator(position: number): string {
  const isTeen = Math.floor((position % 100) / 10) === 1;
  return isTeen ? 'th' : ORDINAL_INDICATOR[(position % 10) as keyof typeof ORDINAL_INDICATOR];
}
