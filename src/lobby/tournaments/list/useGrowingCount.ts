import { useEffect, useState } from 'react';
import { afterNextFrame } from '@/platform/screen';

const STEP = 3;

/** How many of a list's cards to draw: a screenful at once, then a few with each frame. */
export function useGrowingCount(total: number): number {
  const [count, setCount] = useState(STEP);
  useEffect(() => {
    if (count < total) afterNextFrame(() => setCount(count + STEP));
  }, [count, total]);
  return count;
}
