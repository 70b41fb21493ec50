import { showToast } from '@/platform/toast';
import { firstError, REQUEST_TIMEOUT_ERROR_MESSAGE } from './api/firstError';

export function ToastMessage({
  message = '',
  duration = 2000,
}: {
  message?: string;
  duration?: number;
}): void {
  showToast(message, duration);
}

/** Says that something failed. When no answer came, the player has been told of the lost line. */
export function tellFailure(failure: unknown, message: string, duration?: number): void {
  if (firstError(failure)?.message === REQUEST_TIMEOUT_ERROR_MESSAGE) return;
  ToastMessage({ message, duration });
}
