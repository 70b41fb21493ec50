import { useIsKycMandatory } from '@/kyc/useIsKycMandatory';
import { ErrorBoundary } from '@/overlays/ErrorBoundary';
import { RegistrationGift } from './RegistrationGift';

/** What greets a new player over the lobby. Where KYC is a must, its own prompt does. */
export function Welcome() {
  if (useIsKycMandatory()) return null;
  return (
    <ErrorBoundary fallback={() => null}>
      <RegistrationGift />
    </ErrorBoundary>
  );
}
