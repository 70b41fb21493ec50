/*
 * Builds the payment part of the store from independent slices, each answering to its own action
 * types. A request's start, success and failure actions pass through folds that return only the
 * fields to change, and the slice lays these over its state. Most slices that hold the outcome of
 * a step go back to their initial state on a reset action, and until then they may carry an
 * earlier failure or result. Packs add a check of the amount, so that a late answer can't replace
 * a newer one.
 */
import { combineReducers } from 'redux';
import {
  ADD_CASH_DROP_MODAL_VISIBILITY,
  API_STATE,
  CHECK_ADD_CASH_LIMIT_BREACHED,
  CREATE_AUTHENTICATE,
  CREATE_ORDER,
  DELINK_WALLET,
  FRAGMENT_TRANSACTION_LOADING,
  GET_CARD_TOKENIZATION_DATA,
  GET_JUSPAY_LIST,
  GET_PACKS,
  HYPER_SDK_PROCESS_RESULT,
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
  SET_OPEN_PAYMENTS,
  SET_PREFERRED_PAYMENT_MODE_DATA,
  SET_SELECTED_PACK,
  TRANSACTION_FAILED,
  TRANSACTION_LOADING,
  TRANSACTION_RESET,
  TRANSACTION_SUCCESS,
  TRANSACTION_UNDECIDED,
  WALLET_LIST_RESET,
} from '@/core/actionTypes';
import type { ReplyTo, RequestName } from '@/core/api/replies';
import type { ActionType } from '@/core/storeHolder';
import type { StoreAction } from '@/foundation/slicesFor';
import { withoutNulls } from '@/foundation/withoutNulls';
import { apiSlice, type RequestErrors } from '@/store/apiSlice';
import { fieldSlice, type RequestFolds, resetBy, type Slice, slice } from '@/store/slice';
import {
  type AddCashPack,
  type GatewayEvent,
  type InstalledUpiApp,
  type LinkedWallet,
  noGroup,
  type OpenPayment,
  type PaymentDowntimes,
  type PaymentMethodGroups,
  type PaymentMethodList,
  type PaymentModeQuestData,
  type PaymentOrder,
  type PreferredModeGroup,
  type WalletLink,
} from './depositRecords';
import { groupPaymentsByType } from './groupPaymentsByType';

/**
 * Declaration merging ties each action type to its payload, with undefined for actions that carry
 * none. The keys must be constants of a literal type, as an interface takes no computed key of
 * type string.
 */
declare module '@/core/storeHolder' {
  interface StorePayloads {
    [SET_SELECTED_PACK]: AddCashPack;
    [HYPER_SDK_PROCESS_RESULT]: GatewayEvent;
    [PAYMENT_MODE_TNC_VISIBILITY]: boolean;
    [ADD_CASH_DROP_MODAL_VISIBILITY]: boolean;
    [SET_PREFERRED_PAYMENT_MODE_DATA]: PreferredModeGroup[];
    [SET_INSTALLED_UPI]: InstalledUpiApp[];
    [ORDER_RESET]: undefined;
    [RESET_SELECTED_PACK]: undefined;
    [JUSPAY_LIST_RESET]: undefined;
    [WALLET_LIST_RESET]: undefined;
    [RESET_CREATE_OTP]: undefined;
    [RESET_RE_CREATE_OTP]: undefined;
    [RESET_LINKED_WALLET]: undefined;
    [RESET_HYPER_SDK_PROCESS_RESULT]: undefined;
    [TRANSACTION_RESET]: undefined;
    [TRANSACTION_LOADING]: undefined;
    [TRANSACTION_SUCCESS]: undefined;
    [TRANSACTION_FAILED]: undefined;
    [TRANSACTION_UNDECIDED]: undefined;
    [FRAGMENT_TRANSACTION_LOADING]: undefined;
    [SET_IS_PHONEPE_READY]: undefined;
    [SET_OPEN_PAYMENTS]: readonly OpenPayment[];
  }
}

/**
 * False means that no failure is known, while a list means failure even when it is empty. Test
 * errors for truth and not for length.
 */
interface Step {
  loading: boolean;
  errors: RequestErrors | false;
}

/**
 * The folds of a request that changes several fields at once. A reply whose content is missing
 * counts as a failure.
 */
const stepFolds = <State extends Step, Name extends RequestName>(
  request: Name,
  onStart: Partial<State>,
  contentOf: (reply?: ReplyTo<Name> | null) => Partial<State> | null | undefined,
): RequestFolds<State> => ({
  // Errors of an earlier try stay during the new one unless onStart clears them.
  [request + API_STATE.inProgress]: () => ({ ...onStart, loading: true }),
  // Content that is null or undefined becomes an empty error list. A good reply doesn't clear
  // older errors by itself; the content has to include errors: false for that.
  [request + API_STATE.succeeded]: (reply?: ReplyTo<Name> | null) =>
    ({ ...(contentOf(withoutNulls(reply)) ?? { errors: [] }), loading: false }) as Partial<State>,
  // The errors travel on the action beside the payload. If there are none, the empty list still
  // marks the failure.
  [request + API_STATE.failed]: (_payload: never, _state: State, action: StoreAction) =>
    ({ errors: action.errors ?? [], loading: false }) as Partial<State>,
});

interface OrderState extends Step {
  order: Partial<PaymentOrder>;
  /** From the start of an order until the payment-mode screens close. */
  transactionLoading: boolean;
}

/**
 * No fold here clears errors or lowers transactionLoading, so both outlast a second try and even
 * its success. Only ORDER_RESET takes them back, together with the order.
 */
const createOrderReducer = resetBy(
  ORDER_RESET,
  slice<OrderState>(
    { loading: false, errors: false, order: {}, transactionLoading: false },
    stepFolds<OrderState, typeof CREATE_ORDER>(
      CREATE_ORDER,
      { transactionLoading: true },
      (order) => order && { order },
    ),
  ),
);

/**
 * Packs are absent until a reply brings them; an empty list means that the reply offered none with
 * a positive amount.
 */
interface PacksState extends Step {
  data: { packs?: AddCashPack[] };
  /** What the newest question was for. */
  selectedAmount?: number;
}

/**
 * The start empties the data, so packs for the former amount don't stand beside the new one while
 * it loads. Amounts of 0, below 0 or missing are filtered out: 0 and 50 leave only 50. A reply
 * whose packs are all dropped still counts as a success with an empty list, but one without packs
 * is a failure.
 */
const foldPacks = slice<PacksState>(
  { loading: false, errors: false, data: {} },
  stepFolds<PacksState, typeof GET_PACKS>(
    GET_PACKS,
    { errors: false, data: {} },
    // Nobody is asked to pay an unknown amount.
    (reply) => reply?.packs && { data: { packs: reply.packs.filter(({ amount }) => amount > 0) } },
  ),
);

/** Each digit that a player types asks anew, and answers may overtake each other: only the newest counts. */
const packsReducer: Slice<PacksState> = (state, action) => {
  // Start, success and failure must all carry the amount in extraParams, since it is the only
  // thing that ties an answer to its question.
  const selectedAmount = action.extraParams?.selectedAmount as number | undefined;
  // This has to come before the comparison below, which would otherwise drop the start of each new
  // amount and keep the first one forever.
  if (action.type === GET_PACKS + API_STATE.inProgress) {
    return { ...foldPacks(state, action), selectedAmount };
  }
  // After 10 and then 100 are asked, an answer for 10 returns the same state object, so nothing
  // changes for its readers. Only amounts are compared: with 100, 10 and 100 again, an answer to
  // either question for 100 is taken. An undefined state goes on to foldPacks, which supplies the
  // initial one.
  const isForPacks = action.type.startsWith(GET_PACKS);
  return state && isForPacks && selectedAmount !== state.selectedAmount
    ? state
    : foldPacks(state, action);
};

/**
 * Readers get a pack of amount 0 before a choice and after the reset, so they needn't check for
 * null.
 */
const selectedPackReducer = resetBy(
  RESET_SELECTED_PACK,
  fieldSlice(
    { detail: { amount: 0, promoCode: '', bonus: 0, instantCash: 0 } as AddCashPack },
    { [SET_SELECTED_PACK]: 'detail' },
  ),
);

interface MethodListState extends Step {
  list: Partial<PaymentMethodList>;
  paymentMethods: Partial<PaymentMethodGroups>;
  paymentDowntimes: PaymentDowntimes;
}

/**
 * A start empties the list and the groups but leaves the downtimes, so those of the last good
 * reply stay in view during a reload and after a failed one.
 */
const getJuspayListReducer = resetBy(
  JUSPAY_LIST_RESET,
  slice<MethodListState>(
    {
      loading: false,
      errors: false,
      list: {},
      paymentMethods: {},
      paymentDowntimes: { wallets: {}, upi: {}, netBanking: {} },
    },
    stepFolds<MethodListState, typeof GET_JUSPAY_LIST>(
      GET_JUSPAY_LIST,
      { errors: false, list: {}, paymentMethods: {} },
      (reply) => {
        // An empty array passes as a success with empty groups; only a missing one is a failure.
        const methods = reply?.data?.paymentModes?.paymentMethods;
        // Without downtimes the initial wallets, upi and netBanking keys are gone too, so readers
        // must allow for each being absent.
        return (
          methods && {
            list: reply,
            paymentMethods: groupPaymentsByType(methods),
            paymentDowntimes: reply.data?.paymentDowntimes ?? {},
          }
        );
      },
    ),
  ),
);

interface WalletListState extends Step {
  list: LinkedWallet[];
}

/**
 * Two requests share this state. Delinking changes only loading and errors, so the wallet stays on
 * the list until a refresh brings a new one. Its reply needs no content, hence the empty object,
 * which keeps a bare success from counting as a failure.
 */
const refreshWalletReducer = resetBy(
  WALLET_LIST_RESET,
  slice<WalletListState>(
    { loading: false, errors: false, list: [] },
    {
      ...stepFolds<WalletListState, typeof REFRESH_WALLET_CUSTID>(
        REFRESH_WALLET_CUSTID,
        {},
        (reply) => reply?.data?.list && { list: reply.data.list },
      ),
      ...stepFolds<WalletListState, typeof DELINK_WALLET>(DELINK_WALLET, {}, () => ({})),
    },
  ),
);

type WalletRequest =
  typeof CREATE_AUTHENTICATE | typeof RE_CREATE_AUTHENTICATE | typeof LINK_WALLET;

/**
 * The flag's name is part of the type, so a step made with 'linked' has a boolean field linked and
 * no general done.
 */
type WalletStep<Done extends string> = Step & Record<Done, boolean> & { wallet: WalletLink };

/**
 * One of the steps by which a player links a wallet; `done` names the flag that tells of it. A
 * failure stays until the reset, unless `onSuccess` clears it.
 */
const walletStep = <Done extends string>(
  request: WalletRequest,
  done: Done,
  resetType: ActionType,
  onSuccess: Partial<Step> = {},
) =>
  resetBy(
    resetType,
    slice(
      { loading: false, errors: false, [done]: false, wallet: {} } as WalletStep<Done>,
      stepFolds<WalletStep<Done>, WalletRequest>(
        request,
        {},
        (reply) =>
          reply?.data &&
          ({ ...onSuccess, [done]: true, wallet: reply.data } as Partial<WalletStep<Done>>),
      ),
    ),
  );

/**
 * Makes a fold that writes all the flags, so raising one lowers the others; without a name it
 * lowers them all. For example, loading followed by failed leaves only transactionFailed true.
 */
const transaction = (running?: keyof typeof noTransaction) => () => ({
  ...noTransaction,
  ...(running && { [running]: true }),
});

/**
 * Serves as the initial state and as the source of the flag names. The deposit screen takes any
 * true value here, unless the transaction failed, for a payment under way, so a flag with another
 * meaning would hold back its offers.
 */
const noTransaction = {
  transactionLoading: false,
  transactionSuccess: false,
  transactionFailed: false,
  transactionUndecided: false,
  fragementTxnLoading: false,
};

const juspayTxnReducer = slice(noTransaction, {
  [TRANSACTION_RESET]: transaction(),
  [TRANSACTION_LOADING]: transaction('transactionLoading'),
  [TRANSACTION_SUCCESS]: transaction('transactionSuccess'),
  [TRANSACTION_FAILED]: transaction('transactionFailed'),
  [TRANSACTION_UNDECIDED]: transaction('transactionUndecided'),
  [FRAGMENT_TRANSACTION_LOADING]: transaction('fragementTxnLoading'),
});

/**
 * The reset clears the result and the PhonePe readiness together.
 */
const HyperSdkProcessReducer = resetBy(
  RESET_HYPER_SDK_PROCESS_RESULT,
  slice(
    { data: {} as GatewayEvent, isPhonePeReady: false },
    {
      // A new result replaces the former one whole and leaves isPhonePeReady as it was.
      [HYPER_SDK_PROCESS_RESULT]: (data) => ({ data }),
      [SET_IS_PHONEPE_READY]: () => ({ isPhonePeReady: true }),
    },
  ),
);

/** What a deposit carries from screen to screen. */
export const paymentReducer = combineReducers({
  createOrder: createOrderReducer,
  order: createOrderReducer,
  packs: packsReducer,
  paymentModeQuest: apiSlice(PAYMENT_MODE_PROMOTIONS, {
    loading: 'paymentModeQuestLoading',
    data: 'paymentModeQuestData',
    errors: 'paymentModeQuestErrors',
    initial: { tnc: '', expiryTime: '', paymentModeData: {} } as PaymentModeQuestData,
    fillsGaps: true,
  }),
  selectedPack: selectedPackReducer,
  juspayList: getJuspayListReducer,
  walletList: refreshWalletReducer,
  createWallet: walletStep(CREATE_AUTHENTICATE, 'sent', RESET_CREATE_OTP),
  reCreateWallet: walletStep(RE_CREATE_AUTHENTICATE, 'resent', RESET_RE_CREATE_OTP),
  linkWallet: walletStep(LINK_WALLET, 'linked', RESET_LINKED_WALLET, { errors: false }),
  juspayTxn: juspayTxnReducer,
  openPayments: fieldSlice(
    { payments: [] as readonly OpenPayment[] },
    { [SET_OPEN_PAYMENTS]: 'payments' },
  ),
  HyperSdkProcessResult: HyperSdkProcessReducer,
  checkAddCashLimitBreached: apiSlice(CHECK_ADD_CASH_LIMIT_BREACHED, {
    loading: 'checkAddCashLimitBreachedLoading',
    data: 'checkAddCashLimitBreachedData',
    errors: 'checkAddCashLimitBreachedErrors',
    initial: null as unknown,
  }),
  paymentModeQuestTnCModal: fieldSlice(
    { isVisible: false },
    { [PAYMENT_MODE_TNC_VISIBILITY]: 'isVisible' },
  ),
  addCashDropModal: fieldSlice(
    { isVisible: false },
    { [ADD_CASH_DROP_MODAL_VISIBILITY]: 'isVisible' },
  ),
  cardTokenizationData: apiSlice(GET_CARD_TOKENIZATION_DATA, {
    loading: 'cardTokenizationLoading',
    data: 'cardTokenizationData',
    errors: 'cardTokenizationError',
    initial: {} as { data?: { showCardTokenisationPopup?: boolean } },
  }),
  preferredPaymentModes: apiSlice(PREFERRED_PAYMENT_MODES, {
    loading: 'preferredPaymentModesLoading',
    data: 'preferredPaymentModesData',
    errors: 'preferredPaymentModesError',
    initial: [] as PreferredModeGroup[],
    // A reply that isn't an array leaves the held groups in place. Each group is laid over
    // noGroup, because later code reads config.isEnabled and data.length without checking that
    // they exist.
    keep: (reply, held) =>
      Array.isArray(reply) ? reply.map((group) => ({ ...noGroup, ...group })) : held,
  }),
  preferredModes: fieldSlice(
    { preferredModesData: null as PreferredModeGroup[] | null },
    { [SET_PREFERRED_PAYMENT_MODE_DATA]: 'preferredModesData' },
  ),
  installedUPIPackages: fieldSlice(
    { installedUPIPackagesData: null as InstalledUpiApp[] | null },
    { [SET_INSTALLED_UPI]: 'installedUPIPackagesData' },
  ),
});
