import { useEffect, useReducer } from 'react';
import { getCurrentTimeStamp } from '../../foundation/utils/time';

/** A second that has begun counts no more: the last one shows as 0. */
export const fullSecondsUntil = (expiry: number): number =>
  Math.max(0, Math.floor((expiry - getCurrentTimeStamp()) / 1000));

/** Counts down to a moment by the clock, so that no delay on the way adds up. */
export function useSecondsLeft(expiry: number): number {
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  useEffect(() => {
    const left = expiry - getCurrentTimeStamp();
    if (left < 1000) return;
    const timer = setTimeout(drawAgain, (left % 1000) + 1);
    return () => clearTimeout(timer);
  });
  return fullSecondsUntil(expiry);
}
