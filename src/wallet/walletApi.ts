/*
 * Builds the requests and setters that the wallet dispatches to the store. Each request pairs an
 * action type with a path, and walletRecords types the reply under that same pair, so a changed
 * path needs its key there changed as well. Requests with options go through apiCreator, and the
 * plain ones through read.
 */
import {
  CHECK_VPA_VALIDATION,
  DOWNLOAD_USER_STATEMENT,
  FETCH_USER_STATEMENTS,
  GET_ACCOUNT_MINI_STATEMENT,
  GET_ADD_CASH_STATEMENT,
  GET_DOWNTIME_DETAILS,
  GET_DOWNTIME_SUMMARY,
  GET_INVOICE_STATEMENT,
  GET_S3_INVOICE_STATEMENT_URL,
  GET_WITHDRAWAL_STATEMENT,
  SET_ADD_CASH_OFFER_ID,
  SET_CURRENT_ACCOUNT_STATEMENT_FILTER,
} from '@/core/actionTypes';
import { apiCreator, read, setterOf, withCatch } from '@/core/api/apiCreator';

/**
 * Its callers must handle a rejected dispatch, as useStatement does by logging it.
 */
const getAccountStatement = () =>
  apiCreator({
    action: GET_ACCOUNT_MINI_STATEMENT,
    url: '/chips/statement/mini',
    params: { grouped: true },
    extraParams: withCatch,
  });
export default getAccountStatement;

export const getAddCashStatement = () =>
  apiCreator({
    action: GET_ADD_CASH_STATEMENT,
    url: '/payment/addCashHistory',
    extraParams: withCatch,
  });

/** By id: the greatest, as a text, is the newest. */
export const getWithdrawStatement = (source = 'default', { isQuiet = false } = {}) =>
  apiCreator({
    action: GET_WITHDRAWAL_STATEMENT,
    url: '/chips/withdrawal',
    params: { source },
    isQuiet,
    extraParams: withCatch,
  });

/**
 * Goes without withCatch; useInvoice tells success from failure by passing the reply to isSuccess.
 */
export const getInvoiceStatement = (gameId: number) =>
  apiCreator({
    action: GET_INVOICE_STATEMENT,
    url: '/invoice/invoiceStatement',
    params: { gameId },
  });

/** Resolves with the address of the invoice's PDF. */
export const getS3InvoiceStatementUrl = (invoiceNo: string) =>
  apiCreator({
    action: GET_S3_INVOICE_STATEMENT_URL,
    url: '/invoice/downloadInvoice',
    params: { invoiceNo },
  });

/**
 * Lists the statements by month; the reply is an array of StatementMonth.
 */
export const fetchUserStatements = () => read(FETCH_USER_STATEMENTS, '/user/fetchStatements');

/** Resolves with the address of the statement's PDF. */
export const downloadUserStatement = (fileToDownload: string) =>
  read(DOWNLOAD_USER_STATEMENT, '/user/downloadStatement', { fileToDownload });

/**
 * The reply is typed as unknown, so its shape must be checked before use, unlike that of the
 * details below.
 */
export const getDowntimeSummary = () =>
  apiCreator({
    action: GET_DOWNTIME_SUMMARY,
    url: '/downtime/summary',
    extraParams: withCatch,
  });

export const getDowntimeDetails = () => read(GET_DOWNTIME_DETAILS, '/downtime/details');

/**
 * Takes no request: it only puts the chosen filter into the store.
 */
export const setCurrentAccountStatementFilter = setterOf(SET_CURRENT_ACCOUNT_STATEMENT_FILTER);

export const setAddCashOfferId = setterOf(SET_ADD_CASH_OFFER_ID);

/** Succeeds for a UPI id that exists. */
export const checkVpaValidation = (vpa: string) =>
  read(CHECK_VPA_VALIDATION, '/chips/bank/check-vpa', { vpa });
