import CookieManager from '@preeternal/react-native-cookie-manager';

/** The cookies that the phone would send to this origin, by name. */
export async function readCookies(origin: string): Promise<Record<string, string>> {
  const cookies = Object.values(await CookieManager.get(origin));
  return Object.fromEntries(cookies.map(({ name, value }) => [name, value]));
}

/** Also those of other sites that were shown inside the app, where a player may have signed in. */
export async function forgetCookies(): Promise<void> {
  await CookieManager.clearAll();
}
