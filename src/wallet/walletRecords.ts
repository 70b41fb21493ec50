/** Money may come as a number or as numeric text. */
export type Amount = number | string;

export interface StatementGameDetail {
  gameId: number;
  totalAmount: Amount;
  discountAmount?: Amount;
}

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
  amountOut?: Amount;
  finalAmount?: Amount;
  penaltyAmount?: Amount;
  refundAmount?: Amount;
  tdsAmount?: Amount;
  bonusAmount?: Amount;
  ruvaRozoAmountIn?: Amount;
  ruvaRozoAmountReBuy?: Amount;
  ruvaRozoAmountReJoin?: Amount;
  ruvaRozoAmountOut?: Amount;
  isGameTxn?: boolean;
  isTournamentTxn?: boolean;
  isCancelled?: boolean;
  isFraud?: boolean;
  isPointsGame?: boolean;
  isRapidVariant?: boolean;
  tableId?: number;
  tournamentId?: number;
  variantId?: number;
  gameDetails?: StatementGameDetail[];
  showAutoMoveFlag?: boolean;
  showAutoLeaveFlag?: boolean;
}

export interface WithdrawalTransaction {
  id: number;
  amount: number;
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
  amount: number;
  /** "PAID" alone counts as a deposit. */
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

export interface SavedVpa {
  /** The UPI id. */
  accountNumber: string;
}
