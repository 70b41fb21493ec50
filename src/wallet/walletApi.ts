import {
  CHECK_IS_BANK_BANNED,
  CHECK_VPA_VALIDATION,
  CREATE_WITHDRAWAL_REQUEST,
  DOWNLOAD_USER_STATEMENT,
  FETCH_USER_STATEMENTS,
  FETCH_VPA_LIST,
  GENERATE_WITHDRAW_OTP,
  GET_ACCOUNT_MINI_STATEMENT,
  GET_ADD_CASH_STATEMENT,
  GET_DOWNTIME_DETAILS,
  GET_DOWNTIME_SUMMARY,
  GET_INVOICE_STATEMENT,
  GET_S3_INVOICE_STATEMENT_URL,
  GET_WITHDRAWAL_DOWNTIME_SUMMARY,
  GET_WITHDRAWAL_STATEMENT,
  RESET_VERIFY_OTP_DATA,
  SET_ADD_CASH_OFFER_ID,
  SET_CURRENT_ACCOUNT_STATEMENT_FILTER,
  VERIFY_WITHDRAW_OTP,
} from '@/core/actionTypes';
import { apiCreator, promiseCreator } from '@/core/api/apiCreator';
import type {
  AccountStatementEntry,
  AddCashHistoryEntry,
  BankBanStatus,
  DowntimeDetail,
  InvoiceStatement,
  SavedVpa,
  StatementMonth,
  WithdrawalDowntimeSummary,
  WithdrawalTransaction,
} from '@/core/records/wallet';

const withCatch = { withCatch: true } as const;
export const withdrawalAccountTypes = { VPA: 'vpa', BANK_ACCOUNT: 'bankAccount' } as const;

/** The length of the code that confirms a withdrawal. */
const codeLength = 4;

export const getAccountStatement = () =>
  apiCreator<AccountStatementEntry[]>({
    action: GET_ACCOUNT_MINI_STATEMENT,
    url: '/chips/statement/mini',
    params: { grouped: true },
    extraParams: withCatch,
  });
export default getAccountStatement;

/** By id: the greatest, as a text, is the newest. */
export const getWithdrawStatement = (source = 'default') =>
  apiCreator<Record<string, WithdrawalTransaction>>({
    action: GET_WITHDRAWAL_STATEMENT,
    url: '/chips/withdrawal',
    params: { source },
    extraParams: withCatch,
  });

/** The amount goes as it was typed. A UPI id has neither name nor IFSC. */
export const createWithdrawalRequest = (
  accountNumber: string,
  amount: string,
  fullName: string | null,
  ifsc: string | null,
  userResponse: boolean,
  accountType: (typeof withdrawalAccountTypes)[keyof typeof withdrawalAccountTypes],
) =>
  apiCreator({
    action: CREATE_WITHDRAWAL_REQUEST,
    url: '/chips/withdrawal',
    method: 'POST',
    body: {
      accountNumber,
      amount,
      fullName,
      ifsc,
      userResponse,
      accountType,
      codeLength,
      upgradeMessages: true,
      isCompatibleWithAPBan: true,
    },
    extraParams: withCatch,
  });

export const generateWithdrawOTP = () =>
  apiCreator({
    action: GENERATE_WITHDRAW_OTP,
    url: '/user/withdrawal/otp/generate',
    method: 'POST',
    body: { codeLength },
  });

export const verifyWithdrawOTP = (code: string) =>
  apiCreator({
    action: VERIFY_WITHDRAW_OTP,
    url: '/user/withdrawal/otp/verify',
    method: 'POST',
    body: { code },
  });

export const getAddCashStatement = () =>
  apiCreator<Record<string, AddCashHistoryEntry>>({
    action: GET_ADD_CASH_STATEMENT,
    url: '/payment/addCashHistory',
    extraParams: withCatch,
  });

export const getInvoiceStatement = (gameId: number) =>
  apiCreator<InvoiceStatement>({
    action: GET_INVOICE_STATEMENT,
    url: '/invoice/invoiceStatement',
    params: { gameId },
  });

/** Resolves with the address of the invoice's PDF. */
export const getS3InvoiceStatementUrl = (invoiceNo: string) =>
  apiCreator<string>({
    action: GET_S3_INVOICE_STATEMENT_URL,
    url: '/invoice/downloadInvoice',
    params: { invoiceNo },
  });

export const fetchUserStatements = () =>
  apiCreator<StatementMonth[]>({
    action: FETCH_USER_STATEMENTS,
    url: '/user/fetchStatements',
    retry: true,
    extraParams: withCatch,
  });

/** Resolves with the address of the statement's PDF. */
export const downloadUserStatement = (fileToDownload: string) =>
  apiCreator<string>({
    action: DOWNLOAD_USER_STATEMENT,
    url: '/user/downloadStatement',
    params: { fileToDownload },
    retry: true,
    extraParams: withCatch,
  });

export const fetchVpaList = () =>
  apiCreator<SavedVpa[]>({
    action: FETCH_VPA_LIST,
    url: '/chips/vpa/list',
    extraParams: withCatch,
  });

/** Succeeds for a UPI id that exists. */
export const checkVpaValidation = (vpa: string) =>
  apiCreator({
    action: CHECK_VPA_VALIDATION,
    url: '/chips/bank/check-vpa',
    params: { vpa },
    retry: true,
    extraParams: withCatch,
  });

export const checkIsBankBanned = (ac: string, ifsc: string) =>
  apiCreator<BankBanStatus>({
    action: CHECK_IS_BANK_BANNED,
    url: '/chips/bank/banned',
    params: { ac, ifsc },
    extraParams: withCatch,
  });

export const getDowntimeSummary = () =>
  apiCreator({
    action: GET_DOWNTIME_SUMMARY,
    url: '/downtime/summary',
    extraParams: withCatch,
  });

export const getWithdrawalDowntimeSummary = () =>
  apiCreator<WithdrawalDowntimeSummary>({
    action: GET_WITHDRAWAL_DOWNTIME_SUMMARY,
    url: '/v2/downtime/withdrawal-summary',
    retry: true,
    extraParams: withCatch,
  });

export const getDowntimeDetails = () =>
  apiCreator<DowntimeDetail[]>({
    action: GET_DOWNTIME_DETAILS,
    url: '/downtime/details',
    retry: true,
    extraParams: withCatch,
  });

/** The index of a filter: see `ACCOUNT_STATEMENT_FILTER`. */
export const setCurrentAccountStatementFilter = (index: number) =>
  promiseCreator({ type: SET_CURRENT_ACCOUNT_STATEMENT_FILTER, payload: index });

export const resetVerifyOtpData = () =>
  promiseCreator({ type: RESET_VERIFY_OTP_DATA, payload: undefined });

export const setAddCashOfferId = (offerId: number) =>
  promiseCreator({ type: SET_ADD_CASH_OFFER_ID, payload: offerId });
