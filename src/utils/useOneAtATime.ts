import { useCallback, useEffect, useRef } from 'react';

/**
 * Ignores calls while an earlier one still runs, so that a second tap, or the keyboard's own key,
 * sends nothing twice.
 */
export function useOneAtATime<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
): (...args: Args) => Promise<void> {
  const latest = useRef(action);
  useEffect(() => {
    latest.current = action;
  });
  const isRunning = useRef(false);
  return useCallback(async (...args) => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await latest.current(...args);
    } finally {
      isRunning.current = false;
    }
  }, []);
}
