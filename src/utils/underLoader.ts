import { UPDATE_LOADING } from '@/core/actionTypes/uiActionTypes';
import { dispatchToStore } from '@/core/storeHolder';

/** Covers the whole app while something runs that nothing else may interrupt. */
export async function underLoader<Result>(
  work: () => Promise<Result>,
  message = '',
): Promise<Result> {
  dispatchToStore(UPDATE_LOADING, { isLoading: true, message });
  try {
    return await work();
  } finally {
    dispatchToStore(UPDATE_LOADING, { isLoading: false, message: '' });
  }
}
