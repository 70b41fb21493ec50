import { showLoading } from '@/core/actions/loadingActions';
import { store } from '@/store';

interface Cover {
  message: string;
  onBack?: () => void;
}

const covers = new Set<Cover>();

/** The latest task has the say. */
function draw(): void {
  const latest = [...covers].at(-1);
  void store.dispatch(showLoading(!!latest, latest?.message, latest?.onBack));
}

/**
 * Covers the whole app, and takes the back button, until the function that it gives is called. What
 * other tasks need covered stays so.
 */
export function coverApp(message = '', onBack?: () => void): () => void {
  const cover = { message, onBack };
  covers.add(cover);
  draw();
  return () => {
    if (covers.delete(cover)) draw();
  };
}

/** Covers the whole app while something runs that nothing else may interrupt. */
export async function underLoader<Result>(
  work: () => Promise<Result>,
  message = '',
): Promise<Result> {
  const uncover = coverApp(message);
  try {
    return await work();
  } finally {
    uncover();
  }
}
