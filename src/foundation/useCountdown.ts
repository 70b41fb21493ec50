import { useEffect, useEffectEvent, useReducer } from 'react';

import { secondsUntil } from './countdown';
import { runAt } from './runAt';

const noop = () => {};

/**
 * Whole seconds left until `end`, by the clock, so that no delay on the way adds up. `onEnd` runs once
 * for each end, at once for one that has passed already.
 */
export function useCountdown(end: number, onEnd: () => void = noop): number {
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  const finish = useEffectEvent(onEnd);
  useEffect(() => {
    let cancel = noop;
    const goOn = () => {
      const left = secondsUntil(end);
      if (left === 0) {
        finish();
        return;
      }
      cancel = runAt(end - (left - 1) * 1000, () => {
        drawAgain();
        goOn();
      });
    };
    goOn();
    return () => cancel();
  }, [end]);
  return secondsUntil(end);
}
