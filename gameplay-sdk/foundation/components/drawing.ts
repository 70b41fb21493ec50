/** A phone finds the signs that a typeface lacks by itself. */
export const withFallback = (fontFamily: string): string => fontFamily;

/** A screen reader hears of a phone's view only by its place. */
export const owning = (_ids: readonly string[]): object => ({});
