let wanted = false;
let lock: WakeLockSentinel | undefined;

export function keepAwake(on: boolean): void {
  wanted = on;
  void follow();
}

async function follow(): Promise<void> {
  if (!wanted) {
    const held = lock;
    lock = undefined;
    await held?.release();
  } else if (!lock || lock.released) {
    // Refused while the page is hidden or the battery low.
    lock = await navigator.wakeLock?.request('screen').catch(() => undefined);
    if (!wanted) await follow();
  }
}

// The browser takes the lock away whenever the page is hidden.
document.addEventListener('visibilitychange', () => {
  if (!document.hidden) void follow();
});
