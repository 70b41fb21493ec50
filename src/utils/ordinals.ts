/** The ending of a position by its last digit. Those from 11 to 13 end in "th" as well. */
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
