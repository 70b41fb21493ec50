// `setTimeout` runs at once what lies further ahead, a good 24 days.
const LONGEST_TIMER_MS = 2 ** 31 - 1;

/** Runs a callback at a moment or just after it, never before; the answer cancels it. */
export function runAt(moment: number, callback: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    const left = Math.max(0, moment - Date.now());
    timer = setTimeout(
      () => (moment > Date.now() ? wait() : callback()),
      Math.min(left, LONGEST_TIMER_MS),
    );
  };
  wait();
  return () => clearTimeout(timer);
}
