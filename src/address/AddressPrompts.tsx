import { VerificationInProgressModal } from './prompts/VerificationInProgressModal';
import { VerifyAddressDropModal } from './prompts/VerifyAddressDropModal';
import { VerifyAddressModal } from './prompts/VerifyAddressModal';

/** Each shows when its record in the store says so, over whatever screen is open. */
export function AddressPrompts() {
  return (
    <>
      <VerifyAddressModal />
      <VerificationInProgressModal />
      <VerifyAddressDropModal />
    </>
  );
}
