import { firstError, REQUEST_TIMEOUT_ERROR_MESSAGE } from '@/core/api/firstError';
import type { ApiFailure } from '@/core/api/types';
import { ToastMessage } from '@/core/toast';
import { quietly } from '@/foundation/http/followRequest';
import ResourceController from '@/locale';

/**
 * Has the server send a one-time code, and gives its failure. Without an answer the code may well be on
 * its way, so the player goes on to where it is entered, and can ask for another one there.
 */
export async function sendCode(request: () => Promise<unknown>): Promise<ApiFailure | undefined> {
  try {
    await quietly(request);
  } catch (caught) {
    const failure = caught as ApiFailure;
    if (firstError(failure)?.message !== REQUEST_TIMEOUT_ERROR_MESSAGE) return failure;
    const message = ResourceController.get('OTPScreen.Text.MayBeSent');
    ToastMessage({ message, duration: 3000 });
  }
  return undefined;
}
