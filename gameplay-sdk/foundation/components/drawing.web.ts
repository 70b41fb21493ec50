import type { GestureResponderEvent } from 'react-native';

/** For signs that the typeface lacks, such as the rupee's, and until it has arrived. */
export const withFallback = (fontFamily: string): string => `${fontFamily}, sans-serif`;

/** A browser's buttons wait a moment for a scroll, unless told otherwise. */
export const PRESS_AT_ONCE = { delayPressIn: 0 };

/** For a screen reader, the elements with these ids lie in this one, wherever they are drawn. */
export const owning = (ids: readonly string[]): object => ({ 'aria-owns': ids });

/** Lets a screen reader press what follows the finger itself; its click is one without a touch. */
export const pressedByReader = (press: () => void): object => ({
  onClick: ({ detail }: MouseEvent) => {
    if (detail === 0) press();
  },
});

/**
 * A browser's click goes to whatever lies under the finger as it lifts, even to a menu that has only
 * come up at its touch. A click without any finger, by a key or a screen reader, counts no clicks.
 */
export const isWithoutTouch = ({ nativeEvent }: GestureResponderEvent): boolean =>
  (nativeEvent as { detail?: number }).detail === 0;
