import { useCallback, useEffect, useRef } from 'react';

/** Runs callbacks later. Those of a screen that has gone by then are dropped. */
export function useLater(): (callback: () => void, ms: number) => void {
  const waiting = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const timers = waiting.current;
    return () => timers.forEach(clearTimeout);
  }, []);
  return useCallback((callback, ms) => {
    const timer = setTimeout(() => {
      waiting.current.delete(timer);
      callback();
    }, ms);
    waiting.current.add(timer);
  }, []);
}
