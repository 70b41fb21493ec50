import { readCookies } from '@/platform/cookies';
import { ENDPOINT } from './config/endpoints';
import { REQUEST_HEADERS } from './constants/host';

/** What names the player's session to the lobby feed and to the game servers. */
export const SDKCookies = { deviceId: '', sessionId: '' };
type CookieField = keyof typeof SDKCookies;

/**
 * Reads the session's cookies of the API host and gives one of them or all. A known value that is
 * asked for by name is given at once. A cookie that is missing leaves what was known.
 */
export function SDKCookieManager(): Promise<typeof SDKCookies>;
export function SDKCookieManager(field: CookieField): Promise<string>;
export async function SDKCookieManager(field?: CookieField) {
  if (field && SDKCookies[field]) return SDKCookies[field];
  const cookies = await readCookies(ENDPOINT.REST_API).catch(
    (): Partial<Record<string, string>> => ({}),
  );
  SDKCookies.deviceId = cookies[REQUEST_HEADERS.deviceId] ?? SDKCookies.deviceId;
  SDKCookies.sessionId = cookies[REQUEST_HEADERS.sessionId] ?? SDKCookies.sessionId;
  return field ? SDKCookies[field] : SDKCookies;
}
