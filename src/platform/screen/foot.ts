import { useSyncExternalStore } from 'react';
import { createNotifier } from '../createNotifier';

const heights: number[] = [];
const { subscribe, tell } = createNotifier();

/** Keeps the lower end of the screen free of what floats over it, until the returned function is called. */
export function reserveFoot(height: number): () => void {
  heights.push(height);
  tell();
  return () => {
    heights.splice(heights.indexOf(height), 1);
    tell();
  };
}

/** How much of the screen's lower end its buttons take. */
export const footHeight = (): number => Math.max(0, ...heights);

export const useFootHeight = (): number => useSyncExternalStore(subscribe, footHeight);
