import { useEffect, useEffectEvent, useReducer, useRef } from 'react';

import { secondsUntil } from './countdown';
import { runAt } from './runAt';
import { useIsShown } from './ui/Shown';

const noop = () => {};

/**
 * Whole seconds left until `end`, by the clock, so that no delay on the way adds up. `onEnd` runs once
 * for each end, at once for one that has passed already.
 */
export function useCountdown(end: number, onEnd: () => void = noop): number {
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  const isShown = useIsShown();
  const finish = useEffectEvent(onEnd);
  const finished = useRef<number>(undefined);
  useEffect(() => {
    let cancel = noop;
    const goOn = () => {
      const left = secondsUntil(end);
      if (left === 0) {
        if (!Object.is(finished.current, end)) finish();
        finished.current = end;
        return;
      }
      // Out of sight only the end counts.
      cancel = runAt(isShown ? end - (left - 1) * 1000 : end, () => {
        drawAgain();
        goOn();
      });
    };
    goOn();
    return () => cancel();
  }, [end, isShown]);
  return secondsUntil(end);
}
