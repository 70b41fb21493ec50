import { useEffect } from 'react';

let openCount = 0;
let waiting: (() => void)[] = [];

function open(): () => void {
  openCount++;
  return () => {
    openCount--;
    if (openCount > 0) return;
    for (const goOn of waiting) goOn();
    waiting = [];
  };
}

/** Keeps what lies behind a surprise as it is: nobody loses it because its page has changed. */
export function useOpenSurprise(): void {
  useEffect(open, []);
}

/** Waits until no surprise is open. */
export const afterSurprises = (): Promise<void> =>
  openCount === 0 ? Promise.resolve() : new Promise((resolve) => waiting.push(resolve));
