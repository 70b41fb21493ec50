import { useRef } from 'react';

/** Drops presses that follow another one within the wait, which each of them begins anew. */
export function useFirstOfPresses(action: () => void, waitMs: number): () => void {
  const last = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = performance.now();
    const isFirst = now - last.current >= waitMs;
    last.current = now;
    if (isFirst) action();
  };
}
