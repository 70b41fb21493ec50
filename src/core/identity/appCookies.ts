/*
 * Binds the kept session cookies to the API host and reports a failure to the crash service.
 */
import { createSessionCookies } from '@/foundation/sessionCookies';
import { buildConfig } from '@/platform/build';
import { crashScope } from '@/platform/crashService';

export const { session: AppCookies, read: AppCookieManager } = createSessionCookies(
  () => buildConfig.hosts.api,
  () => crashScope.captureException(new Error('fetch/set cookies failed')),
);
