import { buildConfig } from '@/platform/build';
import { readCookies } from '@/platform/cookies';
import { REQUEST_HEADERS } from '../api/headers';

/** The login as the API host's cookies hold it. Everybody who keeps this record sees new values. */
export const AppCookies = { deviceId: '', sessionId: '' };

const cookieNames = {
  deviceId: REQUEST_HEADERS.deviceId,
  sessionId: REQUEST_HEADERS.sessionId,
} as const;

/** Reads the cookies again, or, asked for one value, only while that is unknown. Never fails. */
export async function AppCookieManager(): Promise<typeof AppCookies>;
export async function AppCookieManager(key: keyof typeof AppCookies): Promise<string>;
export async function AppCookieManager(key?: keyof typeof AppCookies) {
  if (key && AppCookies[key]) return AppCookies[key];
  try {
    const cookies = await readCookies(buildConfig.hosts.api);
    for (const field of ['deviceId', 'sessionId'] as const) {
      AppCookies[field] = cookies[cookieNames[field]] ?? AppCookies[field];
    }
  } catch {
    // What was known stays; the server refuses a session that is over.
  }
  return key ? AppCookies[key] : AppCookies;
}
