import { useSyncExternalStore } from 'react';

const heights: number[] = [];
const listeners = new Set<() => void>();

function tell(): void {
  for (const listener of listeners) listener();
}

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

export const useFootHeight = (): number =>
  useSyncExternalStore((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, footHeight);
