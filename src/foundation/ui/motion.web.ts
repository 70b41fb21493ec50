/** A browser has no animation thread of its own to hand an animation to. */
export const NATIVE_DRIVER = false;
