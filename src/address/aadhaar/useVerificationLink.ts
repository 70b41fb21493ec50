import { useEffect, useEffectEvent, useState } from 'react';
import { KYC_TYPE } from '@/constants/kyc';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { updateUserKYC } from '@/kyc/kycApi';
import { refusalOf } from '@/kyc/refusalOf';
import { buildConfig } from '@/platform/build';
import { useAppDispatch } from '@/store';
import { getAddressVerificationReducer } from '@/store/selectors';

/** Outside of https only the app's own services are to be trusted, as on a developer's machine. */
const isSafe = (link: string): boolean =>
  link.startsWith('https://') || link.startsWith(`${buildConfig.hosts.services}/`);

/** The address of the site on which the player proves who they are, asked for once. */
export function useVerificationLink(onFailure: () => void): string | undefined {
  const dispatch = useAppDispatch();
  const [link, setLink] = useState<string>();
  const fail = useEffectEvent(onFailure);
  useEffect(() => {
    const state = getAddressVerificationReducer().userAddressVerificationGeoState;
    const ask = async () => {
      const { data } = await dispatch(updateUserKYC({ docType: KYC_TYPE.AADHAR, state }));
      const given = (data as { link?: string } | null)?.link ?? '';
      if (!isSafe(given)) throw new Error('No link that may be opened');
      setLink(given);
    };
    ask().catch((errors) => {
      const { code, message } = refusalOf(errors);
      fail();
      gressoClient.recordSulvaneEvents('aadharVerificationFailed');
      Logger.writeToELK(
        ELK_LOG_TYPES.aadharGetUriFailed,
        'Error in getting aadharVerificationUri',
        { code, message: message || errors?.message },
      );
    });
  }, [dispatch]);
  return link;
}
