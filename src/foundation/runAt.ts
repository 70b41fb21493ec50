import { serverNow } from './serverClock';

// `setTimeout` runs at once what lies further ahead, a good 24 days.
const LONGEST_TIMER_MS = 2 ** 31 - 1;

/**
 * Runs a callback at a moment or just after it, never before; the answer cancels it. Moments are the
 * server's unless they are told by another clock.
 */
export function runAt(moment: number, callback: () => void, now = serverNow): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    const left = Math.max(0, moment - now());
    timer = setTimeout(
      () => (moment > now() ? wait() : callback()),
      Math.min(left, LONGEST_TIMER_MS),
    );
  };
  wait();
  return () => clearTimeout(timer);
}
