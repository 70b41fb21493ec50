import { useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isHasty, noteTap } from '../hastyTaps';
import { spotOf } from './press';

/**
 * Tells a button which presses are meant for it: the second tap of a double tap counts only for the button
 * that got the first. One that changes its job needs a `key` for each job. Those that do the same job on
 * several screens pass its name, and count as one.
 */
export function useHearing(job?: string): (press: GestureResponderEvent) => boolean {
  const cameAt = useRef(0);
  useLayoutEffect(() => {
    cameAt.current = performance.now();
  }, []);
  return (press) => {
    const spot = spotOf(press);
    if (!spot) return true;
    const button = job ?? cameAt;
    if (isHasty(spot, button, cameAt.current)) return false;
    noteTap(spot, button);
    return true;
  };
}
