/** Passes on the first call at once and, after each wait, the latest one that came meanwhile. */
export function throttled<Args extends unknown[]>(
  action: (...args: Args) => void,
  waitMs: number,
): (...args: Args) => void {
  let isWaiting = false;
  let latest: Args | undefined;
  const passOn = (args: Args) => {
    isWaiting = true;
    setTimeout(() => {
      isWaiting = false;
      if (!latest) return;
      const held = latest;
      latest = undefined;
      passOn(held);
    }, waitMs);
    action(...args);
  };
  return (...args) => {
    if (isWaiting) latest = args;
    else passOn(args);
  };
}
