// What phones and browsers draw differently.

/** A phone finds the signs that a typeface lacks by itself. */
export const withFallback = (fontFamily: string): string => fontFamily;

/** A phone tells of a touch at once. */
export const PRESS_AT_ONCE = {};

/** A screen reader hears of a phone's view only by its place. */
export const owning = (_ids: readonly string[]): object => ({});

/** Lets a screen reader press what follows the finger itself. */
export const pressedByReader = (press: () => void): object => ({
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: press,
});

/** On a phone a press always belongs to the button that the finger touched first. */
export const isWithoutTouch = (_press: unknown): boolean => true;
