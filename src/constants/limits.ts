export const MAX_PARALLEL_GAME_LIMIT = 3;
export const MAX_PARALLEL_PRIVATE_GAMES_LIMIT = 1;

// Rupees.
export const MAX_ADD_CASH_AMOUNT = 50000;
export const KYC_MIN_AMOUNT_GAMEPLAY_LEADERBOARD = 10000;
/** From this amount on, paise are not shown. */
export const MIN_AMOUNT_TO_FLOOR = 1000;
/** A seat at points rummy needs the point value times this. */
export const POINTS_TO_MONEY_NEEDED_CONVERSION_FACTOR = 80;

export const BYTES_TO_GB_CONVERSION_FACTOR = 1073741824;
/** Bytes. */
export const MAX_KYC_DOC_UPLOAD_SIZE = 5242880;

export const PAN_LENGTH = 10;
export const IFSC_LENGTH = 11;
export const MIN_PAN_NAME_LENGTH = 3;
export const MAX_PAN_NAME_LENGTH = 60;
export const USER_NAME_CHAR_LIMIT = { min: 3, max: 20 } as const;
export const REFERRAL_CODE_LENGTH = 6;
export const PRIVATE_TABLE_JOINING_CODE_LENGTH = 6;
export const CARD_BIN_LENGTH = 6;
export const NUMBER_OF_DIGITS_OF_CARD_SHOWN = 4;
export const MINIMUM_AGE = 18;
export const OCR_TIMEOUT_COUNT_FOR_MANUAL_ENTRY = 3;
export const VOTER_ID_OCR_ERROR_COUNT_FOR_MANUAL_ENTRY = 3;

// Without the global flag: a pattern that keeps its place between tests would answer by turns.
export const PANRegex = /[A-Za-z]{5}\d{4}[A-Za-z]{1}/;
export const PAN_REGEX_WITHOUT_GLOBAL_FLAG = PANRegex;
export const IFSCRegex = /^[A-Z]{4}[0][A-Z0-9]{6}$/;
export const IFSCRegexKYCVerification = /^[A-Za-z]{4}[0][A-Za-z0-9]{6}$/;
/** The masked form of a mobile number: a name that nobody chose. */
export const DisplayNameEnforcementRegex = /^\dXX\d{3}XX\dX$/;
