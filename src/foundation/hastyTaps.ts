/** Taps that follow so soon were not meant for what the first of them has put there. */
export const HASTY_TAPS_MS = 500;
/** How far apart the two taps of a thumb may lie. */
export const DOUBLE_TAP_REACH = 24;

export interface Spot {
  x: number;
  y: number;
}

let last: (Spot & { at: number; button: unknown }) | undefined;

/** Remembers what has been tapped, and where. */
export function noteTap(spot: Spot, button: unknown): void {
  last = { ...spot, at: performance.now(), button };
}

/** For a touch that puts nothing under the thumb. The next tap is meant, whatever it hits. */
export function forgetTap(): void {
  last = undefined;
}

/**
 * Whether a tap may be the second one of a double tap, which was meant for another button. What has only
 * just come to the place of the last tap waits as long, however late it came.
 */
export function isHasty({ x, y }: Spot, button?: unknown, cameAt = 0): boolean {
  return (
    last !== undefined &&
    last.button !== button &&
    performance.now() - Math.max(last.at, cameAt) < HASTY_TAPS_MS &&
    Math.hypot(x - last.x, y - last.y) < DOUBLE_TAP_REACH
  );
}
