import type { Page } from '@playwright/test';
import { median } from './statistics';

export const perSecond = (frames: number[]) => Math.round(1000 / median(frames));

/** How long each frame took, in milliseconds. */
export async function framesWhile(
  page: Page,
  time: number,
  act: () => Promise<unknown>,
): Promise<number[]> {
  const frames = page.evaluate(async (length) => {
    const durations: number[] = [];
    const began = performance.now();
    for (let last = began; last - began < length; ) {
      const now = await new Promise<number>(requestAnimationFrame);
      durations.push(now - last);
      last = now;
    }
    return durations.slice(1);
  }, time);
  await act();
  return frames;
}
