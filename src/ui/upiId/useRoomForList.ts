import { useEffect, useState } from 'react';
import { onKeyboardMove } from '@/platform/keyboard';
import { SIZES } from '../theme';

/** How high the list of suggestions may be: it ends where the keyboard begins. */
export function useRoomForList(): number {
  const [keyboardTop, setKeyboardTop] = useState(0);
  useEffect(() => onKeyboardMove(setKeyboardTop), []);
  return Math.max(0, keyboardTop - SIZES.s_260);
}
