// What phones and browsers draw differently.

/** A phone finds the signs that a typeface lacks by itself. */
export const withFallback = (fontFamily: string): string => fontFamily;

/** A phone tells of a touch at once. */
export const PRESS_AT_ONCE = {};

/** On a phone a press always belongs to the button that the finger touched first. */
export const isWithoutTouch = (_press: unknown): boolean => true;
