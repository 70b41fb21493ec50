import { namesOf } from '@/foundation/namesOf';
import { AppFlavor } from './settings';

/** The screens that the SDK asks its host to open. */
export const NAVIGATION_ROUTES = namesOf(['ADD_CASH', 'RESTART', 'KYC', 'LOBBY']);
export type NavigationRoute = keyof typeof NAVIGATION_ROUTES;

export const HEADER_APP_TYPE = { cash: 'CASH_APP', practice: 'PRACTICE_APP' } as const;

export const REQUEST_HEADERS = {
  sessionId: 'zp-session-id',
  requestId: 'x-request-id',
  deviceId: 'zp-device-id',
  appType: 'zp-app-type',
  bundleName: 'zp-app-bundle-name',
} as const;

/** A flavour's own text of a key stands under the key with this prefix. */
export const APP_FLAVOR_LOCALE_PREFIX = {
  [AppFlavor.cash]: '',
  [AppFlavor.practice]: 'PracticeApp.',
} as const;

export const APP_LANGUAGE = { en: 'en', hi: 'hi' } as const;
export type AppLanguage = keyof typeof APP_LANGUAGE;

export const APP_STATES = { active: 'active', background: 'background' } as const;

export const THEME_OVERRIDE_PATH = 'config/theme.json';

export const RUMMY_SDK_BRAND_SOURCE = 'RUMMY_SDK';

/** Why a position is sent to be checked. */
export const SUBMIT_LOCATION_ACTIONS = {
  playGame: 'playGame',
  joinTournament: 'joinTournament',
  default: 'zodozOdeLocationUpdate',
} as const;

/** The steps of asking for the location. */
export const LOCATION_PERMISSION_TYPE = {
  emptyState: 0,
  getLocation: 1,
  gotToSetting: 2,
  bannedStateLocation: 3,
  unableToGetLocation: 4,
} as const;

export const IS_VIEWER_ALLOWED = false;
export const VIEWER_TAKE_SEAT_ALLOWED = false;

export const HIDING_INFO_BEFORE_TOSS_TABLE_STATES = {
  progressBarVisible: 'progressBarVisible',
} as const;
