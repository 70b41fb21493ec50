// What phones and browsers tell differently of a press.

/** A phone tells of a touch at once. */
export const PRESS_AT_ONCE = {};

/** On a phone a press always belongs to the button that the finger touched first. */
export const isWithoutTouch = (_press: unknown): boolean => true;

/** Lets a screen reader press what follows the finger itself. */
export const pressedByReader = (press: () => void): object => ({
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: press,
});
