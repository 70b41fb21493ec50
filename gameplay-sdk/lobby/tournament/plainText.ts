/** Buttons of tournaments say their texts as they are written, not in capitals. */
export const plainText = { textTransform: 'none' } as const;
