import { refusalReason } from '@/core/api/firstError';
import { tellFailure } from '@/core/toast';
import ResourceController from '@/locale';

/** Tells why the server refused, or, when it gave no reason, that something went wrong. */
export function tellReason(failure: unknown, duration?: number): void {
  const reason = refusalReason(failure) || ResourceController.get('Global.Text.GenericError');
  tellFailure(failure, reason, duration);
}
