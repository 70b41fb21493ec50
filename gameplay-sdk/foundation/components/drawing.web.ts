/** A browser has no animation thread of its own to hand an animation to. */
export const NATIVE_DRIVER = false;

/** For signs that the typeface lacks, such as the rupee's, and until it has arrived. */
export const withFallback = (fontFamily: string): string => `${fontFamily}, sans-serif`;

/** A browser's buttons wait a moment for a scroll, unless told otherwise. */
export const PRESS_AT_ONCE = { delayPressIn: 0 };
