import { useEffect, useState } from 'react';

const secondsUntil = (moment: number) => Math.max(0, Math.ceil((moment - Date.now()) / 1000));

/** Seconds left of a wait that goes on while the app sleeps, and how to start it anew. */
export function useCountdown(seconds: number) {
  const [end, setEnd] = useState(() => Date.now() + 1000 * seconds);
  const [left, setLeft] = useState(seconds);
  useEffect(() => {
    setLeft(secondsUntil(end));
    const timer = setInterval(() => {
      const now = secondsUntil(end);
      setLeft(now);
      if (now === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);
  return { left, restart: (next: number) => setEnd(Date.now() + 1000 * next) };
}
