import { useIsKycMandatory } from '@/kyc/useIsKycMandatory';
import { ErrorBoundary } from '@/overlays/ErrorBoundary';
import { useAppSelector } from '@/store';
import { RegistrationGift } from './RegistrationGift';
import { UserOnBoardingPopup } from './UserOnBoardingPopup';

/** What greets new players over the lobby. Where KYC is a must, its own prompt does. */
export function Welcome() {
  const promotions = useAppSelector((state) => state.vqPromotionsReducer.vqPromotionsData);
  if (useIsKycMandatory()) return null;
  return (
    <>
      <ErrorBoundary fallback={() => null}>
        <RegistrationGift />
      </ErrorBoundary>
      <ErrorBoundary fallback={() => null}>
        <UserOnBoardingPopup data={promotions} />
      </ErrorBoundary>
    </>
  );
}
