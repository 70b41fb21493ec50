import { laterScreen } from '@/components/laterScreen';
import { ErrorBoundary } from '@/overlays/ErrorBoundary';
import { useAppSelector } from '@/store';
import { KYCVerification } from './hub/KYCVerification';

const OneScreenKyc = laterScreen(async () => (await import('./legacy/KYC')).KYC);

/** The server decides which players take the steps on screens of their own. */
export function KYC() {
  const hasScreens = useAppSelector((state) => state.appConfigReducer.appConfig.enableKYCNewUI);
  if (!hasScreens) return <OneScreenKyc />;
  // A page that cannot be drawn leaves the title bar, and with it the way back.
  return (
    <ErrorBoundary fallback={() => null}>
      <KYCVerification />
    </ErrorBoundary>
  );
}
