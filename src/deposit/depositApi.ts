/*
 * Builds the thunks through which deposits reach the server and the store. Requests go through
 * `apiCreator`, `post` or the local `get`, each under an action whose reply type is declared in
 * `depositRecords.ts`. The short creators at the end name an action and no address. Calling a
 * creator just prepares the work, which starts when the thunk is given `dispatch`. `createOrder`
 * is the one that joins steps: it resets the old order, then sends the new one along with the
 * location helper.
 */
import {
  ACTIVATE_PAYMENT_MODE_PROMOTION,
  ADD_CASH_DROP_MODAL_VISIBILITY,
  CHECK_ADD_CASH_LIMIT_BREACHED,
  CREATE_AUTHENTICATE,
  CREATE_ORDER,
  DELETE_SAVED_CARD,
  DELINK_WALLET,
  FRAGMENT_TRANSACTION_LOADING,
  GET_CARD_TOKENIZATION_DATA,
  GET_JUSPAY_LIST,
  GET_PACKS,
  JUSPAY_LIST_RESET,
  LINK_WALLET,
  ORDER_RESET,
  PAYMENT_MODE_PROMOTIONS,
  PAYMENT_MODE_TNC_VISIBILITY,
  PREFERRED_PAYMENT_MODES,
  RE_CREATE_AUTHENTICATE,
  REFRESH_WALLET_CUSTID,
  RESET_CREATE_OTP,
  RESET_HYPER_SDK_PROCESS_RESULT,
  RESET_LINKED_WALLET,
  RESET_RE_CREATE_OTP,
  RESET_SELECTED_PACK,
  SET_INSTALLED_UPI,
  SET_IS_PHONEPE_READY,
  SET_PREFERRED_PAYMENT_MODE_DATA,
  SET_SELECTED_PACK,
  TRANSACTION_FAILED,
  TRANSACTION_LOADING,
  TRANSACTION_RESET,
  TRANSACTION_SUCCESS,
  TRANSACTION_UNDECIDED,
  VALIDATE_CARD,
  WALLET_LIST_RESET,
} from '@/core/actionTypes';
import { apiCreator, post, setterOf, type Thunk, tellerOf, withCatch } from '@/core/api/apiCreator';
import type { AddressOf, RequestName, UrlIn } from '@/core/api/replies';
import type { ApiResponse } from '@/core/api/types';
import { fromHere } from '@/location/fromHere';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import type { PaymentOrder } from './depositRecords';

/** For what the player can do without. */
const quiet = { isQuiet: true } as const;

/**
 * `url` is typed from the action's entry in `Replies`, so an address that belongs to another
 * action does not compile. Leaving out `manners` is fine, as spreading undefined adds nothing.
 */
const get = <Name extends RequestName>(
  action: Name,
  url: UrlIn<AddressOf<Name>>,
  params?: Record<string, unknown>,
  manners?: typeof quiet,
) => apiCreator({ action, url, params, ...manners, extraParams: withCatch });

/**
 * Also the first step of `createOrder`, so callers need not reset before a new order.
 */
export const resetOrder = tellerOf(ORDER_RESET);

/** Forgets the order before: its failure would block this one, and its token could be paid. */
export const createOrder =
  (
    amount: number,
    promotionCode: string,
    mode: number,
  ): Thunk<Promise<ApiResponse<PaymentOrder>>> =>
  async (dispatch) => {
    // Awaited so that the old order is gone before the request begins. Run after the request, it
    // would forget the new order instead.
    await resetOrder()(dispatch);
    // Not dispatched here: the prepared request is handed to `fromHere`, and the thunk that comes
    // back is the one run with `dispatch`.
    const order = post(CREATE_ORDER, '/payment/initiate', {
      amount,
      isGatewayJuspay: true,
      mode,
      promotionCode,
      juspaySdkVersion: 2,
    });
    return fromHere(LOCATION_OCCASIONS.deposit, order)(dispatch);
  };

/** The usual packs, or those for an amount that the player wants to add. */
export const getPacks = (selectedAmount?: number) =>
  apiCreator({
    action: GET_PACKS,
    url: '/v3/promotion/addChips',
    params: { selectedAmount, includeDailyRewards: true },
    extraParams: { ...withCatch, selectedAmount },
  });

/**
 * The reply is typed as unknown, so a caller has to narrow it before reading a field.
 */
export const checkAddCashLimitBreached = (amount: number) =>
  get(CHECK_ADD_CASH_LIMIT_BREACHED, '/payment/checkLimitBreached', { amount });

export const getJuspayList = () => get(GET_JUSPAY_LIST, '/juspay/list', { withDowntimes: true });

/**
 * Both flags default to true, so a bare call asks for downtimes and for sorted groups. It is
 * quiet, unlike `getJuspayList`, because a player can pay without a list of preferred modes.
 */
export const getPreferredPaymentModes = (downtimes = true, sortByOrder = true) =>
  get(PREFERRED_PAYMENT_MODES, '/payment/preferred', { downtimes, sortByOrder }, quiet);

/**
 * Calls `apiCreator` directly because `get` has no parameter for `retry`.
 */
export const getPaymentModePromotions = () =>
  apiCreator({
    action: PAYMENT_MODE_PROMOTIONS,
    url: '/v2/quests',
    params: { type: 'PaymentMode' },
    retry: true,
    ...quiet,
    extraParams: withCatch,
  });

/**
 * Sends no parameters, so the request itself does not say which quest or payment mode is meant.
 */
export const activatePaymentModePromotion = () =>
  apiCreator({
    action: ACTIVATE_PAYMENT_MODE_PROMOTION,
    url: '/quests/paymentMode/activate',
    method: 'POST',
    retry: true,
    ...quiet,
    extraParams: withCatch,
  });

/**
 * The answer is a single flag, `data.showCardTokenisationPopup`.
 */
export const getCardTokenisationData = () =>
  get(GET_CARD_TOKENIZATION_DATA, '/payment/cardTokenisation');

/** Fails for a card that may not pay; its first digits are enough to ask. */
export const validateCard = (cardNumber: string | number) =>
  post(VALIDATE_CARD, '/payment/validateCard', { cardNumber: `${cardNumber}`.replace(/\s/g, '') });

export const deleteSavedCard = (cardToken: string) =>
  post(DELETE_SAVED_CARD, '/payment/savedCard/delete', { cardToken });

/**
 * Replies with the list of linked wallets, each with its `linked` state and perhaps a balance.
 */
export const refreshWalletByCustomerId = (customerId: string) =>
  post(REFRESH_WALLET_CUSTID, '/juspay/refreshByCustomerId', { customerId }, quiet);

/**
 * Both actions send the same body to the same address. The separate names let the store tell the
 * first request for a code from a repeated one, and each has its own reset below.
 */
const askWalletCode =
  (action: typeof CREATE_AUTHENTICATE | typeof RE_CREATE_AUTHENTICATE) => (gateway: string) =>
    post(action, '/juspay/createAuthenticate', { gateway });

export const createAuthenticate = askWalletCode(CREATE_AUTHENTICATE);

export const reCreateAuthenticate = askWalletCode(RE_CREATE_AUTHENTICATE);

/**
 * By the reply types, `walletId` comes in the answer to `createAuthenticate` or
 * `reCreateAuthenticate`, so one of them goes first. The answer here carries `id` in its place.
 */
export const linkWallet = (walletId: string, otp: string) =>
  post(LINK_WALLET, '/juspay/link', { walletId, otp });

export const delinkWallet = (walletId: string) =>
  post(DELINK_WALLET, '/juspay/delink', { walletId });

/**
 * Like `resetOrder`, these are creators: the call returns a thunk, and nothing reaches the store
 * until that is run.
 */
export const resetJuspayList = tellerOf(JUSPAY_LIST_RESET);
export const setTransactionLoading = tellerOf(TRANSACTION_LOADING);
/** The gateway shows a screen of its own over ours. */
export const setFragmentTransactionLoading = tellerOf(FRAGMENT_TRANSACTION_LOADING);
export const setTransactionSuccess = tellerOf(TRANSACTION_SUCCESS);
export const setTransactionFailed = tellerOf(TRANSACTION_FAILED);
/** The gateway has done its part, and nobody knows yet whether the money has moved. */
export const setTransactionUndecided = tellerOf(TRANSACTION_UNDECIDED);
export const resetTransaction = tellerOf(TRANSACTION_RESET);
export const resetHyperSdkProcessResult = tellerOf(RESET_HYPER_SDK_PROCESS_RESULT);
export const setIsPhonePeReady = tellerOf(SET_IS_PHONEPE_READY);
export const resetSetSelectedPack = tellerOf(RESET_SELECTED_PACK);
export const resetWalletList = tellerOf(WALLET_LIST_RESET);
/**
 * Belongs to `createAuthenticate`, as the next one does to `reCreateAuthenticate`; resetting one
 * action does not dispatch the other.
 */
export const resetCreateOtp = tellerOf(RESET_CREATE_OTP);
export const resetReCreateOtp = tellerOf(RESET_RE_CREATE_OTP);
export const resetLinkedWallet = tellerOf(RESET_LINKED_WALLET);

/**
 * `SET_SELECTED_PACK` has a counterpart of its own, `RESET_SELECTED_PACK`, sent by
 * `resetSetSelectedPack` above.
 */
export const setSetSelectedPack = setterOf(SET_SELECTED_PACK);
export const setPaymentModeTnCVisibilty = setterOf(PAYMENT_MODE_TNC_VISIBILITY);
export const setAddCashDropModalVisibility = setterOf(ADD_CASH_DROP_MODAL_VISIBILITY);
export const setInstalledUPIPackages = setterOf(SET_INSTALLED_UPI);
export const setPreferredPaymentModeData = setterOf(SET_PREFERRED_PAYMENT_MODE_DATA);
