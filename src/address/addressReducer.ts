/*
 * Holds what the steps of the address check pass on to each other, from the chosen state and
 * document to the details read or registered. namedFieldSlice gets the starting values and a map
 * from action type to field name. The payload types declared for the store use the same names, so
 * a renamed field has to change in the state, the payload and the map together.
 */
import {
  SET_ADDRESS_VERIFICATION_DOC_TYPE,
  SET_USER_ADDRESS_VERIFICATION_EXTRACT_DETAILS,
  SET_USER_ADDRESS_VERIFICATION_GEOSTATE,
  SET_USER_ADDRESS_VERIFICATION_REGISTERED_DETAILS,
  SET_VOTERID_VERIFICATION_MANUAL_FLOW,
  VOTER_ID_OCR_ERROR_COUNT,
} from '@/core/actionTypes/uiActionTypes';
import { namedFieldSlice } from '@/store/slice';

export interface AddressDetails {
  name?: string;
  voterId?: string;
  state?: string;
  dob?: string;
  /** The last digits. */
  aadharId?: string;
  /** The player has typed some of them. */
  isTyped?: boolean;
  /**
   * Lets in records with further fields, such as the server's registeredDetails. A misspelt field
   * name therefore compiles as well and has the type unknown.
   */
  [field: string]: unknown;
}

interface AddressVerificationState {
  userAddressVerificationGeoState: string;
  /**
   * Empty until a document is chosen; UploadAddressDocument may then preselect Aadhaar.
   */
  addressVerificationDocType: string;
  userAddressVerificationExtractDetails: AddressDetails | null;
  /**
   * Null until a result is stored. A result without details is stored as {}, so null means no
   * result yet, not missing details.
   */
  userAddressVerificationRegisteredDetails: AddressDetails | null;
  voterIdOcrErrorCount: number;
  /** The player types the details, because reading the document failed too often. */
  isAddressVerificationManualFlow: boolean;
}

declare module '@/core/storeHolder' {
  interface StorePayloads {
    [SET_ADDRESS_VERIFICATION_DOC_TYPE]: { addressVerificationDocType: string };
    [SET_USER_ADDRESS_VERIFICATION_GEOSTATE]: { userAddressVerificationGeoState: string };
    [SET_USER_ADDRESS_VERIFICATION_EXTRACT_DETAILS]: {
      userAddressVerificationExtractDetails: AddressDetails;
    };
    [SET_USER_ADDRESS_VERIFICATION_REGISTERED_DETAILS]: {
      userAddressVerificationRegisteredDetails: AddressDetails;
    };
    [VOTER_ID_OCR_ERROR_COUNT]: { voterIdOcrErrorCount: number };
    [SET_VOTERID_VERIFICATION_MANUAL_FLOW]: { isAddressVerificationManualFlow: boolean };
  }
}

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
