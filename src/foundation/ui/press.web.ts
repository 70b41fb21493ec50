import type { GestureResponderEvent } from 'react-native';
import { isHasty, type Spot } from '../hastyTaps';

/** Where a finger or a mouse has pressed. Keys and screen readers press nowhere, and count no clicks. */
export function spotOf({ nativeEvent }: GestureResponderEvent): Spot | undefined {
  const {
    pageX: x,
    pageY: y,
    detail,
  } = (nativeEvent ?? {}) as Partial<Pick<MouseEvent, 'pageX' | 'pageY' | 'detail'>>;
  return x === undefined || y === undefined || detail === 0 ? undefined : { x, y };
}

// A field that the first tap has opened with its keyboard would lose it to the second one.
let isSecondTap = false;
document.addEventListener(
  'pointerdown',
  ({ pageX, pageY }) => {
    isSecondTap = isHasty({ x: pageX, y: pageY });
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
