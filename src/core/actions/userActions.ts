/*
 * Builds the requests about the player: profile, KYC documents, payout accounts, location,
 * withdrawal codes, gifts and support. A request function only describes its call and hands it to
 * apiCreator; the result runs when it is called with a dispatch function, as the tests do. Shared
 * pieces such as withCatch, multipart and newScreenQuery are spread into these descriptions. A few
 * setters at the end send no request and pass a plain action to promiseCreator instead.
 */
import { buildConfig } from '@/platform/build';
import {
  CHECK_PERMISSION,
  CLAIM_FREE_VARIANTS,
  CLAIM_TOKENIZATION_REWARD,
  CLAIM_USER_GIFT,
  CLAIM_USER_REWARDS,
  CREATE_SUPPORT_TICEKT,
  DEACTIVATE_USERTYPE_20_MODAL_VISIBILITY,
  EXTRACT_PAN_DETAILS,
  GENERATE_WITHDRAW_OTP,
  GET_FREE_VARIANTS,
  GET_NON_ADD_CASH_USER_DLC_DETAILS,
  GET_PLAYER_MILESTONE,
  GET_PLAYER_PROFILE,
  GET_SESSION,
  GET_TASK_STATUS,
  GET_USER_ANALYTICS_DATA,
  GET_USER_BANKS_LIST,
  GET_USER_BONUS,
  GET_USER_DETAILS,
  GET_USER_DLC_QUEST,
  GET_USER_FIRST_CASH_LOGIN_STATUS,
  GET_USER_GAMES_RECOMMENDATION,
  GET_USER_GIFT,
  GET_USER_KYC,
  GET_USER_STATUS,
  GET_USER_SUMMARY,
  GET_USER_TICKETS,
  KYC_UI_ACTIONS,
  PERSIST_DOC,
  SCHEDULE_CALLBACK,
  SEND_USER_CONSENT,
  SUBMIT_LOCATION,
  UPDATE_USER,
  UPDATE_USER_KYC,
  UPLOAD_ADDRESS_DOC,
  UPLOAD_KYC_IMAGE,
  VERIFY_UPI,
  VERIFY_WITHDRAW_OTP,
} from '../actionTypes';
import { type SubmitLocationAction, USER_GIFT_TYPE } from '../api/apiConstants';
import { apiCreator, promiseCreator } from '../api/apiCreator';
import type { DlcQuest, NonAddCashDlcDetails } from '../records/dailyLoginCash';
import type {
  ExtractedDocument,
  FreeVariantsData,
  LocationCheckResult,
  PlayerProfileRecord,
  RecommendedGame,
  SavedPayoutAccount,
  UserAnalyticsData,
  UserBonusData,
  UserDetails,
  UserGift,
  UserKycStatus,
  UserSummary,
  UserTicketsData,
} from '../records/user';

type DocumentType = 'PAN' | 'BANK' | 'AADHAR' | 'VOTER_ID';

/**
 * Chosen request by request: getUserSummary, submitLocation and the two withdrawal code calls, for
 * example, go without it.
 */
const withCatch = { withCatch: true } as const;
/**
 * Shared by both document uploads and createTicket. uploadAddressDoc takes it only as a default,
 * so its caller can choose another limit.
 */
const UPLOAD_TIMEOUT = 60_000;

/**
 * Common base of the three form uploads. It is spread first in each of them, so a field written
 * after it would win over the one given here.
 */
const multipart = {
  baseURL: buildConfig.hosts.api,
  method: 'POST',
  headers: { Accept: 'application/json', 'content-type': 'multipart/form-data' },
} as const;

/**
 * Spreading undefined into an object adds nothing, so the old screen sends no params at all,
 * rather than isRequestFromNewUI: false. A request that uses this cannot also set params of its
 * own, as the later of the two would replace the earlier.
 */
const newScreenQuery = (isNewScreen: boolean) =>
  isNewScreen ? { params: { isRequestFromNewUI: true } } : undefined;

export const getUserSummary = () =>
  apiCreator<UserSummary>({ action: GET_USER_SUMMARY, url: '/user/summary', retry: true });

export const getUserDetails = () =>
  apiCreator<UserDetails>({
    action: GET_USER_DETAILS,
    url: '/user/personal',
    retry: true,
    extraParams: withCatch,
  });

/** Fails with the code "404" for a number without an account. */
export const getUserStatus = (mobile: string) =>
  apiCreator<{ isUserBlocked: number }>({
    action: GET_USER_STATUS,
    url: '/user/checkStatus',
    method: 'POST',
    body: { mobile },
  });

/**
 * Dispatches the same action type as getUserBonus in rewardActions.ts, so both fill the same place
 * in the store's handling.
 */
export const getUserBonus = () =>
  apiCreator<UserBonusData>({ action: GET_USER_BONUS, url: '/user/bonus', retry: true });

export const getUserTickets = () =>
  apiCreator<UserTicketsData>({
    action: GET_USER_TICKETS,
    url: '/user/ticket',
    retry: true,
    extraParams: withCatch,
  });

export const getUserKYC = () =>
  apiCreator<UserKycStatus>({
    action: GET_USER_KYC,
    url: '/user/kyc',
    retry: true,
    extraParams: withCatch,
  });

/**
 * Sends no body, so the server has to know already which document is meant. It is a POST that is
 * marked for retry, unlike the other POST requests here.
 */
export const persistDocument = () =>
  apiCreator({
    action: PERSIST_DOC,
    url: '/user/persistDocument',
    method: 'POST',
    retry: true,
    extraParams: withCatch,
  });

/**
 * An answer without userDocument means that there is no result yet, not that the check failed.
 */
interface AddressTaskStatus {
  /** Present once the server has a result. */
  userDocument?: {
    documentStatus: number;
    /**
     * May be null even when userDocument is there, so check it separately before reading a detail.
     */
    registeredDetails: Record<string, unknown> | null;
    rejectionMessage?: string;
  };
}

/**
 * Describes a single question about the task. A caller that finds no userDocument has to ask
 * again, and can pass its own timeout when 1500 does not suit.
 */
export const getTaskStatus = (timeout = 1500) =>
  apiCreator<AddressTaskStatus>({
    action: GET_TASK_STATUS,
    url: '/user/getTaskStatus',
    timeout,
    retry: true,
    extraParams: withCatch,
  });

/**
 * The timeout comes third, so a caller that wants only to change it still has to fill isNewScreen.
 * The body is typed as a bare object, which means that the compiler does not check its fields.
 */
export const updateUserKYC = (body: object, isNewScreen = false, timeout = 30_000) =>
  apiCreator({
    action: UPDATE_USER_KYC,
    url: '/user/kyc/document',
    method: 'POST',
    ...newScreenQuery(isNewScreen),
    body,
    timeout,
    extraParams: withCatch,
  });

/**
 * The literal type 1 lets a caller send agreement only; a refusal is expressed by not calling
 * this. verifyUpi does the same with true, so the two consent values are not interchangeable.
 */
export const sendUserConsent = (body: { consent: 1; accountNumber: string; ifsc: string }) =>
  apiCreator({
    action: SEND_USER_CONSENT,
    url: '/chips/request/consent',
    method: 'POST',
    body,
    extraParams: withCatch,
  });

/**
 * The kind of document travels in the query, because the body is already taken by the form data.
 * For a PAN card the request carries params { docType: 'PAN' } and goes to the API host named in
 * multipart.
 */
export const uploadKYCImage = (docType: DocumentType, body: FormData) =>
  apiCreator({
    ...multipart,
    action: UPLOAD_KYC_IMAGE,
    url: '/_uploads/api/user/kyc',
    params: { docType },
    body,
    timeout: UPLOAD_TIMEOUT,
    extraParams: withCatch,
  });

/**
 * Differs from uploadKYCImage in its URL, its action type and a timeout that the caller can set.
 */
export const uploadAddressDoc = (docType: DocumentType, body: FormData, timeout = UPLOAD_TIMEOUT) =>
  apiCreator({
    ...multipart,
    action: UPLOAD_ADDRESS_DOC,
    url: '/_uploads/api/user/uploadAddressDoc',
    params: { docType },
    body,
    timeout,
    extraParams: withCatch,
  });

/**
 * Shares the action type VERIFY_UPI with addUpi, so code that handles this type gets the outcome
 * of both and cannot tell them apart by type. The bodies differ as well: this one takes upiId with
 * consent, the other upiHandle alone.
 */
export const verifyUpi = (body: { upiId: string; consent: true }, isNewScreen = false) =>
  apiCreator({
    action: VERIFY_UPI,
    url: '/user/kyc/upi',
    method: 'POST',
    ...newScreenQuery(isNewScreen),
    body,
    extraParams: withCatch,
  });

export const addUpi = (upiHandle: string) =>
  apiCreator({
    action: VERIFY_UPI,
    url: '/chips/bank/validateAndStoreUPI',
    method: 'POST',
    body: { upiHandle },
    extraParams: withCatch,
  });

/**
 * Serves every DocumentType although the action type and the URL speak of PAN; docType in the
 * query is what tells the kinds apart.
 */
export const extractDocumentDetails = (docType: DocumentType, timeout = 14_000) =>
  apiCreator<ExtractedDocument>({
    action: EXTRACT_PAN_DETAILS,
    url: '/user/extractPanDetails',
    params: { docType },
    timeout,
    extraParams: withCatch,
  });

/**
 * Goes to the URL that getUserDetails reads from. Partial lets the caller send just the fields
 * that change.
 */
export const updateUser = (body: Partial<UserDetails>) =>
  apiCreator({
    action: UPDATE_USER,
    url: '/user/personal',
    method: 'POST',
    body,
    extraParams: withCatch,
  });

/**
 * Latitude, longitude and accuracy are all plain numbers, so the compiler does not notice when two
 * of them are swapped. isFine is always sent as false, whatever the accuracy.
 */
export const submitLocation = (
  lat: number,
  lng: number,
  accuracy: number,
  action: SubmitLocationAction,
) =>
  apiCreator<LocationCheckResult>({
    action: SUBMIT_LOCATION,
    url: '/user/location',
    method: 'POST',
    body: { lat, lng, accuracy, isFine: false, action },
  });

/**
 * Takes the same set of actions as submitLocation but sends no position.
 */
export const checkPermission = (action: SubmitLocationAction) =>
  apiCreator({ action: CHECK_PERMISSION, url: '/user/checkPermission', params: { action } });

export const getUserSession = () =>
  apiCreator<Record<string, unknown>>({ action: GET_SESSION, url: '/user/session', retry: true });

/**
 * Asks for a code of length 4, so a field where the player types it has to accept that many
 * characters.
 */
export const generateWithdrawOTP = () =>
  apiCreator({
    action: GENERATE_WITHDRAW_OTP,
    url: '/user/withdrawal/otp/generate',
    method: 'POST',
    body: { codeLength: 4 },
  });

/**
 * The code stays a string because a number would lose leading zeros: '0427' would turn into 427. A
 * code has to be requested with generateWithdrawOTP first.
 */
export const verifyWithdrawOTP = (code: string) =>
  apiCreator({
    action: VERIFY_WITHDRAW_OTP,
    url: '/user/withdrawal/otp/verify',
    method: 'POST',
    body: { code },
  });

/**
 * With no argument, params is { giftType: 'registration_gift' } and extraParams is { withCatch:
 * true, giftType: 'registration_gift' }. The second copy keeps the kind with the request's extra
 * data, apart from the query.
 */
export const getUserGift = (giftType: string = USER_GIFT_TYPE.registration) =>
  apiCreator<UserGift[]>({
    action: GET_USER_GIFT,
    url: '/user/gifts',
    params: { giftType },
    extraParams: { ...withCatch, giftType },
  });

export const claimUserGift = (
  giftType: string,
  rewardCode: string,
  ecAmount: number,
  isKycVerified: boolean,
) =>
  apiCreator({
    action: CLAIM_USER_GIFT,
    url: '/user/gifts',
    method: 'POST',
    body: { giftType, rewardCode, ecAmount, isKycVerified },
    extraParams: withCatch,
  });

export const getFreeVariants = () =>
  apiCreator<FreeVariantsData>({
    action: GET_FREE_VARIANTS,
    url: '/v2/user/gifts/getFreeVariants',
    extraParams: withCatch,
  });

/**
 * The variant is passed on unchecked, as its type is unknown. Note that the URL has no version
 * prefix, while getFreeVariants reads from one under /v2.
 */
export const claimFreeVariants = (variant: unknown) =>
  apiCreator({
    action: CLAIM_FREE_VARIANTS,
    url: '/user/gifts/claimFreeVariant',
    method: 'POST',
    body: { variant },
    extraParams: withCatch,
  });

export const getUserDLCQuest = () =>
  apiCreator<DlcQuest[]>({
    action: GET_USER_DLC_QUEST,
    url: '/quests/user',
    retry: true,
    extraParams: withCatch,
  });

/**
 * The id goes out as it came, so 7 and '7' give different bodies.
 */
export const claimUserRewards = (actionRewardId: string | number, isKycVerified: boolean) =>
  apiCreator({
    action: CLAIM_USER_REWARDS,
    url: '/claimReward',
    method: 'POST',
    body: { actionRewardId, isKycVerified },
    extraParams: withCatch,
  });

/**
 * The flag is optional in the answer, so a caller has to decide what a missing one means; it is
 * not the same as false.
 */
export const getUserfirstCashAppLoginStatus = () =>
  apiCreator<{ isFirstCashLogin?: boolean }>({
    action: GET_USER_FIRST_CASH_LOGIN_STATUS,
    url: '/user/firstCashAppLoginStatus',
    extraParams: withCatch,
  });

export const getUserAnalyticsData = () =>
  apiCreator<UserAnalyticsData>({
    action: GET_USER_ANALYTICS_DATA,
    url: '/user/analyticsData',
    retry: true,
    extraParams: withCatch,
  });

/**
 * A missing balance stays undefined, while a balance of 0 is kept as 0, so an empty wallet can be
 * told from an unknown one.
 */
export const getUserGamesRecommendation = (source = '', balance?: number) =>
  apiCreator<RecommendedGame[]>({
    action: GET_USER_GAMES_RECOMMENDATION,
    url: '/user/recommendation',
    params: { source, balance },
    extraParams: withCatch,
  });

export const getNonAddCashDLCDetails = () =>
  apiCreator<NonAddCashDlcDetails>({
    action: GET_NON_ADD_CASH_USER_DLC_DETAILS,
    baseURL: buildConfig.hosts.static,
    url: '/app/dlc/nonAddCashUserDlcDetails.json',
    extraParams: withCatch,
  });

export const getUserBanksList = () =>
  apiCreator<SavedPayoutAccount[]>({
    action: GET_USER_BANKS_LIST,
    url: '/user/banks/list',
    retry: true,
    extraParams: withCatch,
  });

/**
 * The only claim here that is marked for retry; it also leaves the method to the default and has
 * no body.
 */
export const claimTokenizationReward = () =>
  apiCreator({
    action: CLAIM_TOKENIZATION_REWARD,
    url: '/user/claimTokenizationReward',
    retry: true,
    extraParams: withCatch,
  });

/** Profiles by user id. */
export const getPlayerProfile = (userIds: readonly number[], getCompleteProfileData = false) =>
  apiCreator<Record<string, PlayerProfileRecord>>({
    action: GET_PLAYER_PROFILE,
    url: '/playerProfile',
    params: { userIds, getCompleteProfileData },
    timeout: 60_000,
    retry: true,
    extraParams: withCatch,
  });

/**
 * Asks the same URL as getPlayerProfile but under its own action type, so the two answers can be
 * handled separately. It sends no getCompleteProfileData and sets no timeout.
 */
export const getPlayerMileStone = (userIds: readonly number[]) =>
  apiCreator<Record<string, PlayerProfileRecord>>({
    action: GET_PLAYER_MILESTONE,
    url: '/playerProfile',
    params: { userIds },
    retry: true,
    extraParams: withCatch,
  });

export const createTicket = (body: FormData) =>
  apiCreator({
    ...multipart,
    action: CREATE_SUPPORT_TICEKT,
    url: '/_uploads/api/freshdesk/createTicket',
    body,
    timeout: UPLOAD_TIMEOUT,
    extraParams: withCatch,
  });

export const scheduleCallback = (body: object) =>
  apiCreator({
    action: SCHEDULE_CALLBACK,
    url: '/ameyo/scheduleCallback',
    method: 'POST',
    body,
    extraParams: withCatch,
  });

/**
 * Fixes the action type first and takes the payload later. The payload type has to be written out
 * at each use, since it cannot be inferred from a string. For example, setter<number>('x')(3)
 * passes { type: 'x', payload: 3 } to promiseCreator.
 */
const setter =
  <Payload>(type: string) =>
  (payload: Payload) =>
    promiseCreator({ type, payload });

/**
 * Carries the number it is given and adds nothing to it, so the caller works out the next count:
 * after 1 it passes 2. The same holds for the two counters below.
 */
export const setExtractPanDetailsErrorCount = setter<number>(
  KYC_UI_ACTIONS.setExtractPanDetailsErrorCount,
);
export const setUploadPanImageCount = setter<number>(KYC_UI_ACTIONS.setUploadPanImageCount);
export const setOcrTimeoutCount = setter<number>(KYC_UI_ACTIONS.setOcrTimeoutCount);
export const setDeactivatedUserType20ModalVisibility = setter<boolean>(
  DEACTIVATE_USERTYPE_20_MODAL_VISIBILITY,
);
