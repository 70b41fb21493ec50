/** Nobody waits for a screen to be drawn here. */
export const firstScreen = Promise.resolve();
