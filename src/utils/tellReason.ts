import { firstError, REQUEST_TIMEOUT_ERROR_MESSAGE, refusalReason } from '@/core/api/firstError';
import type { ApiError } from '@/core/api/types';
import { ToastMessage, tellFailure } from '@/core/toast';
import type { Settled } from '@/foundation/http/settle';
import ResourceController from '@/locale';

/** Why something came to nothing, for a page to say: in the server's words, or that the line is gone. */
export function reasonOf(failure: unknown): string {
  const isLineGone = firstError(failure)?.message === REQUEST_TIMEOUT_ERROR_MESSAGE;
  const text = isLineGone ? 'Global.Text.CheckInternetConnection' : 'Global.Text.GenericError';
  return refusalReason(failure) || ResourceController.get(text);
}

/** Tells why the server refused, or, when it gave no reason, that something went wrong. */
export function tellReason(failure: unknown, duration?: number): void {
  const reason = refusalReason(failure) || ResourceController.get('Global.Text.GenericError');
  tellFailure(failure, reason, duration);
}

/**
 * Tells why something that the player asked for is not done, or that nobody knows yet. Whoever knows
 * better what a refusal means passes `explain`.
 */
export function tellUnsettled(
  outcome: Exclude<Settled, { is: 'done' }>,
  explain: (errors: readonly ApiError[]) => void = tellReason,
): void {
  if (outcome.is === 'refused') {
    explain(outcome.errors);
    return;
  }
  const text = outcome.is === 'notDone' ? 'Global.Text.NotDone' : 'Global.Text.NotKnownYet';
  ToastMessage({ message: ResourceController.get(text), duration: 3000 });
}
