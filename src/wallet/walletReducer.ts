/*
 * Builds the wallet's share of the Redux state from slice factories, so no reducer is written out
 * by hand. Requests go through apiSlice, which is given an action type, the names of the state
 * fields for loading, data and errors, and a starting value. Choices made on screen go through
 * fieldSlice and recordSlice. Twelve slices are gathered in WalletReducer and three are exported
 * on their own; useStatementMonths reads one of those, fetchUserStatementsReducer, straight from
 * the root of the state.
 */
import { combineReducers } from 'redux';
import { ACCOUNT_STATEMENT_FILTER } from '@/constants/payments';
import {
  DOWNLOAD_USER_STATEMENT,
  FETCH_USER_STATEMENTS,
  GET_ACCOUNT_MINI_STATEMENT,
  GET_ADD_CASH_STATEMENT,
  GET_DOWNTIME_DETAILS,
  GET_DOWNTIME_SUMMARY,
  GET_INVOICE_STATEMENT,
  GET_S3_INVOICE_STATEMENT_URL,
  GET_WITHDRAWAL_DOWNTIME_SUMMARY,
  GET_WITHDRAWAL_STATEMENT,
  LOTTIE_ACTIONS,
  RESET_VERIFY_OTP_DATA,
  SET_ADD_CASH_OFFER_ID,
  SET_CURRENT_ACCOUNT_STATEMENT_FILTER,
  SET_WITHDRAWAL_TYPE,
  VERIFY_WITHDRAW_OTP,
} from '@/core/actionTypes';
import { animationSlice } from '@/store/animationSlice';
import { apiSlice } from '@/store/apiSlice';
import { fieldSlice, recordSlice, resetBy } from '@/store/slice';
import type {
  AccountStatementEntry,
  AddCashHistoryEntry,
  DowntimeDetail,
  InvoiceStatement,
  StatementMonth,
  WithdrawalDowntimeSummary,
  WithdrawalTransaction,
} from './walletRecords';

/**
 * Declaration merging adds these actions to the payload types of the store holder. It has no
 * effect at runtime, so a payload changed here must be changed in the slice that takes it as well.
 */
declare module '@/core/storeHolder' {
  interface StorePayloads {
    [RESET_VERIFY_OTP_DATA]: undefined;
    [SET_WITHDRAWAL_TYPE]: {
      accountType: string;
      kycVerifiedBankAccount: string;
      kycVerifiedVpaAccount: string;
      isPanVerified: boolean;
    };
    /** An index of `ACCOUNT_STATEMENT_FILTER`. */
    [SET_CURRENT_ACCOUNT_STATEMENT_FILTER]: number;
    /**
     * The state starts as null, but the action is typed to carry a number, so it can't put the
     * null back.
     */
    [SET_ADD_CASH_OFFER_ID]: number;
  }
}

const accountStatmentReducer = apiSlice(GET_ACCOUNT_MINI_STATEMENT, {
  loading: 'accountStatmentLoading',
  data: 'accountStatment',
  errors: 'accountStatmentErrors',
  initial: null as AccountStatementEntry[] | null,
  dropData: true,
  needs: 'length',
});

/** A player without any has an empty record; null means that the list is not there. */
const orNone = <Entry>(reply?: Record<string, Entry> | null) => reply ?? {};

/**
 * orNone turns a reply of null or undefined into {} and passes a record on as it is, so an empty
 * answer can be told from the null that stands here at first.
 */
const withdrawStatmentReducer = apiSlice(GET_WITHDRAWAL_STATEMENT, {
  loading: 'withdrawStatmentLoading',
  data: 'withdrawStatment',
  errors: 'withdrawStatmentErrors',
  initial: null as Record<string, WithdrawalTransaction> | null,
  dropData: true,
  keep: orNone<WithdrawalTransaction>,
});

const addCashStatmentReducer = apiSlice(GET_ADD_CASH_STATEMENT, {
  loading: 'addCashStatmentLoading',
  data: 'addCashStatment',
  errors: 'addCashStatmentErrors',
  initial: null as Record<string, AddCashHistoryEntry> | null,
  dropData: true,
  keep: orNone<AddCashHistoryEntry>,
});

/**
 * The reply is typed as unknown, so it must be narrowed before a field of it is read.
 */
const verifyWithdrawOTPReducer = resetBy(
  RESET_VERIFY_OTP_DATA,
  apiSlice(VERIFY_WITHDRAW_OTP, {
    loading: 'verifyOTPLoading',
    data: 'verifyOTP',
    errors: 'verifyOTPErrors',
    initial: null as unknown,
    dropData: true,
  }),
);

const withdrawalTypeReducer = recordSlice(SET_WITHDRAWAL_TYPE, {
  accountType: '',
  kycVerifiedBankAccount: '',
  kycVerifiedVpaAccount: '',
  isPanVerified: false,
});

const downtimeSummaryReducer = apiSlice(GET_DOWNTIME_SUMMARY, {
  loading: 'downtimeSummaryLoading',
  data: 'downtimeSummary',
  errors: 'downtimeSummaryErrors',
  initial: null as unknown,
  dropData: true,
});

/**
 * The cast widens the type to number, so the field can hold the index of a filter other than
 * `all`.
 */
const accountStatementUIReducer = fieldSlice(
  { currentAccountStatementFilter: ACCOUNT_STATEMENT_FILTER.all.index as number },
  { [SET_CURRENT_ACCOUNT_STATEMENT_FILTER]: 'currentAccountStatementFilter' },
);

const addCashOfferIdReducer = fieldSlice(
  { offerId: null as number | null },
  { [SET_ADD_CASH_OFFER_ID]: 'offerId' },
);

/**
 * Before a reply the list already holds one entry, so its length is 1 and doesn't show that a bank
 * is down.
 */
const withdrawalDowntimeSummaryReducer = apiSlice(GET_WITHDRAWAL_DOWNTIME_SUMMARY, {
  loading: 'withdrawalDowntimeSummaryLoading',
  data: 'withdrawalDowntimeSummary',
  errors: 'withdrawalDowntimeSummaryErrors',
  initial: {
    userBanksDownList: [{ label: '', name: '' }],
    isImpsDown: false,
    isUpiDown: false,
  } as WithdrawalDowntimeSummary,
  fillsGaps: true,
});

const invoiceStatementReducer = apiSlice(GET_INVOICE_STATEMENT, {
  loading: 'invoiceStatementLoading',
  // The invoice box waits from the moment it opens, before its request has left.
  isLoadingAtFirst: true,
  data: 'invoiceStatement',
  errors: 'invoiceStatementErrors',
  initial: { invoiceNo: '', invoiceDate: '' } as InvoiceStatement,
  fillsGaps: true,
});

const downloadInvoiceStatementReducer = apiSlice(GET_S3_INVOICE_STATEMENT_URL, {
  loading: 's3InvoiceStatementUrlLoading',
  data: 's3InvoiceStatementUrl',
  errors: 's3InvoiceStatementUrlErrors',
  initial: '',
});

const downtimeDetailsReducer = apiSlice(GET_DOWNTIME_DETAILS, {
  loading: 'downtimeDetailsLoading',
  data: 'downtimeDetails',
  errors: 'downtimeDetailsErrors',
  initial: [] as DowntimeDetail[],
});

/**
 * The shorthand makes each constant's name a key of the state, so renaming a constant here also
 * moves its state for whatever selects it.
 */
export const WalletReducer = combineReducers({
  accountStatmentReducer,
  withdrawStatmentReducer,
  addCashStatmentReducer,
  verifyWithdrawOTPReducer,
  withdrawalTypeReducer,
  downtimeSummaryReducer,
  accountStatementUIReducer,
  addCashOfferIdReducer,
  withdrawalDowntimeSummaryReducer,
  invoiceStatementReducer,
  downloadInvoiceStatementReducer,
  downtimeDetailsReducer,
});

export const withdrawalLottieReducer = animationSlice(
  LOTTIE_ACTIONS.getWithdrawalLottie,
  'withdrawalLottie',
);

/**
 * Here null stands for a list not yet fetched and [] for a player without statements.
 * useStatementMonths asks again on null, but not on a recent [].
 */
export const fetchUserStatementsReducer = apiSlice(FETCH_USER_STATEMENTS, {
  loading: 'fetchUserStatementLoading',
  data: 'fetchUserStatementsData',
  errors: 'fetchUserStatementsErrors',
  initial: null as StatementMonth[] | null,
  // A failure once seen makes the download sheet ask again each time it opens.
  forgetErrors: 'never',
});

export const downloadUserStatementReducer = apiSlice(DOWNLOAD_USER_STATEMENT, {
  loading: 'downloadUserStatementLoading',
  data: 'downloadUserStatementdata',
  errors: 'downloadUserStatementErrors',
  initial: '',
});
