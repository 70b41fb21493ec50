import CookieManager, { type Cookie } from '@preeternal/react-native-cookie-manager';

/** The cookies that the phone would send to this origin, by name. */
export async function readCookies(origin: string): Promise<Record<string, string>> {
  const cookies = Object.values(await CookieManager.get(origin));
  return Object.fromEntries(cookies.map(({ name, value }) => [name, value]));
}

/** As the server would set it again. */
const toHeader = ({ name, value, path, domain, expires, ...limits }: Cookie): string =>
  [
    `${name}=${value}`,
    `Path=${path}`,
    // One that is for a single host names none.
    domain?.startsWith('.') && `Domain=${domain}`,
    expires && `Expires=${new Date(expires).toUTCString()}`,
    limits.secure && 'Secure',
    limits.httpOnly && 'HttpOnly',
    limits.sameSite && `SameSite=${limits.sameSite}`,
  ]
    .filter(Boolean)
    .join('; ');

/**
 * Also those of other sites that were shown inside the app, where a player may have signed in. What one
 * origin has set may stay.
 */
export async function forgetCookies(keptOrigin = ''): Promise<void> {
  const kept = keptOrigin ? Object.values(await CookieManager.get(keptOrigin)) : [];
  // Old phones don't tell how far a cookie reaches: the server could not replace what is put back.
  if (kept.some(({ path }) => !path)) return;
  await CookieManager.clearAll();
  for (const cookie of kept) await CookieManager.setFromResponse(keptOrigin, toHeader(cookie));
}
