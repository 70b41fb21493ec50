/*
 * Describes the records that the wallet exchanges with the server and ties each one to its
 * request. The interfaces give the shape of entries, withdrawals, deposits, downtimes and
 * invoices. The block at the end adds them to the shared Replies interface, keyed by action type
 * and then by method and path. All of it is types, so nothing is checked at run time and a field
 * marked optional must be expected to be absent.
 */
import type {
  CHECK_VPA_VALIDATION,
  CREATE_WITHDRAWAL_REQUEST,
  DOWNLOAD_USER_STATEMENT,
  FETCH_USER_STATEMENTS,
  GENERATE_WITHDRAW_OTP,
  GET_ACCOUNT_MINI_STATEMENT,
  GET_ADD_CASH_STATEMENT,
  GET_DOWNTIME_DETAILS,
  GET_DOWNTIME_SUMMARY,
  GET_INVOICE_STATEMENT,
  GET_S3_INVOICE_STATEMENT_URL,
  GET_WITHDRAWAL_DOWNTIME_SUMMARY,
  GET_WITHDRAWAL_STATEMENT,
  VERIFY_WITHDRAW_OTP,
} from '@/core/actionTypes';

/** Money may come as a number or as numeric text. */
export type Amount = number | string;

export interface StatementGameDetail {
  gameId: number;
  totalAmount: Amount;
  discountAmount?: Amount;
}

/**
 * One line of the statement. The flags isGameTxn and isTournamentTxn decide which amounts count:
 * with either of them the result comes from finalAmount and amountOut, otherwise from amount.
 */
export interface AccountStatementEntry {
  id: number | string;
  date: string;
  title: string;
  modalTitle: string;
  modalHeader?: string;
  transactionType?: number[];
  amount?: Amount;
  amountIn?: Amount;
  amountReJoin?: Amount;
  amountReBuy?: Amount;
  /**
   * What the player paid, despite its name: results subtracts it from finalAmount, so 150 back for
   * 100 gives 50.
   */
  amountOut?: Amount;
  /**
   * What was paid back. The details show it under the heading amountOut.
   */
  finalAmount?: Amount;
  penaltyAmount?: Amount;
  refundAmount?: Amount;
  tdsAmount?: Amount;
  bonusAmount?: Amount;
  /**
   * The game cash within amountIn, not on top of it: 50 with 20 here leaves 30. The next two
   * fields relate to their amounts in the same way.
   */
  ruvaRozoAmountIn?: Amount;
  ruvaRozoAmountReBuy?: Amount;
  ruvaRozoAmountReJoin?: Amount;
  ruvaRozoAmountOut?: Amount;
  isGameTxn?: boolean;
  isTournamentTxn?: boolean;
  /**
   * Points entries keep showing their amount even when this is set.
   */
  isCancelled?: boolean;
  isFraud?: boolean;
  isPointsGame?: boolean;
  isRapidVariant?: boolean;
  tableId?: number;
  tournamentId?: number;
  /**
   * Needed to join again; without it the entry offers no new game.
   */
  variantId?: number;
  gameDetails?: StatementGameDetail[];
  showAutoMoveFlag?: boolean;
  showAutoLeaveFlag?: boolean;
}

export interface WithdrawalTransaction {
  id: number;
  amount?: number;
  /** A UPI id when it holds "@". */
  accountNumber: string;
  ifsc?: string;
  fullName: string;
  status: number;
  createdAt: string;
  updatedAt: string;
}

export interface AddCashHistoryEntry {
  orderId: string;
  amount?: number;
  /** "PAID" alone counts as a deposit; one that its bank has not decided about has the gateway's word for that. */
  status: string;
  paymentMode?: number;
  paymentMethodType?: string;
  cardType?: string;
  cardBrand?: string;
  last4digits?: string;
  nbBank?: string;
  upiId?: string;
  packageName?: string;
  wallet?: string;
  createdAt: string;
  updatedAt: string;
}

export interface WithdrawalDowntimeSummary {
  /** `label` holds the first four letters of the bank's IFSC. */
  userBanksDownList: { label: string; name: string }[];
  isImpsDown: boolean;
  isUpiDown: boolean;
}

export interface DowntimeDetail {
  type: string;
  enabled: boolean;
}

/**
 * Fields other than the three named ones are unknown and have to be narrowed before use.
 */
export interface InvoiceStatement {
  invoiceNo: string;
  invoiceDate: string;
  isPointsGame?: boolean;
  [field: string]: unknown;
}

export interface PeriodStatement {
  /** The server's name of the file. */
  fileName: string;
  /** As in "05 Feb 2024". */
  from: string;
  to: string;
}

export interface StatementMonth {
  /** As in "JAN,2025". */
  month: string;
  statements: PeriodStatement[];
}

/**
 * The id may be missing even when the request succeeded, so check it before use.
 */
export type PlacedWithdrawal = Partial<Pick<WithdrawalTransaction, 'id'>>;

/**
 * Declaration merging: these keys join those declared elsewhere. An action type in brackets must
 * be a constant with a literal or unique symbol type.
 */
declare module '@/core/api/replies' {
  interface Replies {
    [GET_ACCOUNT_MINI_STATEMENT]: { 'GET /chips/statement/mini': AccountStatementEntry[] };
    [GET_ADD_CASH_STATEMENT]: {
      'GET /payment/addCashHistory': Record<string, AddCashHistoryEntry>;
    };
    /**
     * An object keyed by text, not a list, so its order should not be relied on.
     */
    [GET_WITHDRAWAL_STATEMENT]: { 'GET /chips/withdrawal': Record<string, WithdrawalTransaction> };
    [GET_INVOICE_STATEMENT]: { 'GET /invoice/invoiceStatement': InvoiceStatement };
    [GET_S3_INVOICE_STATEMENT_URL]: { 'GET /invoice/downloadInvoice': string };
    [FETCH_USER_STATEMENTS]: { 'GET /user/fetchStatements': StatementMonth[] };
    [DOWNLOAD_USER_STATEMENT]: { 'GET /user/downloadStatement': string };
    [GET_DOWNTIME_SUMMARY]: { 'GET /downtime/summary': unknown };
    [GET_DOWNTIME_DETAILS]: { 'GET /downtime/details': DowntimeDetail[] };
    [GET_WITHDRAWAL_DOWNTIME_SUMMARY]: {
      'GET /v2/downtime/withdrawal-summary': WithdrawalDowntimeSummary;
    };
    [CHECK_VPA_VALIDATION]: { 'GET /chips/bank/check-vpa': unknown };
    [CREATE_WITHDRAWAL_REQUEST]: { 'POST /chips/withdrawal': PlacedWithdrawal };
    [GENERATE_WITHDRAW_OTP]: { 'POST /user/withdrawal/otp/generate': unknown };
    [VERIFY_WITHDRAW_OTP]: { 'POST /user/withdrawal/otp/verify': PlacedWithdrawal };
  }
}
