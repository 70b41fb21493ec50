import { buildConfig } from '@/platform/build';

export const AppFlavor = { practice: 'practice', cash: 'cash' } as const;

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
