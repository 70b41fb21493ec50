/** For signs that the typeface lacks, such as the rupee's, and until it has arrived. */
export const withFallback = (fontFamily: string): string => `${fontFamily}, sans-serif`;
