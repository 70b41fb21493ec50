/*
 * Keeps the state of the KYC prompt and tells the store's types what its action carries. A field
 * added to one must be added to the other and to the action creator.
 */
import { SET_VERIFY_KYC_MODAL_VISIBILITY } from '@/core/actionTypes/uiActionTypes';
import { recordSlice } from '@/store/slice';

declare module '@/core/storeHolder' {
  interface StorePayloads {
    [SET_VERIFY_KYC_MODAL_VISIBILITY]: {
      isVisible: boolean;
      message: string;
      source: string;
      title: string;
      cta: string;
      kycTab: string;
    };
  }
}

export const verifyKYCModalReducer = recordSlice(SET_VERIFY_KYC_MODAL_VISIBILITY, {
  isVisible: false,
  message: '',
  source: '',
  title: '',
  cta: '',
  kycTab: '',
});
