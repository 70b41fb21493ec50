import { useEffect } from 'react';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { LOBBY_POPUP_TYPES } from '@/constants/tooltips';
import { useAppDispatch, useAppSelector } from '@/store';
import { isKycVerified } from '@/utils/kycStatusHelpers';
import { setVerifyKYCModalVisibility } from '../promptActions';
import { useIsKycMandatory } from '../useIsKycMandatory';

/** A new player whose welcome gift waits for KYC is asked for it at once. */
export function useKycOnboarding(): void {
  const dispatch = useAppDispatch();
  const isMandatory = useIsKycMandatory();
  const promotions = useAppSelector((state) => state.vqPromotionsReducer.vqPromotionsData);
  useEffect(() => {
    const isWelcomed = promotions.some(
      ({ promoType }) => promoType === LOBBY_POPUP_TYPES.userOnboarding,
    );
    // The lobby opens anew after each game, also for who has been verified meanwhile.
    if (isMandatory && isWelcomed && !isKycVerified()) {
      void dispatch(setVerifyKYCModalVisibility(true, '', KYC_PAGE_SOURCE.onBoarding));
    }
  }, [isMandatory, promotions, dispatch]);
}
