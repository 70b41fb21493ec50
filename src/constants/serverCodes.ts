/**
 * Names the codes and statuses by which the app tells server answers apart, then builds lookups
 * and lists from them. The base tables stand before whatever is derived from them, because the
 * derived ones read their values while the module loads; the order has to stay. Refusal codes of
 * the server are strings, while KYC and withdrawal statuses and the app's own join errors are
 * numbers, so a strict comparison needs the right type on both sides.
 */
export const CUSTOM_SERVER_ERROR_CODES = {
  BLOCKED_APK_SESSION_ERROR_CODE: '2039',
  CYBER_FRAUD_USER: '2040',
  WITHDRAWAL_OTP_EXPIRED: '2006',
  WITHDRAWAL_OTP_INCORRECT: '2007',
  KYC_REQUIRED: '1403',
  ADDRESS_VERIFICATION_REQUIRED: '2044',
  VOTER_ID_VERIFICATION_INPROGRESS: '2045',
  PAN_VERIFICATION_INPROGRESS: '2046',
  ADDRESS_FROM_BANNED_STATE: '2047',
  AADHAR_VERIFICATION_IN_PROGRESS: '2048',
  CALLBACK_BLOCKED: '8001',
} as const;

/**
 * A lac is 100,000. The user type and the banned state each have a second code for amounts above
 * that, so a check for either case has to look at two codes: '4030' and '4032', or '4031' and
 * '4033'.
 */
export const WITHDRAWAL_ERROR_CODES = {
  otpRequired: '4012',
  kycComplaince: '4020',
  userType11: '4030',
  bannedState: '4031',
  moreThan1LacForUserType11: '4032',
  moreThan1LacForBannedState: '4033',
} as const;

/** Refusals that lower the withdrawal to the amount the player may take out, by code. */
export const WITHDRAWAL_BANNED_USER_CODES = {
  [WITHDRAWAL_ERROR_CODES.userType11]: 'userType11',
  [WITHDRAWAL_ERROR_CODES.bannedState]: 'bannedState',
  [WITHDRAWAL_ERROR_CODES.moreThan1LacForUserType11]: 'moreThan1LacForUserType11',
  [WITHDRAWAL_ERROR_CODES.moreThan1LacForBannedState]: 'moreThan1LacForBannedState',
} as const;

export const PERMISSION_DENIED_ERROR_FROM_BACKEND = { type7: '2008' } as const;

export const OLD_APP_LOGIN_ERROR_CODE = '1016';

export const ADD_CASH_LIMITS_COMPLIANCE_ERRORS = {
  maxAddCashAmtExceeded: '6001',
  cumulativeMaxAddCashAmtExceeded: '6002',
} as const;

/** Codes of a profile update, by the field that shows the message. */
export const UPDATE_USER_ERRORS: Readonly<
  Record<'emailErrorCodes' | 'displayNameErrorCodes', readonly string[]>
> = {
  emailErrorCodes: ['2001', '2003'],
  displayNameErrorCodes: ['2005', '2009', '2031', '2032', '2033', '2034', '2035'],
};

/**
 * A number, unlike the server's codes: a strict comparison with '14' would fail.
 */
export const TRUE_CALLER_ERROR_CODES = { userClickUseAnotherNumber: 14 } as const;

/** One group for each request: the same code means different things in different groups. */
export const KYC_VERIFY_NEW_UI_ERROR_CODES = {
  extractPanDetails: {
    businessPan: '2083',
    minorPan: '2084',
    detectionError: '2085',
    extractionError: '2086',
    genericError: '5000000',
    noDataFromExtractionAPI: '1023',
  },
  bankVerify: {
    ifscInvalid: '6086',
    ifscFormatInvalid: '6083',
    ifscProvidedInvalid: '6087',
    ifscMismatch: '6091',
    panBankNameMismatch: '6093',
    panNameVerifiedBankNameMismatch: '6101',
  },
  panVerify: {
    panNoMismatch: '6085',
    panDobMismatch: '6086',
    panDetailsMismatch: '6087',
  },
  upiVerify: {
    panBankNameMismatch: '4087',
    panNameVerifiedBankNameMismatch: '4095',
    upiPanNameMismatch: '4097',
  },
} as const;

/**
 * Typed as plain strings so that includes() accepts whatever code arrives; a literal tuple would
 * accept only its own members. businessPan and minorPan are left out: '2085' is found here, '2083'
 * is not.
 */
export const OCR_TIMEOUT_ERROR_CODES: readonly string[] = [
  KYC_VERIFY_NEW_UI_ERROR_CODES.extractPanDetails.detectionError,
  KYC_VERIFY_NEW_UI_ERROR_CODES.extractPanDetails.extractionError,
  KYC_VERIFY_NEW_UI_ERROR_CODES.extractPanDetails.genericError,
  KYC_VERIFY_NEW_UI_ERROR_CODES.extractPanDetails.noDataFromExtractionAPI,
];

/**
 * Serves two requests at once, with '6093' and '6101' from the bank group and '4087', '4095' and
 * '4097' from the UPI group. That works because neither group uses the other's codes for something
 * else; a code added here has to keep to that.
 */
export const PAN_BANK_NAME_MISMATCH_ERROR_CODES: readonly string[] = [
  KYC_VERIFY_NEW_UI_ERROR_CODES.bankVerify.panBankNameMismatch,
  KYC_VERIFY_NEW_UI_ERROR_CODES.bankVerify.panNameVerifiedBankNameMismatch,
  KYC_VERIFY_NEW_UI_ERROR_CODES.upiVerify.panNameVerifiedBankNameMismatch,
  KYC_VERIFY_NEW_UI_ERROR_CODES.upiVerify.panBankNameMismatch,
  KYC_VERIFY_NEW_UI_ERROR_CODES.upiVerify.upiPanNameMismatch,
];

/**
 * Use this only for answers to the bank request. The panVerify group gives '6086' and '6087' other
 * meanings, a wrong date of birth and wrong details, so a PAN answer checked against this list
 * would pass for a wrong IFSC.
 */
export const BANK_VERIFY_WRONG_IFSC_ERROR_CODES: readonly string[] = [
  KYC_VERIFY_NEW_UI_ERROR_CODES.bankVerify.ifscFormatInvalid,
  KYC_VERIFY_NEW_UI_ERROR_CODES.bankVerify.ifscInvalid,
  KYC_VERIFY_NEW_UI_ERROR_CODES.bankVerify.ifscMismatch,
  KYC_VERIFY_NEW_UI_ERROR_CODES.bankVerify.ifscProvidedInvalid,
];

/** Raised by the app's own join step, not by the server. */
export const CUSTOM_JOIN_GAME_ERROR_CODES = {
  joinedGamesThreshold: 230001,
  connectedFromAnotherDevice: 230002,
  locationPermissionDenied: 230003,
  UserNotAllowedDetails: 230004,
  geoLocationGeoError: 230005,
  gameNotFound: 230006,
} as const;

/**
 * Not the numbering of KYC_UI_STATUS: verified is 4 here and 5 there, where 4 means
 * bankInProgress. Convert between the two, never compare them directly.
 */
export const KYC_STATUS = {
  pending: 1,
  inProcess: 2,
  inSecondProcess: 3,
  verified: 4,
  rejected: 5,
} as const;

/** The one state that screens show, worked out from the PAN, bank and UPI statuses. */
export const KYC_UI_STATUS = {
  notStarted: 1,
  bankPending: 2,
  panInProgress: 3,
  bankInProgress: 4,
  verified: 5,
  panRejected: 6,
  bankRejected: 7,
} as const;

/**
 * Each state that screens can show has its label for analytics. The wording looks at what is done
 * rather than what is missing: bankPending, which is 2, becomes 'PAN Verified'. A state added to
 * KYC_UI_STATUS without a label here would give undefined.
 */
export const KYC_UI_STATUS_REVERSE_ANALYTICS = {
  [KYC_UI_STATUS.notStarted]: 'None',
  [KYC_UI_STATUS.bankPending]: 'PAN Verified',
  [KYC_UI_STATUS.panInProgress]: 'PAN Verification Progress',
  [KYC_UI_STATUS.bankInProgress]: 'Bank In Progress',
  [KYC_UI_STATUS.verified]: 'KYC Completed',
  [KYC_UI_STATUS.panRejected]: 'PAN Failed',
  [KYC_UI_STATUS.bankRejected]: 'Bank Failed',
} as const;

export const EMAIL_STATUS = { added: 1, verified: 2 } as const;

export const USER_TYPES = { deactivated: 20 } as const;

export const EXPERIMENT_GROUPS = {
  control: 'CONTROL',
  variantA: 'VARIANT_A',
  variantB: 'VARIANT_B',
  testA: 'TEST_A',
  testB: 'TEST_B',
} as const;

/**
 * The numbers do not follow the course of a withdrawal: validated is 9, above success at 8, yet it
 * still counts as in progress. Test for single values, never with less-than or greater-than. The
 * values also jump from 9 to 14.
 */
export const WITHDRAWAL_STATUS = {
  new: 1,
  approved: 2,
  rejected: 3,
  pickedForProcessing: 4,
  submittedToBank: 5,
  returnedFromBank: 6,
  cancelledByUser: 7,
  success: 8,
  validated: 9,
  withdrawalFailed: 14,
} as const;

/**
 * Turns a number back into its name, so 8 gives 'success'. Object keys are strings in JavaScript,
 * so 8 and '8' find the same entry.
 */
export const WITHDRAWAL_STATUS_REVERSE = {
  [WITHDRAWAL_STATUS.new]: 'new',
  [WITHDRAWAL_STATUS.approved]: 'approved',
  [WITHDRAWAL_STATUS.rejected]: 'rejected',
  [WITHDRAWAL_STATUS.pickedForProcessing]: 'pickedForProcessing',
  [WITHDRAWAL_STATUS.submittedToBank]: 'submittedToBank',
  [WITHDRAWAL_STATUS.returnedFromBank]: 'returnedFromBank',
  [WITHDRAWAL_STATUS.cancelledByUser]: 'cancelledByUser',
  [WITHDRAWAL_STATUS.success]: 'success',
  [WITHDRAWAL_STATUS.validated]: 'validated',
  [WITHDRAWAL_STATUS.withdrawalFailed]: 'withdrawalFailed',
} as const;

/**
 * The ten detailed statuses fold into these three. Only success becomes completed; a withdrawal
 * that the player cancelled counts as failed, just like one that was rejected or returned by the
 * bank.
 */
export const WITHDRAWAL_SIMPLE_STATUS = {
  completed: 'completed',
  inProgress: 'inProgress',
  failed: 'failed',
} as const;

/** A status the app does not know has no entry: it is shown without icon and text. */
export const WITHDRAWAL_SIMPLE_STATUS_REVERSE = {
  [WITHDRAWAL_STATUS.new]: WITHDRAWAL_SIMPLE_STATUS.inProgress,
  [WITHDRAWAL_STATUS.approved]: WITHDRAWAL_SIMPLE_STATUS.inProgress,
  [WITHDRAWAL_STATUS.rejected]: WITHDRAWAL_SIMPLE_STATUS.failed,
  [WITHDRAWAL_STATUS.pickedForProcessing]: WITHDRAWAL_SIMPLE_STATUS.inProgress,
  [WITHDRAWAL_STATUS.submittedToBank]: WITHDRAWAL_SIMPLE_STATUS.inProgress,
  [WITHDRAWAL_STATUS.returnedFromBank]: WITHDRAWAL_SIMPLE_STATUS.failed,
  [WITHDRAWAL_STATUS.cancelledByUser]: WITHDRAWAL_SIMPLE_STATUS.failed,
  [WITHDRAWAL_STATUS.success]: WITHDRAWAL_SIMPLE_STATUS.completed,
  [WITHDRAWAL_STATUS.validated]: WITHDRAWAL_SIMPLE_STATUS.inProgress,
  [WITHDRAWAL_STATUS.withdrawalFailed]: WITHDRAWAL_SIMPLE_STATUS.failed,
} as const;

export const ADD_CASH_STATUS = { paid: 'PAID', unpaid: 'UNPAID' } as const;

export const DOWNTIME_STATUS = { down: 'DOWN', fluctuate: 'FLUCTUATE', up: 'UP' } as const;

/**
 * Deallocated is 0 and therefore falsy, so a truthiness test cannot tell it from a missing status.
 */
export const TICKET_STATUS = { Deallocated: 0, Active: 1, Used: 2, Missed: 3 } as const;

/**
 * Agrees with TICKET_STATUS on 1 for active only: 2 is upcoming here but Used there, and 3 is
 * claimed here but Missed there.
 */
export const REWARD_STATUS = { active: 1, upcoming: 2, claimed: 3, expired: 4 } as const;

/**
 * The partial states come after invalid, so "at least completed" would let invalid, 3, through as
 * well.
 */
export const REFERRAL_STATUS = {
  pending: 1,
  completed: 2,
  invalid: 3,
  partially_earned: 4,
  partially_completed: 5,
} as const;

/**
 * The first three numbers equal those of REFERRAL_STATUS, but 4 and 5 do not: they mean missed and
 * locked here, partially earned and partially completed there.
 */
export const MILESTONE_STATUS = {
  pending: 1,
  completed: 2,
  invalid: 3,
  missed: 4,
  locked: 5,
} as const;

export const INVALID_STATUS = { missed: 0 } as const;

/**
 * Values from 3 upwards are the finished ones; 0 is a real state too, and falsy.
 */
export const REFERRAL_LEADERBOARD_STATES = {
  NOT_ACTIVATED: 0,
  ACTIVATED_NOT_STARTED: 1,
  ACTIVATED_STARTED: 2,
  FINISHED_NOT_CLAIMED: 3,
  FINISHED_CLAIM: 4,
  FINISHED_LOST: 5,
} as const;
