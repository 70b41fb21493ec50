/** Taps that follow so soon were not meant for what the first of them has put there. */
export const HASTY_TAPS_MS = 500;
/** One tap pays, or gives a share away: that has to be read first, and slow thumbs tap twice in less. */
export const READING_MS = 1000;
/** Whoever finds the same job again, such as the way back, may hurry on sooner. */
const SAME_JOB_MS = 300;
/** How far apart the two taps of a thumb may lie. */
export const DOUBLE_TAP_REACH = 24;

export interface Tap {
  x: number;
  y: number;
  /** When the finger touched, by the clock of all touches. A busy app gets round to it later. */
  at: number;
}

export interface TappedButton {
  instance?: unknown;
  /** What it does, for one that changes its job, or has the same as the button of another screen. */
  job?: string;
  /** By the app's clock. */
  cameAt?: number;
  pays?: boolean;
}

let last: (Tap & TappedButton) | undefined;
/** When the screen began to show what had lain beneath the tapped button. */
let uncoveredAt = Number.NEGATIVE_INFINITY;

/** Remembers what has been tapped, and where. */
export function noteTap(tap: Tap, { instance, job }: TappedButton): void {
  last = { ...tap, instance, job };
}

/** For a button that goes, with its sheet or screen, and for what has covered the screen since the tap. */
export function noteUncovering(instance = last?.instance): void {
  if (instance !== last?.instance) return;
  const note = () => {
    uncoveredAt = performance.now();
  };
  note();
  // A busy phone shows it a good while later.
  requestAnimationFrame(note);
}

/** For a touch that puts nothing under the thumb. The next tap is meant, whatever it hits. */
export function forgetTap(): void {
  last = undefined;
}

/**
 * Whether a tap may be the second one of a double tap, which was meant for another button. What has only
 * just come to the place of the last tap waits as long, however late it came.
 */
export function isHasty(
  { x, y, at }: Tap,
  { instance, job, cameAt = Number.NEGATIVE_INFINITY, pays }: TappedButton = {},
): boolean {
  if (!last || Math.hypot(x - last.x, y - last.y) >= DOUBLE_TAP_REACH) return false;
  const isSameJob = last.job === job;
  if (isSameJob && last.instance === instance) return false;
  if (isSameJob && job !== undefined) return at - Math.max(last.at, cameAt) < SAME_JOB_MS;
  return at - Math.max(last.at, cameAt, uncoveredAt) < (pays ? READING_MS : HASTY_TAPS_MS);
}
