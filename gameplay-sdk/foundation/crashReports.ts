import { type CrashScope, createCrashScope, startCrashService } from '@/platform/crashService';

/** None until the SDK may report. */
let scope: CrashScope | null = null;

/** The SDK's own crash reports: its user and tags stay apart from those of the host. */
export const SdkSentryEvents = {
  /** A host that reports crashes itself says so, and its service then carries both. */
  init(
    dsn: string | undefined,
    environment: string,
    release: string,
    dist = '',
    enabled = false,
    enableNativeCrashHandling = true,
    isAlreadyInitialised = false,
  ) {
    if (dsn && !isAlreadyInitialised) {
      startCrashService({
        dsn,
        environment,
        enableAutoSessionTracking: true,
        release,
        dist,
        enabled,
        enableNativeCrashHandling,
      });
    }
    scope = dsn || isAlreadyInitialised ? createCrashScope() : null;
  },

  setUser({ userId }: { userId: number }) {
    scope?.setUser({ id: `${userId}` });
  },

  setTags(tags?: Record<string, unknown> | null) {
    if (tags) scope?.setTags(tags);
  },

  captureException(error: unknown) {
    scope?.captureException(error);
  },

  captureMessage(message: string) {
    scope?.captureMessage(message);
  },
};
