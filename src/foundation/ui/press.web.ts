import type { GestureResponderEvent } from 'react-native';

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
