/** Taps that follow so soon were not meant for what the first of them has put there. */
export const HASTY_TAPS_MS = 500;
