import { useEffect, useEffectEvent } from 'react';

/** Calls the latest callback every `delay` milliseconds while the screen lives; null stops it. */
export function useInterval(callback: () => void, delay: number | null): void {
  const tick = useEffectEvent(callback);
  useEffect(() => {
    if (delay === null) return;
    const timer = setInterval(() => tick(), delay);
    return () => clearInterval(timer);
  }, [delay]);
}
