import type { GestureResponderEvent } from 'react-native';
import { isHasty, type Tap } from '../hastyTaps';

/** Where and when a finger or a mouse has pressed. Keys and screen readers press nowhere, and count no clicks. */
export function tapOf({ nativeEvent }: GestureResponderEvent): Tap | undefined {
  // A click, or a touch as React Native tells of it.
  const {
    pageX: x,
    pageY: y,
    detail,
    timeStamp,
    timestamp = performance.now(),
  } = (nativeEvent ?? {}) as Partial<
    Pick<MouseEvent, 'pageX' | 'pageY' | 'detail' | 'timeStamp'> & { timestamp: number }
  >;
  if (x === undefined || y === undefined || detail === 0) return undefined;
  return { x, y, at: timeStamp ?? timestamp };
}

// A field that the first tap has opened with its keyboard would lose it to the second one.
let isSecondTap = false;
document.addEventListener(
  'pointerdown',
  ({ pageX, pageY, timeStamp }) => {
    isSecondTap = isHasty({ x: pageX, y: pageY, at: timeStamp });
  },
  true,
);
document.addEventListener('mousedown', (event) => isSecondTap && event.preventDefault(), true);

/** A browser's buttons wait a moment for a scroll, unless told otherwise. */
export const PRESS_AT_ONCE = { delayPressIn: 0 };

/**
 * A browser's click goes to whatever lies under the finger as it lifts, even to a menu that has only
 * come up at its touch. A click without any finger, by a key or a screen reader, counts no clicks.
 */
export const isWithoutTouch = ({ nativeEvent }: GestureResponderEvent): boolean =>
  (nativeEvent as { detail?: number }).detail === 0;

/** Lets a screen reader press what follows the finger itself; its click is one without a touch. */
export const pressedByReader = (press: () => void): object => ({
  onClick: ({ detail }: MouseEvent) => {
    if (detail === 0) press();
  },
});
