/*
 * Holds the state of a player's identity checks and payout accounts. Some slices keep what a
 * request read, others only how a change or an upload went, and two are set directly by the app's
 * own actions during the checks. A successful change does not touch the data that was read, so
 * `GET_USER_KYC` has to run again before `getUserKYCResult` shows it.
 */
import { KYC_STATUS } from '@/constants/serverCodes';
import {
  FETCH_VPA_LIST,
  GET_USER_BANKS_LIST,
  GET_USER_KYC,
  KYC_UI_ACTIONS,
  UPDATE_USER_KYC,
  UPLOAD_KYC_IMAGE,
  VERIFY_UPI,
} from '@/core/actionTypes';
import {
  SET_ADDRESS_VERIFICATION_DOC_TYPE,
  SET_USER_ADDRESS_VERIFICATION_EXTRACT_DETAILS,
  SET_USER_ADDRESS_VERIFICATION_GEOSTATE,
  SET_USER_ADDRESS_VERIFICATION_REGISTERED_DETAILS,
  SET_VOTERID_VERIFICATION_MANUAL_FLOW,
  VOTER_ID_OCR_ERROR_COUNT,
} from '@/core/actionTypes/uiActionTypes';
import type { SavedPayoutAccount, UserKycStatus } from '@/core/records/user';
import { apiSlice } from '../apiSlice';
import { fieldSlice, namedFieldSlice } from '../slice';
import { writeSlice } from '../writeSlice';

/**
 * Looks the same as a player whose checks are all pending, so only the loading and error fields
 * tell whether a reply has come.
 */
const nothingVerified: UserKycStatus = {
  panStatus: KYC_STATUS.pending,
  bankStatus: KYC_STATUS.pending,
  upiStatus: KYC_STATUS.pending,
  voterIdStatus: KYC_STATUS.pending,
  aadharStatus: KYC_STATUS.pending,
  panUpdatedAt: '',
  panNumber: '',
  panUserName: '',
  panStatusReason: 1,
  panError: null,
  panDob: '',
  bankUpdatedAt: '',
  bankAccountNumber: '',
  bankIFSC: '',
  bankUserName: '',
  bankStatusReason: 1,
  bankError: null,
  upiId: '',
  upiName: '',
  upiRejectionReason: '',
  upiError: null,
  upiUpdatedAt: '',
  voterIdName: '',
  voterId: '',
  voterIdGeoState: '',
  voterIdError: null,
  voterIdRejectionReason: '',
  voterIdUpdatedAt: '',
  aadharName: '',
  aadharId: '',
  aadharGeoState: '',
  aadharError: null,
  aadharRejectionReason: '',
  aadharUpdatedAt: '',
  addressData: null,
};

/**
 * The old result stays readable during a new request and after a failed one. Nulls are taken out
 * of a reply, so a field such as `panError` that came as null is absent afterwards: test for
 * undefined as well as null.
 */
export const userKYCReducer = apiSlice(GET_USER_KYC, {
  loading: 'getUserKYCProcessing',
  data: 'getUserKYCResult',
  errors: 'getUserKYCErrors',
  initial: nothingVerified,
});

/**
 * An empty list means either no accounts or no reply yet; `userBanksListLoading` and the errors
 * help to tell them apart.
 */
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
 * The second argument starts the names of the fields: `updateKYCInProgress`, `updateKYCSuccess`
 * and `updateKYCErrors`.
 */
export const updateKYCReducer = writeSlice(UPDATE_USER_KYC, 'updateKYC');
export const uploadKYCImageReducer = writeSlice(UPLOAD_KYC_IMAGE, 'uploadKYCImage');
/**
 * The capital letter carries over into the state, as in `VerifyUpiInProgress`.
 */
export const verifyUpiReducer = writeSlice(VERIFY_UPI, 'VerifyUpi');

/**
 * The payload is the new count itself and not a step: to go from 1 to 2, the sender reads 1 and
 * dispatches 2.
 */
export const userKYCUIReducer = fieldSlice(
  { extractPanDetailsErrorCount: 0, uploadPanImageCount: 0, ocrTimeoutCount: 0 },
  {
    [KYC_UI_ACTIONS.setExtractPanDetailsErrorCount]: 'extractPanDetailsErrorCount',
    [KYC_UI_ACTIONS.setUploadPanImageCount]: 'uploadPanImageCount',
    [KYC_UI_ACTIONS.setOcrTimeoutCount]: 'ocrTimeoutCount',
  },
);

interface AddressDetails {
  name?: string;
  voterId?: string;
  state?: string;
  /**
   * Other fields may come along too; they are unknown, so check their type before use.
   */
  [field: string]: unknown;
}

interface AddressVerificationState {
  userAddressVerificationGeoState: string;
  addressVerificationDocType: string;
  /**
   * Null until it is set; `getVoterIdDetails` turns that into an empty object for its callers.
   */
  userAddressVerificationExtractDetails: AddressDetails | null;
  userAddressVerificationRegisteredDetails: AddressDetails | null;
  /**
   * Nothing here ties this count to the manual flow: whoever raises it must also dispatch the
   * action that switches the flow.
   */
  voterIdOcrErrorCount: number;
  /** The player types the details, because reading the document failed too often. */
  isAddressVerificationManualFlow: boolean;
}

/**
 * Here the payload is a record with a field of the same name as in the state, such as `{
 * voterIdOcrErrorCount: 2 }`, where `userKYCUIReducer` takes the bare value.
 */
export const addressVerificationReducer = namedFieldSlice<AddressVerificationState>(
  {
    userAddressVerificationGeoState: '',
    addressVerificationDocType: '',
    userAddressVerificationExtractDetails: null,
    userAddressVerificationRegisteredDetails: null,
    voterIdOcrErrorCount: 0,
    isAddressVerificationManualFlow: false,
  },
  {
    [SET_ADDRESS_VERIFICATION_DOC_TYPE]: 'addressVerificationDocType',
    [SET_USER_ADDRESS_VERIFICATION_GEOSTATE]: 'userAddressVerificationGeoState',
    [SET_USER_ADDRESS_VERIFICATION_EXTRACT_DETAILS]: 'userAddressVerificationExtractDetails',
    [SET_USER_ADDRESS_VERIFICATION_REGISTERED_DETAILS]: 'userAddressVerificationRegisteredDetails',
    [VOTER_ID_OCR_ERROR_COUNT]: 'voterIdOcrErrorCount',
    [SET_VOTERID_VERIFICATION_MANUAL_FLOW]: 'isAddressVerificationManualFlow',
  },
);
