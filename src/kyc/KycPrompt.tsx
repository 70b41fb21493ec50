import { KYCVerificationModal } from './prompts/KYCVerificationModal';
import { useKycOnboarding } from './prompts/useKycOnboarding';
import { VerifyKYCModal } from './prompts/VerifyKYCModal';
import { useIsKycMandatory } from './useIsKycMandatory';

/** Asks for KYC over the lobby; at more length where the server makes it a must. */
export function KycPrompt() {
  useKycOnboarding();
  return useIsKycMandatory() ? <KYCVerificationModal /> : <VerifyKYCModal />;
}
