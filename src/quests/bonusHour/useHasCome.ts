import { useEffect, useReducer } from 'react';
import { runAt } from '@/foundation/runAt';

/** Whether a moment has come; an unreadable one has. */
export function useHasCome(moment: number): boolean {
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  useEffect(() => (moment > Date.now() ? runAt(moment, drawAgain) : undefined), [moment]);
  return !(moment > Date.now());
}
