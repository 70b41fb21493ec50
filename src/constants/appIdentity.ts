import { buildConfig } from '@/platform/build';
import { AppFlavor } from './common';

/** A text is looked up with this in front of its key first. */
export const APP_FLAVOR_LOCALE_PREFIX = {
  [AppFlavor.practice]: 'PracticeApp.',
  [AppFlavor.cash]: '',
} as const;

export const VQ_TENANT_ID = 'velquaron';

export const VELQUARON_CALENDAR_ACCOUNT_DETAILS = {
  ACCOUNT_NAME: 'Velquaron',
  OWNER_ACCOUNT: 'velquaron',
  isLocalAccount: true,
} as const;

export const DEFAULT_LANGUAGE = 'en';

export const SENTRY_DSN = buildConfig.SENTRY_DSN_CASH;
export const PRACTICE_SENTRY_DSN = buildConfig.SENTRY_DSN_PRACTICE;

export const ELK_LOG_TYPES = {
  joinGameGameItems: 'joinGameGameItems',
  joinGameAccountStatement: 'joinGameAccountStatement',
  joinGameLocationFetch: 'joinGameLocationFetch',
  resumeGame: 'resumeGame',
  getLocation: 'getLocation',
  gameplayAnomaly: 'gameplayAnomaly',
  performance: 'performance',
  appsflyerSDKInitFail: 'appsflyerSDKInitFail',
  setCookieManagerAndNavigate: 'setCookieManagerAndNavigate',
  setCookieManagerAndNavigateForTruecallerUser: 'setCookieManagerAndNavigateForTruecallerUser',
  preferredPaymentModesFail: 'preferredPaymentModesFail',
  addCash: 'addCash',
  withdrawal: 'withdrawal',
  offer: 'offer',
  playerProfileScrollFailed: 'playerProfileScrollFailed',
  lottieConfig: 'lottieConfig',
  applicationId: 'applicationId',
  hyperSdkProcessPayment: 'hyperSdkProcessPayment',
  voterIdUploadFailed: 'voterIdUploadFailed',
  voterIdExtractionFailed: 'voterIdExtractionFailed',
  voterIdVerificationFailed: 'voterIdVerificationFailed',
  aadharGetUriFailed: 'aadharGetUriFailed',
  addressDocPersistFailed: 'addressDocPersistFailed',
  aadharGetTaskFailed: 'aadharGetTaskFailed',
  aadharWebViewFailed: 'aadharWebViewFailed',
  hintPkrNullPtrException: 'hintPkrNullPtrException',
} as const;

export const PERF_CUSTOM_TRACE_LABEL = { component: 'Component Performance Trace' } as const;

export const PERF_ATTRIBUTES = {
  bundleVersion: 'BundleVersion',
  Ram: 'RAM',
  Brand: 'Brand',
} as const;

export const PERF_METRICS = { renderTime: 'Render Time', updatesCount: 'Updates Count' } as const;

export const FIREBASE_REMOTE_CONFIG_SOURCE = {
  default: 'default',
  static: 'static',
  remote: 'remote',
} as const;

export const ADD_CASH_DROP_OFFER_EXP_NAME = 'addCashUserDropOffervisible';

export const ACTIVITY_DESTROYED_EVENT = 'VQMainActivityDestroyed';

export const OTP_RECEIVED_NATIVE_EVENT_NAME = 'com.RNSmsRetriever:otpReceived';

export const INCOMING_CALL_PROPERTIES = {
  EVENT: 'VQIncomingCallState',
  STATE: 'EXTRA_STATE_RINGING',
} as const;

export const AUTO_READ = 'AUTO_READ';

export const USER_NUMBER_ENTER_TYPES = {
  androidPopUp: 'AndroidPopUp',
  truecaller: 'Truecaller',
  manually: 'Manually',
} as const;

export const APP_STATE = { active: 'active', background: 'background' } as const;

export const UPDATE_UTIL_PARENT_COMPONENT = {
  authStack: 'authStack',
  appStack: 'appStack',
} as const;

export const DEEPLINKS_SOURCE = {
  tournamentGameStartsCalendarEvent: 'tournamentGameStartsCalendarEvent',
  tournamentRegStartsCalendarEvent: 'tournamentRegStartsCalendarEvent',
} as const;

export const NA = 'NA';

/** Stands for the present moment where a helper takes a date. */
export const CURRENT_TIME = 'current';

export const BOOLEAN_STRING_ENUMS = { true: 'true', false: 'false' } as const;

export const STRING_ENUMS = { null: 'null' } as const;

export const INPUT_STATES = { default: 'default', error: 'error', success: 'success' } as const;

export const SCROLL_DIRECTIONS = { up: 'up', down: 'down' } as const;

export const CALANDER_MONTHS = [
  ['JAN', 'FEB', 'MAR', 'APR'],
  ['MAY', 'JUN', 'JUL', 'AUG'],
  ['SEP', 'OCT', 'NOV', 'DEC'],
] as const;

/** Months count from 0. */
export const MONTH_NUMBER_TO_NAME = {
  0: 'January',
  1: 'February',
  2: 'March',
  3: 'April',
  4: 'May',
  5: 'June',
  6: 'July',
  7: 'August',
  8: 'September',
  9: 'October',
  10: 'November',
  11: 'December',
} as const;
