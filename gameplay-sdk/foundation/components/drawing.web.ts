/** For signs that the typeface lacks, such as the rupee's, and until it has arrived. */
export const withFallback = (fontFamily: string): string => `${fontFamily}, sans-serif`;

/** For a screen reader, the elements with these ids lie in this one, wherever they are drawn. */
export const owning = (ids: readonly string[]): object => ({ 'aria-owns': ids });
