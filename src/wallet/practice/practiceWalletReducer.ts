/*
 * Keeps the practice wallet's banners in a slice whose data starts as an empty list, not as
 * undefined.
 */
import { GET_PRACTICE_WALLET_BANNERS } from '@/core/actionTypes';
import { apiSlice } from '@/store/apiSlice';
import type { PracticeWalletBanner } from './practiceWalletRecords';

export const bannerReducer = apiSlice(GET_PRACTICE_WALLET_BANNERS, {
  loading: 'bannerLoading',
  data: 'bannerData',
  errors: 'bannerErrors',
  initial: [] as PracticeWalletBanner[],
});
