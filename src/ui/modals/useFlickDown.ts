import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** In points for each millisecond. */
const FLICK_SPEED = 0.5;

type Drag = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * On a phone, a list that is longer than its sheet takes the finger, whichever way it moves. It tells how
 * fast the finger left, which shows when somebody at its top wants the sheet away.
 */
export function useFlickDown(onFlick?: () => void) {
  const beganAtTop = useRef(false);
  return {
    onScrollBeginDrag: ({ nativeEvent }: Drag) => {
      beganAtTop.current = nativeEvent.contentOffset.y <= 0;
    },
    onScrollEndDrag: ({ nativeEvent: { contentOffset, velocity } }: Drag) => {
      const isFlick = !!velocity && velocity.y >= FLICK_SPEED;
      if (beganAtTop.current && contentOffset.y <= 0 && isFlick) onFlick?.();
    },
  };
}
