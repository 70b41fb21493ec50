/**
 * Names the sources, tabs, documents and methods that the identity, bank and address checks work
 * with. Some values differ from their keys in case or wording, as `dlc` is "DLC", so use the
 * constant and never its key as text.
 */
export const KYC_PAGE_SOURCE = {
  default: 'default',
  supportTab: 'supportTab',
  withdrawal: 'withdrawal',
  addCash: 'addCash',
  gamePlay: 'gamePlay',
  freeGamePlay: 'freeGamePlay',
  quest: 'quest',
  dlc: 'DLC',
  leaderbaord: 'Leaderboard',
  offersTnC: 'Offers TnC - Withdraw',
  registrationGift: 'Registration Gift',
  tournaments: 'tournaments',
  onBoarding: 'onBoarding',
  gameTable: 'gameTable',
} as const;

/**
 * Keyed by the values of `KYC_PAGE_SOURCE`. Only these three sources have a header; another one,
 * such as "withdrawal", finds undefined.
 */
export const KYC_VERIFY_SOURCE_HEADER_MAP = {
  [KYC_PAGE_SOURCE.gamePlay]: 'cash games',
  [KYC_PAGE_SOURCE.addCash]: 'add cash',
  [KYC_PAGE_SOURCE.tournaments]: 'tournaments',
} as const;

export const KYC_TABS = { pan: 'pan', bank: 'bank' } as const;

export const KYC_DOC_SIDE = { none: 'none', front: 'front', back: 'back', both: 'both' } as const;

export const BANK_VERIFY_METHODS = { imps: 'IMPS', upi: 'UPI' } as const;

export const KYC_BANK_DOC_TYPE = { Cheque: 1, Passbook: 2, Statement: 3 } as const;

/**
 * The way back from `KYC_BANK_DOC_TYPE`, in capitals: `Passbook` is 2, and 2 gives "PASSBOOK".
 * Both are written by hand, so a new document type goes into each.
 */
export const KYC_BANK_DOC_TYPE_MAP = { 1: 'CHEQUE', 2: 'PASSBOOK', 3: 'STATEMENT' } as const;

export const UPLOAD_METHODS = { camera: 'Camera', gallery: 'Gallery', file: 'File' } as const;

/**
 * Shares "default", "addCash" and "gamePlay" with `KYC_PAGE_SOURCE`, but "profile" exists only
 * here.
 */
export const ADDRESS_VERIFICATION_PAGE_SOURCE = {
  default: 'default',
  addCash: 'addCash',
  gamePlay: 'gamePlay',
  profile: 'profile',
} as const;

export const ADDRESS_VERIFICATION_SCREEN_SOURCE = {
  verificationStatus: 'verificationStatus',
  documentSelection: 'documentSelection',
  upload: 'upload',
  verification: 'verification',
} as const;

/** What is still being checked when a prompt asks for patience. */
export const VERIFICATION_INPROGRESS_MODAL_ACTION = {
  addressVerificationInProgress: 0,
  panVerificationInProgress: 1,
} as const;

export const KYC_TYPE = {
  PAN: 'PAN',
  BANK: 'BANK',
  AADHAR: 'AADHAR',
  VOTER_ID: 'VOTER_ID',
} as const;

/** Spelt with a double A here, unlike `KYC_TYPE`: each matches its own server field. */
export const ADDRESS_VERIFICATION_DOCUMENTS = { AADHAAR: 'AADHAAR', VOTER_ID: 'VOTER_ID' } as const;
