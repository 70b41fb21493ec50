/**
 * Describes one fixed display whose window fills it, and rounds to whole units.
 */
export const screenSize = () => ({ width: 360, height: 800 });
export const windowSize = screenSize;
export const pixelRound = Math.round;
