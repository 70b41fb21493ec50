import { LineFailure } from '@/components/LineFailure';
import { firstError, REQUEST_TIMEOUT_ERROR_MESSAGE } from '@/core/api/firstError';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { FailureNotice } from '@/ui/FailureNotice';
import { appImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { SIZES } from '@/ui/theme';

const textKeys = {
  failure: 'KYC.Text.LoadingKYCFailureMessage',
  reload: 'KYC.Text.Reload',
} as const;

interface LoadFailureProps {
  /** What a screen says in its own words, unless the connection is to blame. */
  message?: string;
  onReload: () => void;
}

/** Says why the player's KYC record is not there, and offers another try. */
export function LoadFailure({ message, onReload }: LoadFailureProps) {
  const texts = useResourceController(textKeys);
  const errors = useAppSelector((state) => state.userKYCReducer.getUserKYCErrors);
  if (firstError(errors)?.message === REQUEST_TIMEOUT_ERROR_MESSAGE) {
    return <LineFailure retry={texts.reload} onRetry={onReload} />;
  }
  return (
    <FailureNotice
      icon={
        <Picture source={appImages.warningExclamation} width={SIZES.s_48} height={SIZES.s_48} />
      }
      text={message ?? texts.failure}
      retry={texts.reload}
      onRetry={onReload}
    />
  );
}
