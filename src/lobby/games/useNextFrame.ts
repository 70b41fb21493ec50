import { useEffect, useState } from 'react';
import { afterNextFrame } from '@/platform/screen';

/**
 * Follows a value one frame behind. What a touch changes at once reads the value itself; what takes
 * long to draw follows, when the player has had an answer.
 */
export function useNextFrame<Value>(value: Value): Value {
  const [followed, follow] = useState(() => value);
  useEffect(() => {
    let isLatest = true;
    afterNextFrame(() => isLatest && follow(() => value));
    return () => {
      isLatest = false;
    };
  }, [value]);
  return followed;
}
