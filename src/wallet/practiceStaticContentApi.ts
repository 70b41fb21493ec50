/*
 * Pairs two action types with the static JSON files they download; the wallet dispatches the one
 * for banners.
 */
import { GET_PRACTICE_REFERRAL_TNC, GET_PRACTICE_WALLET_BANNERS } from '@/core/actionTypes';
import { download } from '@/core/api/download';

export const getPracticeWalletBanners = () =>
  download(GET_PRACTICE_WALLET_BANNERS, '/app/practice/practiceAppBanners.json');

export const getPracticeReferralTnc = () =>
  download(GET_PRACTICE_REFERRAL_TNC, '/app/practice/practiceReferralTnC.json');
