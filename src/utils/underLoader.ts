import { showLoading } from '@/core/actions/loadingActions';
import { createCovers } from '@/foundation/createCovers';
import { store } from '@/store';

interface Cover {
  message: string;
  onBack?: () => void;
}

const covers = createCovers<Cover>(
  (latest) => void store.dispatch(showLoading(!!latest, latest?.message, latest?.onBack)),
);

/**
 * Covers the whole app, and takes the back button, until the function that it gives is called. What
 * other tasks need covered stays so.
 */
export const coverApp = (message = '', onBack?: () => void): (() => void) =>
  covers.add({ message, onBack });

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
