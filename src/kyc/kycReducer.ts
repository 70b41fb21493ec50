/*
 * Holds the KYC part of the store: what was read from the server, how the writes are going, and
 * three counters for the screens. A slice meets its request only through the action type that
 * kycApi uses too. Screens select by the field names given here as strings, such as
 * getUserKYCResult, so renaming one means changing its readers.
 */
import {
  FETCH_VPA_LIST,
  GET_USER_BANKS_LIST,
  GET_USER_KYC,
  KYC_UI_ACTIONS,
  LOTTIE_ACTIONS,
  UPDATE_USER_KYC,
  UPLOAD_KYC_IMAGE,
  VERIFY_UPI,
} from '@/core/actionTypes';
import type { AnimationDocument } from '@/core/records/animations';
import { apiSlice } from '@/store/apiSlice';
import { fieldSlice } from '@/store/slice';
import { writeSlice } from '@/store/writeSlice';
import { nothingVerified, type SavedPayoutAccount } from './kycRecords';

/**
 * Merges the payload types of the counters into the store's own interface. A new counter needs an
 * entry here, an initial value and a field mapping in userKYCUIReducer.
 */
declare module '@/core/storeHolder' {
  interface StorePayloads {
    [KYC_UI_ACTIONS.setExtractPanDetailsErrorCount]: number;
    [KYC_UI_ACTIONS.setUploadPanImageCount]: number;
    [KYC_UI_ACTIONS.setOcrTimeoutCount]: number;
  }
}

/**
 * Starting from nothingVerified lets screens read the statuses before the first reply.
 */
export const userKYCReducer = apiSlice(GET_USER_KYC, {
  loading: 'getUserKYCProcessing',
  data: 'getUserKYCResult',
  errors: 'getUserKYCErrors',
  initial: nothingVerified,
  fillsGaps: true,
});

export const userBanksListReducer = apiSlice(GET_USER_BANKS_LIST, {
  loading: 'userBanksListLoading',
  data: 'userBanksListData',
  errors: 'userBanksListErrors',
  initial: [] as SavedPayoutAccount[],
});

export const userVPAsListReducer = apiSlice(FETCH_VPA_LIST, {
  loading: 'userVPAsListLoading',
  data: 'userVPAsListData',
  errors: 'userVPAsListErrors',
  initial: [] as SavedPayoutAccount[],
});

/**
 * Null until the animations have come, and a single name may be absent even then, so readers must
 * check both.
 */
export const kycLottieReducer = apiSlice(LOTTIE_ACTIONS.getKycLottie, {
  loading: 'kycLottieLoading',
  data: 'kycLottie',
  errors: 'kycLottieErrors',
  initial: null as Record<string, AnimationDocument | undefined> | null,
  asItCame: true,
});

export const updateKYCReducer = writeSlice(UPDATE_USER_KYC, 'updateKYC');
export const uploadKYCImageReducer = writeSlice(UPLOAD_KYC_IMAGE, 'uploadKYCImage');
export const verifyUpiReducer = writeSlice(VERIFY_UPI, 'VerifyUpi');

export const userKYCUIReducer = fieldSlice(
  { extractPanDetailsErrorCount: 0, uploadPanImageCount: 0, ocrTimeoutCount: 0 },
  {
    [KYC_UI_ACTIONS.setExtractPanDetailsErrorCount]: 'extractPanDetailsErrorCount',
    [KYC_UI_ACTIONS.setUploadPanImageCount]: 'uploadPanImageCount',
    [KYC_UI_ACTIONS.setOcrTimeoutCount]: 'ocrTimeoutCount',
  },
);
