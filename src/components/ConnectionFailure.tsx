import { useResourceController } from '@/locale';
import { FailureNotice } from '@/ui/FailureNotice';

const textKeys = {
  failure: 'Global.Text.CheckInternetConnection',
  retry: 'Global.Button.RetryNow',
} as const;

/** Says that the servers were not reached, and offers another try. */
export function ConnectionFailure({ onRetry }: { onRetry: () => void }) {
  const texts = useResourceController(textKeys);
  return <FailureNotice text={texts.failure} retry={texts.retry} onRetry={onRetry} />;
}
