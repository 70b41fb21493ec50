/*
 * Holds the codes and names around payments, from an order's mode to the filters of the account
 * statement. `PAYMENT_MODES_MAP` is the source for the modes: their names and the way back from
 * number to name are built from it once, when the module loads, so a new mode is entered there
 * alone.
 */
import { namesOf } from '@/foundation/namesOf';

/** The `mode` of an order. */
export const PAYMENT_MODES_MAP = {
  creditCards: 1,
  debitCards: 2,
  netBanking: 3,
  paytm: 4,
  wallet: 5,
  mobikwik: 6,
  upiCollect: 7,
  paytmWallet: 8,
  upiIntent: 9,
  amazonPay: 10,
  miPay: 11,
  phonePeQCLite: 12,
} as const;

type Modes = typeof PAYMENT_MODES_MAP;

/**
 * `Object.keys` is typed as plain strings; the cast keeps the exact mode names for the type of the
 * result.
 */
export const PAYMENT_MODES = namesOf(Object.keys(PAYMENT_MODES_MAP) as (keyof Modes)[]);

/**
 * Turns each pair round, so 4 gives "paytm". The numbers must stay distinct: of two modes with one
 * number only the later name would be left. The cast restores the link between each number and its
 * name, which `Object.fromEntries` loses.
 */
export const PAYMENT_MODES_REVERSE_MAP = Object.fromEntries(
  Object.entries(PAYMENT_MODES_MAP).map(([name, mode]) => [mode, name]),
) as { readonly [Name in keyof Modes as Modes[Name]]: Name };

export const JUSPAY_TXN_TYPES = {
  CARD_TXN: 'cardTxn',
  NB_TXN: 'nbTxn',
  WALLET_TXN: 'walletTxn',
  UPI_TXN: 'upiTxn',
} as const;

export type JuspayTxnType = (typeof JUSPAY_TXN_TYPES)[keyof typeof JUSPAY_TXN_TYPES];

/**
 * Typed as plain strings so that `includes` accepts any text, not just a known type.
 */
export const JUSPAY_TXN_TYPES_ARR: readonly string[] = Object.values(JUSPAY_TXN_TYPES);

export const JUSPAY_SERVICE_API = 'in.juspay.hyperapi';

/**
 * Not empty, hence truthy: whether there is a real order has to be tested against this value.
 */
export const DEFAULT_ORDER_ID = 'NA';

export const DOWNTIME_DETAILS_TYPE = {
  banksDown: 'banks-down',
  banksLowerSuccessRate: 'banks-lower-success-rate',
  circuitBreaker: 'circuitBreaker',
} as const;

export const WALLET_MODE = { PAYTM: 'PAYTM', PHONEPE: 'PHONEPE' } as const;

export const CYBER_FRAUD_DOCUMENTS_TYPE = { NET_BANKING: 1, WALLET: 2, CREDIT_CARD: 3 } as const;

/**
 * `CONTROL` is 0, so a truth test can't tell it from a variant that is not set.
 */
export const ADD_CASH_FAILURE_VARIANT = { CONTROL: 0, VARIANT_A: 1, VARIANT_B: 2 } as const;

/** The `type` of a promotion that a deposit can use. */
export const ADD_CASH_PROMO_TYPE = 1;

export const TRANSACTION_TYPES = {
  addCash: 10,
  withdrawal: 20,
  buyIn: 1,
  tournamentJoin: 6,
  autoBuyIn: 41,
  tournamentWinning: 24,
} as const;

export const ACCOUNT_STATEMENT_FILTER = {
  all: { index: 0, title: 'ALL' },
  cashGame: { index: 1, title: 'CASH GAME' },
  tournament: { index: 2, title: 'TOURNAMENT' },
} as const;

export const ACCOUNT_TYPE = { bank: 'Bank', upi: 'UPI' } as const;

export const NAVIGATION_SOURCE = {
  kyc: 'KYC',
  withdrawal: 'Withdrawal',
  withdrawalOtp: 'WithdrawalOtp',
  txnComponent: 'TxnComponent',
} as const;
