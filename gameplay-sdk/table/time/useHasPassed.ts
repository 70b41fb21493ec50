import { useEffect, useReducer } from 'react';
import { getCurrentTimeStamp } from '../../foundation/utils/time';

/** Whether a moment is over. Draws again when it passes, and not before. */
export function useHasPassed(moment: number): boolean {
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  useEffect(() => {
    const left = moment - getCurrentTimeStamp();
    if (left <= 0 || left === Number.POSITIVE_INFINITY) return;
    const timer = setTimeout(drawAgain, left + 1);
    return () => clearTimeout(timer);
  }, [moment]);
  return getCurrentTimeStamp() >= moment;
}
