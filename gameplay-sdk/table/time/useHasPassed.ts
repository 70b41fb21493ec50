import { useEffect, useReducer } from 'react';
import { runAt } from '@/foundation/runAt';

/** Whether a moment is over. Draws again when it passes, and not before. */
export function useHasPassed(moment: number): boolean {
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  useEffect(() => (moment > Date.now() ? runAt(moment, drawAgain) : undefined), [moment]);
  return Date.now() >= moment;
}
