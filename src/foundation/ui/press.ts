// What phones and browsers tell differently of a press.

import type { GestureResponderEvent } from 'react-native';
import type { Tap } from '../hastyTaps';

/** Where and when a finger has pressed. A screen reader presses nowhere. */
export function tapOf(press?: GestureResponderEvent): Tap | undefined {
  const { pageX: x, pageY: y, timestamp: at = performance.now() } = press?.nativeEvent ?? {};
  return x === undefined || y === undefined ? undefined : { x, y, at };
}

/** A phone tells of a touch at once. */
export const PRESS_AT_ONCE = {};

/** On a phone a press always belongs to the button that the finger touched first. */
export const isWithoutTouch = (_press: unknown): boolean => true;

/** Lets a screen reader press what follows the finger itself. */
export const pressedByReader = (press: () => void): object => ({
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: press,
});
