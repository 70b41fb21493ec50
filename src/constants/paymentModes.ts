import { PAYMENT_MODES, PAYMENT_MODES_MAP } from './payments';

/** UPI apps to look for on the phone when the server sends no list. */
export const VQUPIAPPSPACKAGE: readonly string[] = [
  'com.google.android.apps.nbu.paisa.user',
  'com.phonepe.app',
  'net.one97.paytm',
  'in.amazon.mShop.android.shopping',
  'com.sbi.lotusintouch',
  'com.sbi.SBIFreedomPlus',
  'com.csam.icici.bank.imobile',
  'in.org.npci.upiapp',
  'com.enstage.wibmo.hdfc',
];

/** Every other UPI app pays as `upiIntent`. */
export const packageNameMappingToPaymentModeMapping = {
  'net.one97.paytm': PAYMENT_MODES_MAP.paytm,
  'in.amazon.mShop.android.shopping': PAYMENT_MODES_MAP.amazonPay,
} as const;

export const packageNameMappingToPaymentModeNameMapping = {
  'net.one97.paytm': PAYMENT_MODES.paytm,
  'in.amazon.mShop.android.shopping': PAYMENT_MODES.amazonPay,
} as const;

export const PAYMENT_MODE_TYPES = {
  netBanking: 'NB',
  wallet: 'WALLET',
  upi: 'UPI',
  card: 'CARD',
  preferred: 'PREFERRED',
} as const;

export const PAYMENT_MODES_ORDER = [
  PAYMENT_MODE_TYPES.preferred,
  PAYMENT_MODE_TYPES.upi,
  PAYMENT_MODE_TYPES.card,
  PAYMENT_MODE_TYPES.wallet,
  PAYMENT_MODE_TYPES.netBanking,
] as const;

export const paymentTypes = {
  netBanking: 'NB',
  wallet: 'WALLET',
  upi: 'UPI',
  card: 'CARD',
} as const;

export const PAYMENT_METHOD_TYPE = {
  UPI: 'UPI',
  CARD: 'CARD',
  NETBANKING: 'NETBANKING',
  WALLET: 'WALLET',
} as const;

export const prefferedWallets = { paytm: 'PAYTM' } as const;

export const ACCEPTED_WALLETS = { paytm: 'PAYTM' } as const;

export const PREFERRED_PAYMENT_MODES = {
  card: 'cards',
  wallet: 'wallets',
  nb: 'nb',
  upiCollect: 'upiCollect',
  upiIntent: 'upiIntent',
  lastUsed: 'lastUsed',
} as const;

export const PREFERRED_PAYMENT_INSTRUMENT_COUNT_KEYS = {
  total: 'total',
  card: 'card',
  wallet: 'wallet',
  upiIntent: 'upiIntent',
  upiCollect: 'upiCollect',
} as const;

export const CARD_TYPES = { CREDIT: 'CREDIT', DEBIT: 'DEBIT' } as const;

export const ACCEPTED_CARDS = {
  VISA: 'VISA',
  MASTERCARD: 'MASTERCARD',
  AMEX: 'AMEX',
  DISCOVER: 'DISCOVER',
  DINERS_CLUB: 'DINERS_CLUB',
  JCB: 'JCB',
  RUPAY: 'RUPAY',
  MAESTRO: 'MAESTRO',
} as const;

export const AMEX_CARD_TYPE = 'american-express';

/** As the card form's detector names them. */
export const BANNED_CARDS: readonly string[] = ['diners-club', AMEX_CARD_TYPE];

/** Characters as typed: a card number has three blanks, an expiry date a slash. */
export const CARD_FIELDS_MIN_LENGTH = {
  cardNumber: 19,
  cardNumberForAmexDinnerError: 2,
  name: 3,
  expiryDate: 5,
  cvv: 3,
} as const;

export const CARD_FIELDS_MAX_LENGTH = { cvv: 3, amexCvv: 4 } as const;

/** How a payment ended, as far as the server could be asked. */
export const EVENT_DATA_SERVER_STATUS = {
  CHARGED: 'CHARGED',
  FAILED: 'FAILED',
  UNKNOWN: 'UNKNOWN',
} as const;

/** How a payment stands whose bank has been asked, and may still take the money. */
export const UNDECIDED_PAYMENT_STATUSES: readonly unknown[] = [
  EVENT_DATA_SERVER_STATUS.UNKNOWN,
  'STARTED',
  'PENDING_VBV',
  'AUTHORIZING',
];

export const NET_BANKING_NAMES = {
  NB_SBI: 'State Bank of India',
  NB_SCB: 'Standard Chartered Bank',
  NB_PNB: 'Punjab National Bank',
  NB_KOTAK: 'Kotak Bank',
  NB_KVB: 'Karur Vysya Bank',
  NB_UBI: 'Andhra Bank (UBI)',
  NB_CANR: 'Canara Bank',
  NB_CUB: 'City Union Bank',
  NB_FED: 'Federal Bank',
  NB_ICICI: 'ICICI Bank',
  NB_INDB: 'Indian Bank',
  NB_IOB: 'Indian Overseas Bank',
} as const;
