/** Where players of the practice app reach us, as shown to them. */
export const SUPPORT = {
  missedCallNumber: '08007654321',
  website: 'www.velquaron.example',
} as const;
