const cookies: Record<string, string> = {};

export const readCookies = async () => cookies;

export function setCookie(name: string, value: string) {
  cookies[name] = value;
}
