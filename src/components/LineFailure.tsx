import { useResourceController } from '@/locale';
import { FailureNotice } from '@/ui/FailureNotice';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { SIZES } from '@/ui/theme';

const textKeys = {
  offline: 'Global.Text.CheckInternetConnection',
  retry: 'Global.Text.Retry',
} as const;

interface LineFailureProps {
  /** What the button says, where a screen has its own word for it. */
  retry?: string;
  onRetry: () => void;
}

/** Fills a screen that cannot go on without a connection. */
export function LineFailure({ retry, onRetry }: LineFailureProps) {
  const texts = useResourceController(textKeys);
  return (
    <FailureNotice
      icon={<SvgIcons.WiFiOffline width={SIZES.s_48} height={SIZES.s_48} />}
      text={texts.offline}
      retry={retry ?? texts.retry}
      onRetry={onRetry}
    />
  );
}
