import { KYC_STATUS } from '@/constants/serverCodes';
import type {
  CHECK_IS_BANK_BANNED,
  EXTRACT_PAN_DETAILS,
  FETCH_VPA_LIST,
  GET_USER_BANKS_LIST,
  GET_USER_KYC,
  SEND_USER_CONSENT,
  UPDATE_USER_KYC,
  UPLOAD_KYC_IMAGE,
  VERIFY_UPI,
} from '@/core/actionTypes';

/** Why a document was refused. */
export interface DocumentError {
  code?: string;
  message?: string;
}

/** Statuses count pending 1, in process 2 and 3, verified 4, rejected 5. */
export interface UserKycStatus {
  panStatus: number;
  bankStatus: number;
  upiStatus: number;
  voterIdStatus: number;
  aadharStatus: number;
  panUpdatedAt: string;
  panNumber: string;
  panUserName: string;
  panStatusReason: number;
  panError: DocumentError | null;
  panDob: string;
  bankUpdatedAt: string;
  bankAccountNumber: string;
  bankIFSC: string;
  bankUserName: string;
  bankStatusReason: number;
  bankError: DocumentError | null;
  upiId: string;
  upiName: string;
  upiRejectionReason: string;
  upiError: DocumentError | null;
  upiUpdatedAt: string;
  voterIdName: string;
  voterId: string;
  voterIdGeoState: string;
  voterIdError: DocumentError | null;
  voterIdRejectionReason: string;
  voterIdUpdatedAt: string;
  aadharName: string;
  aadharId: string;
  aadharGeoState: string;
  aadharError: DocumentError | null;
  aadharRejectionReason: string;
  aadharUpdatedAt: string;
  addressData: AddressDocument | null;
}

/** The document that proves, or shall prove, where the player lives. */
export interface AddressDocument {
  status?: number;
  /** "VOTER_ID"; everything else is an Aadhaar card. */
  docType?: string;
  name?: string;
  id?: string;
  dob?: string;
  geoState?: string;
  error?: { message?: string } | null;
}

/** A bank account, or a UPI id, which is told by the "@" in its number. */
export interface SavedPayoutAccount {
  accountNumber: string;
  ifsc?: string;
  name?: string;
  kycStatus?: number;
}

export interface ExtractedDocument {
  name: string;
  panNumber?: string;
  dob?: string;
  errorDetails?: { code: string; message: string; beErrorCode: string } | null;
  [field: string]: unknown;
}

export interface BankBanStatus {
  banned: boolean;
  digitalBank: boolean;
  showDeclaration: boolean;
}

/** What stands for a player's record until it has come. */
export const nothingVerified: UserKycStatus = {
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

/** An Aadhaar card is shown on the site behind the link; of a voter card come the details. */
type DocumentReply = { link?: string; name?: string; state?: string; dob?: string } | null;

declare module '@/core/api/replies' {
  interface Replies {
    [GET_USER_KYC]: { 'GET /user/kyc': UserKycStatus };
    [UPDATE_USER_KYC]: { 'POST /user/kyc/document': DocumentReply };
    [UPLOAD_KYC_IMAGE]: { 'POST /_uploads/api/user/kyc': unknown };
    [EXTRACT_PAN_DETAILS]: { 'GET /user/extractPanDetails': ExtractedDocument };
    [VERIFY_UPI]: {
      'POST /user/kyc/upi': unknown;
      /** A refusal may come in a reply that succeeds. */
      'POST /chips/bank/validateAndStoreUPI': { errorCode?: string; error?: string } | null;
    };
    [GET_USER_BANKS_LIST]: { 'GET /user/banks/list': SavedPayoutAccount[] };
    [FETCH_VPA_LIST]: { 'GET /chips/vpa/list': Pick<SavedPayoutAccount, 'accountNumber'>[] };
    [CHECK_IS_BANK_BANNED]: { 'GET /chips/bank/banned': BankBanStatus };
    [SEND_USER_CONSENT]: { 'POST /chips/request/consent': unknown };
  }
}
