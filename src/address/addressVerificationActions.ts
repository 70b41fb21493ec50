/*
 * Builds the actions that fill addressVerificationReducer, one field per action, with the payload
 * key spelt as the reducer's field. A dispatch can be awaited, as useTaskStatus does with the
 * registered details before it opens the confirmation screen.
 */
import {
  SET_ADDRESS_VERIFICATION_DOC_TYPE,
  SET_USER_ADDRESS_VERIFICATION_EXTRACT_DETAILS,
  SET_USER_ADDRESS_VERIFICATION_GEOSTATE,
  SET_USER_ADDRESS_VERIFICATION_REGISTERED_DETAILS,
  SET_VOTERID_VERIFICATION_MANUAL_FLOW,
  VOTER_ID_OCR_ERROR_COUNT,
} from '@/core/actionTypes/uiActionTypes';
import { promiseCreator } from '@/core/api/apiCreator';
import type { AddressDetails } from './addressReducer';

// What each step of the verification leaves for the next ones. Nothing is cleared between two tries.

export const setUserAddressVerificationGeoState = (userAddressVerificationGeoState: string) =>
  promiseCreator({
    type: SET_USER_ADDRESS_VERIFICATION_GEOSTATE,
    payload: { userAddressVerificationGeoState },
  });

/**
 * UploadAddressDocument passes a KYC_TYPE value and later compares the stored one with the same
 * constants to mark the chosen tile.
 */
export const setAddressVerificationDocType = (addressVerificationDocType: string) =>
  promiseCreator({
    type: SET_ADDRESS_VERIFICATION_DOC_TYPE,
    payload: { addressVerificationDocType },
  });

/** As read from the photos, or as the player typed them. */
export const setUserAddressVerificationExtractDetails = (
  userAddressVerificationExtractDetails: AddressDetails,
) =>
  promiseCreator({
    type: SET_USER_ADDRESS_VERIFICATION_EXTRACT_DETAILS,
    payload: { userAddressVerificationExtractDetails },
  });

/** As the server has registered them. */
export const setUserAddressVerificationRegisteredDetails = (
  userAddressVerificationRegisteredDetails: AddressDetails,
) =>
  promiseCreator({
    type: SET_USER_ADDRESS_VERIFICATION_REGISTERED_DETAILS,
    payload: { userAddressVerificationRegisteredDetails },
  });

/**
 * Stores the count as given and adds nothing to it, so the caller has to pass the new total, such
 * as 3 after a third error.
 */
export const setVoterIdOcrErrorCount = (voterIdOcrErrorCount: number) =>
  promiseCreator({ type: VOTER_ID_OCR_ERROR_COUNT, payload: { voterIdOcrErrorCount } });

/**
 * Set apart from the error count: storing a higher count does not switch this on by itself.
 */
export const setIsAddressVerificationManualFlow = (isAddressVerificationManualFlow: boolean) =>
  promiseCreator({
    type: SET_VOTERID_VERIFICATION_MANUAL_FLOW,
    payload: { isAddressVerificationManualFlow },
  });
