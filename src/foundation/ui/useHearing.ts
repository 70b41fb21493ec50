import { useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isHasty, noteTap, noteUncovering } from '../hastyTaps';
import { tapOf } from './press';

/**
 * Tells a button which presses are meant for it: the second tap of a double tap counts only for the button
 * that got the first. One that changes its job needs a `key` for each job, or names it. Buttons that do
 * the same job on several screens name it too, and hear sooner.
 */
export function useHearing(job?: string, pays?: boolean) {
  const cameAt = useRef(0);
  useLayoutEffect(() => {
    cameAt.current = performance.now();
    return () => noteUncovering(cameAt);
  }, []);
  return (press: GestureResponderEvent): boolean => {
    const tap = tapOf(press);
    if (!tap) return true;
    const button = { instance: cameAt, job, cameAt: cameAt.current, pays };
    if (isHasty(tap, button)) return false;
    noteTap(tap, button);
    return true;
  };
}
