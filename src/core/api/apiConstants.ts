export const REQUEST_HEADERS = {
  appType: 'zp-app-type',
  bundleName: 'zp-app-bundle-name',
  sessionId: 'zp-session-id',
  deviceId: 'zp-device-id',
} as const;

export const HEADER_APP_TYPE = { cash: 'CASH_APP', practice: 'PRACTICE_APP' } as const;

export const USER_GIFT_TYPE = { registration: 'registration_gift' } as const;

/** What a location or permission check is made for. */
export const SUBMIT_LOCATION_ACTIONS = {
  addCash: 'addCash',
  playGame: 'playGame',
  registrationGift: 'registrationGift',
  newWithdrawal: 'newWithdrawal',
  dlcClaimReward: 'dlcClaimReward',
  surprises: 'surprises',
} as const;

export type SubmitLocationAction =
  (typeof SUBMIT_LOCATION_ACTIONS)[keyof typeof SUBMIT_LOCATION_ACTIONS];

export const REQUEST_TIMEOUT_ERROR_MESSAGE = 'Network Error';

/**
 * Action base names whose requests and replies go to the remote log. An action whose reply
 * carries a session or access token must never stand here.
 */
export const API_LOGGER_MAP: Readonly<Record<string, boolean>> = {};

/** Titles of account-statement items as the server sends them. */
export const statementGameTypes = {
  Points: 'Points Table',
  Pool: 'Pool Table',
  Deal: 'Deals Table',
  Tournaments: 'Tournament Game',
} as const;

export const statementFilters = {
  ALL_TXN: 'All Transactions',
  GAME_TXN: 'Game Table Transactions',
  DEPOSIT_TXN: 'Deposit Transactions',
} as const;

export const statementFiltersTextConstantMapping = {
  ALL_TXN: 'AllTxn',
  GAME_TXN: 'GameTxn',
  DEPOSIT_TXN: 'DepositTxn',
} as const;

export const withdrawalAccountTypes = { VPA: 'vpa', BANK_ACCOUNT: 'bankAccount' } as const;

export const KYC_BANK_DOC_TYPE = { Cheque: 1, Passbook: 2, Statement: 3 } as const;

export const KYC_BANK_DOC_TYPE_MAP = { 1: 'CHEQUE', 2: 'PASSBOOK', 3: 'STATEMENT' } as const;

/** Suffixes by last digit; `ordinalIndicator` knows the exceptions. */
export const ORDINAL_INDICATOR = {
  0: 'th',
  1: 'st',
  2: 'nd',
  3: 'rd',
  4: 'th',
  5: 'th',
  6: 'th',
  7: 'th',
  8: 'th',
  9: 'th',
} as const;

/** "st" for 1 and 21, but "th" for 11. */
export function ordinalIndicator(position: number): string {
  const lastTwo = Math.abs(Math.trunc(position)) % 100;
  if (lastTwo >= 11 && lastTwo <= 13) return 'th';
  return ORDINAL_INDICATOR[(lastTwo % 10) as keyof typeof ORDINAL_INDICATOR];
}

export const ADD_CASH_PROMO_TYPE = 1;

export const YOUR_REWARDS_TAB_MAP = { 1: 'Lifetime Bonus', 2: 'Lifetime Extra Cash' } as const;

export const RECOMMENDATION_SOURCE = { ADD_CASH: 'addcash' } as const;

export const MILLISEC_IN_AN_HOUR = 3_600_000;
export const MILLISEC_IN_A_MIN = 60_000;
export const TIMESTAMPS = { HOURS_24: 86_400_000, HOURS_1: 3_600_000 } as const;

export const INCOMING_CALL_PROPERTIES = {
  EVENT: 'VQIncomingCallState',
  STATE: 'EXTRA_STATE_RINGING',
} as const;
