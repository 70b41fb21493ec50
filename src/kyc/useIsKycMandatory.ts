import { useAppSelector } from '@/store';

/** Whether nobody gets far without KYC. */
export const useIsKycMandatory = (): boolean =>
  useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.KycFeatureMetaInfo?.enableKYCMandatory,
  );
