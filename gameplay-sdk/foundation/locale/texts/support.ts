/** Where players of the practice app reach us, as shown to them. */
export const SUPPORT = {
  missedCallNumber: '1800 000 0000',
  website: 'www.velquaron.example',
} as const;
