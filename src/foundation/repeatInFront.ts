import { onAppStateChange } from '@/platform/appState';

/**
 * Repeats work while the app is in front, and does it at once when the app comes back. Gives the
 * function that ends it.
 */
export function repeatInFront(work: () => void, intervalMs: number): () => void {
  let timer = setInterval(work, intervalMs);
  const stopListening = onAppStateChange((activity) => {
    clearInterval(timer);
    if (activity !== 'active') return;
    work();
    timer = setInterval(work, intervalMs);
  });
  return () => {
    clearInterval(timer);
    stopListening();
  };
}
