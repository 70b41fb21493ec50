/*
 * Builds the actions through which the KYC screens talk to the server. Each creator binds an
 * action type to a path and its parameters; the caller dispatches the result, and the slices in
 * kycReducer that listen for the same type take up the outcome. Nothing is kept here, so the order
 * of calls is up to the callers.
 */
import { API_TIMEOUTS } from '@/constants/timing';
import {
  CHECK_IS_BANK_BANNED,
  EXTRACT_PAN_DETAILS,
  FETCH_VPA_LIST,
  GET_USER_BANKS_LIST,
  GET_USER_KYC,
  KYC_UI_ACTIONS,
  LOTTIE_ACTIONS,
  SEND_USER_CONSENT,
  UPDATE_USER_KYC,
  UPLOAD_KYC_IMAGE,
  VERIFY_UPI,
} from '@/core/actionTypes';
import { apiCreator, post, read, setterOf, withCatch } from '@/core/api/apiCreator';
import { download } from '@/core/api/download';
import { upload } from '@/core/api/upload';
import type { HttpRequest } from '@/foundation/http/types';

export type DocumentType = 'PAN' | 'BANK' | 'AADHAR' | 'VOTER_ID';

/**
 * Spreading undefined adds nothing, so an older screen's request has no params key at all, while a
 * new screen's carries isRequestFromNewUI.
 */
const newScreenQuery = (isNewScreen: boolean) =>
  isNewScreen ? { params: { isRequestFromNewUI: true } } : undefined;

// What is sent to the record is quiet: the screens say what became of it.

export const getUserKYC = () => read(GET_USER_KYC, '/user/kyc');

export const updateUserKYC = (body: object, isNewScreen = false, timeout = 30_000) =>
  apiCreator({
    action: UPDATE_USER_KYC,
    url: '/user/kyc/document',
    method: 'POST',
    ...newScreenQuery(isNewScreen),
    body,
    timeout,
    isQuiet: true,
    extraParams: withCatch,
  });

/**
 * The upload defaults are spread first so that the keys below win over them. The document type
 * travels in the query, not in the form.
 */
export const uploadKYCImage = (docType: DocumentType, body: FormData) =>
  apiCreator({
    ...upload,
    action: UPLOAD_KYC_IMAGE,
    url: '/_uploads/api/user/kyc',
    params: { docType },
    body,
    isQuiet: true,
    extraParams: withCatch,
  });

/**
 * The request carries only the document type and no picture. Despite the action's name, docType
 * may be any of the four types.
 */
export const extractDocumentDetails = (docType: DocumentType, timeout = 14_000) =>
  apiCreator({
    action: EXTRACT_PAN_DETAILS,
    url: '/user/extractPanDetails',
    params: { docType },
    timeout,
    isQuiet: true,
    extraParams: withCatch,
  });

/**
 * The literal type true keeps a call without consent from compiling. This request shares
 * VERIFY_UPI with addUpi, so the second type argument names the reply that is meant.
 */
export const verifyUpi = (body: { upiId: string; consent: true }, isNewScreen = false) =>
  apiCreator<typeof VERIFY_UPI, 'POST /user/kyc/upi'>({
    action: VERIFY_UPI,
    url: '/user/kyc/upi',
    method: 'POST',
    ...newScreenQuery(isNewScreen),
    body,
    isQuiet: true,
    extraParams: withCatch,
  });

/** A refusal may come in a reply that succeeds. */
export const addUpi = (upiHandle: string) =>
  apiCreator<typeof VERIFY_UPI, 'POST /chips/bank/validateAndStoreUPI'>({
    action: VERIFY_UPI,
    url: '/chips/bank/validateAndStoreUPI',
    method: 'POST',
    body: { upiHandle },
    isQuiet: true,
    extraParams: withCatch,
  });

/**
 * The default argument lets callers leave out the options; isQuiet is then undefined and the
 * request is not marked quiet.
 */
export const getUserBanksList = ({ isQuiet }: Pick<HttpRequest, 'isQuiet'> = {}) =>
  apiCreator({
    action: GET_USER_BANKS_LIST,
    url: '/user/banks/list',
    retry: true,
    isQuiet,
    extraParams: withCatch,
  });

/** The UPI ids for withdrawals. */
export const fetchVpaList = () =>
  apiCreator({
    action: FETCH_VPA_LIST,
    url: '/chips/vpa/list',
    extraParams: withCatch,
  });

export const checkIsBankBanned = (ac: string, ifsc: string) =>
  apiCreator({
    action: CHECK_IS_BANK_BANNED,
    url: '/chips/bank/banned',
    params: { ac, ifsc },
    extraParams: withCatch,
  });

export const sendUserConsent = (body: { consent: 1; accountNumber: string; ifsc: string }) =>
  post(SEND_USER_CONSENT, '/chips/request/consent', body, { isQuiet: true });

/**
 * The three setters send no request: they carry a number to userKYCUIReducer. They set a count and
 * do not add to it, so the caller works out the new value.
 */
export const setExtractPanDetailsErrorCount = setterOf(
  KYC_UI_ACTIONS.setExtractPanDetailsErrorCount,
);
export const setUploadPanImageCount = setterOf(KYC_UI_ACTIONS.setUploadPanImageCount);
export const setOcrTimeoutCount = setterOf(KYC_UI_ACTIONS.setOcrTimeoutCount);

export const getKycLottie = () =>
  download(LOTTIE_ACTIONS.getKycLottie, '/app/kyc/lotties/lotties.json', API_TIMEOUTS.getKycLottie);
