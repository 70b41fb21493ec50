import { VerificationInProgressModal } from './VerificationInProgressModal';
import { VerifyAddressDropModal } from './VerifyAddressDropModal';
import { VerifyAddressModal } from './VerifyAddressModal';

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
