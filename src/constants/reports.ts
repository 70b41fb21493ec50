/**
 * Fixed names for log types, performance traces with their attributes and metrics, and the sources
 * of remote configuration. Each log type repeats its key as its value, but the performance names
 * do not all do so: renderTime stands for 'Render Time'. Callers therefore have to pass the value,
 * not the key.
 */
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

/**
 * Key and value can differ by case alone: Ram gives 'RAM' and bundleVersion gives 'BundleVersion'.
 * Comparing against the key would miss them.
 */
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

/**
 * Strings compare by case, so the small v near the end belongs to the name.
 */
export const ADD_CASH_DROP_OFFER_EXP_NAME = 'addCashUserDropOffervisible';
