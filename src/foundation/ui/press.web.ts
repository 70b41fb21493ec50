import type { GestureResponderEvent } from 'react-native';
import { isHasty, noteTap, type Tap } from '../hastyTaps';

let touched: Element | null = null;
let touchedAt = 0;

/** Where and when a finger or a mouse has pressed. Keys and screen readers press nowhere, and count no clicks. */
export function tapOf({ nativeEvent }: GestureResponderEvent): Tap | undefined {
  // A touch as React Native tells of it, or a click, whose own time is when the finger was lifted.
  const {
    pageX: x,
    pageY: y,
    detail,
    timestamp: at = touchedAt,
  } = (nativeEvent ?? {}) as Partial<
    Pick<MouseEvent, 'pageX' | 'pageY' | 'detail'> & { timestamp: number }
  >;
  return x === undefined || y === undefined || detail === 0 ? undefined : { x, y, at };
}

// A field that the first tap has opened with its keyboard would lose it to the second one.
let isSecondTap = false;
document.addEventListener(
  'pointerdown',
  ({ pageX, pageY, timeStamp, target }) => {
    // The button itself: what it shows may change while it is pressed.
    touched = (target as Element).closest('a, button, [tabindex]');
    touchedAt = timeStamp;
    const tap = { x: pageX, y: pageY, at: timeStamp };
    isSecondTap = isHasty(tap, { instance: touched });
    // The browser's own questions hear for themselves, and go at once: the second tap hits what lay beneath.
    if (touched?.closest('dialog')) noteTap(tap, { instance: touched });
  },
  true,
);
document.addEventListener('mousedown', (event) => isSecondTap && event.preventDefault(), true);

// A busy browser finds out late where a click goes: to what lay beneath, if the touched button has gone.
document.addEventListener(
  'click',
  (event) => event.detail > 0 && touched?.isConnected === false && event.stopPropagation(),
  true,
);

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
