/** A phone finds the signs that a typeface lacks by itself. */
export const withFallback = (fontFamily: string): string => fontFamily;
