import type { ServerResponse } from 'node:http';

export const sessionCookie = 'zp-session-id';
export const deviceCookie = 'zp-device-id';

export function readCookies(header: string | undefined): Map<string, string> {
  const cookies = new Map<string, string>();
  for (const pair of header?.split(';') ?? []) {
    const [name = '', ...value] = pair.trim().split('=');
    cookies.set(name, value.join('='));
  }
  return cookies;
}

const cookieLifetime = 30 * 24 * 3600;

/** The page may read these cookies: the app hands them to the servers that it reaches by socket. */
export function setCookie(response: ServerResponse, name: string, value: string | undefined) {
  const age = value === undefined ? 0 : cookieLifetime;
  const text = `${name}=${encodeURIComponent(value ?? '')}; Path=/; SameSite=Lax; Max-Age=${age}`;
  response.appendHeader('set-cookie', text);
}
