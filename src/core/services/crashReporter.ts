/*
 * Starts the crash service under a release name made from the device info and the bundle version,
 * then hands users, tags and errors on to its scope. The device info is awaited first, so the
 * service isn't running until that has been read.
 */
import { buildConfig } from '@/platform/build';
import { crashScope, startCrashService } from '@/platform/crashService';
import { readDeviceInfo } from '@/platform/device';
import { BUNDLE_VERSION } from '../identity/bundleVersion';
import { Logger } from '../logger';

export const crashReporter = {
  async init(): Promise<void> {
    const { bundleId, appVersion } = await readDeviceInfo();
    const release = `${bundleId}@${appVersion}+${BUNDLE_VERSION}`;
    const { FLAVOR, SENTRY_DSN_CASH, SENTRY_DSN_PRACTICE, SENTRY_ENABLED } = buildConfig;
    startCrashService({
      dsn: FLAVOR === 'cash' ? SENTRY_DSN_CASH : SENTRY_DSN_PRACTICE,
      environment: 'production',
      release,
      dist: BUNDLE_VERSION,
      enabled: SENTRY_ENABLED,
      enableAutoSessionTracking: true,
      enableNativeCrashHandling: false,
    });
    Logger.write('SentryInitReleaseName', release);
  },

  // The scope gets the id as text, so 7 becomes '7'.
  setUser: ({ userId }: { userId: number }): void => crashScope.setUser({ id: `${userId}` }),

  setTags: (tags: Record<string, unknown>): void => crashScope.setTags(tags),

  captureException: (error: unknown): void => void crashScope.captureException(error),

  /** Returns the report's id. */
  captureMessage: (text: string): string => crashScope.captureMessage(text),
};
