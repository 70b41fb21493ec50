import { createSessionCookies } from '@/foundation/sessionCookies';
import { buildConfig } from '@/platform/build';

export const { session: AppCookies, read: AppCookieManager } = createSessionCookies(
  () => buildConfig.hosts.api,
);
