import { useIsKycMandatory } from '@/kyc/useIsKycMandatory';
import { Apart } from '@/overlays/Apart';
import { useAppSelector } from '@/store';
import { RegistrationGift } from './RegistrationGift';
import { UserOnBoardingPopup } from './UserOnBoardingPopup';

/** What greets new players over the lobby. Where KYC is a must, its own prompt does. */
export function Welcome() {
  const promotions = useAppSelector((state) => state.vqPromotionsReducer.vqPromotionsData);
  if (useIsKycMandatory()) return null;
  return (
    <Apart>
      <RegistrationGift />
      <UserOnBoardingPopup data={promotions} />
    </Apart>
  );
}
