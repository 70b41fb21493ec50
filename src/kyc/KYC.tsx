import { ErrorBoundary } from '@/overlays/ErrorBoundary';
import { KYCVerification } from './hub/KYCVerification';

/** A page that cannot be drawn leaves the title bar, and with it the way back. */
export const KYC = () => (
  <ErrorBoundary fallback={() => null}>
    <KYCVerification />
  </ErrorBoundary>
);
