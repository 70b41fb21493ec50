import { onAppStateChange } from '@/platform/appState';
import { quietly } from './http/followRequest';

/**
 * Repeats work while the app is in front, and does it, or what is named instead, at once when the app
 * comes back. Gives the function that ends it.
 */
export function repeatInFront(
  work: () => void,
  intervalMs: number,
  comeBack: () => void = work,
): () => void {
  const repeat = () => quietly(work);
  let timer = setInterval(repeat, intervalMs);
  const stopListening = onAppStateChange((activity) => {
    clearInterval(timer);
    if (activity !== 'active') return;
    quietly(comeBack);
    timer = setInterval(repeat, intervalMs);
  });
  return () => {
    clearInterval(timer);
    stopListening();
  };
}
