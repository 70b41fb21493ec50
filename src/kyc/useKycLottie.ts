/*
 * Asks for the animations on mount if the store has none, and returns whatever the store holds,
 * also after a failed request.
 */
import { useEffect } from 'react';
import { Logger } from '@/core/logger';
import { useAppDispatch, useAppSelector } from '@/store';
import { getKycLottieFromState } from '@/store/selectors';
import { getKycLottie } from './kycApi';

/** The animations of the KYC screens, once they are there. */
export function useKycLottie() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // Read directly from the store, so the effect does not depend on the animations and does not
    // run again when they arrive.
    if (getKycLottieFromState()) return;
    dispatch(getKycLottie()).catch((error) => Logger.write('Error when getting KYC lottie', error));
  }, [dispatch]);
  return useAppSelector((state) => state.kycLottieReducer.kycLottie);
}
