import { useEffect, useRef } from 'react';
import { TOAST_DURATIONS } from '@/constants/timing';
import { ToastMessage } from '@/core/toast';

/**
 * Says what a sheet at the table would have shown, when it had to give way to the player's turn before
 * the answer came.
 */
export function useLastWord(): (message: string) => void {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return (message) => {
    if (isGone.current) ToastMessage({ message, duration: TOAST_DURATIONS.LONG });
  };
}
