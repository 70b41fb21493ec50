import { GET_PRACTICE_REFERRAL_TNC, GET_PRACTICE_WALLET_BANNERS } from '@/core/actionTypes';
import { apiCreator, withCatch } from '@/core/api/apiCreator';
import { buildConfig } from '@/platform/build';

const practiceFile = (action: string, name: string) => () =>
  apiCreator({
    action,
    baseURL: buildConfig.hosts.static,
    url: `/app/practice/${name}.json`,
    retry: true,
    extraParams: withCatch,
  });

export const getPracticeWalletBanners = practiceFile(
  GET_PRACTICE_WALLET_BANNERS,
  'practiceAppBanners',
);
export const getPracticeReferralTnc = practiceFile(
  GET_PRACTICE_REFERRAL_TNC,
  'practiceReferralTnC',
);
