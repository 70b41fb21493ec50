import { useEffect, useReducer } from 'react';
import { runAt } from '@/foundation/runAt';
import { getCurrentTimeStamp } from '../../foundation/utils/time';

/** Whether a moment on this phone's clock is over. Draws again when it passes, and not before. */
export function useHasPassed(moment: number): boolean {
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  useEffect(
    () =>
      moment > getCurrentTimeStamp() ? runAt(moment, drawAgain, getCurrentTimeStamp) : undefined,
    [moment],
  );
  return getCurrentTimeStamp() >= moment;
}
