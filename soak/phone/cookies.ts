const cookies: Record<string, string> = {};

export const readCookies = async () => cookies;

export function setCookie(name: string, value: string) {
  cookies[name] = value;
}

/** What goes along with a request that is sent now. */
export const cookieHeader = (): string =>
  Object.entries(cookies)
    .map((pair) => pair.join('='))
    .join('; ');

/** Keeps what came along with an answer. */
export function takeCookies({ headers }: Response) {
  for (const [, name = '', value = ''] of (headers.get('set-cookie') ?? '').matchAll(
    /(?:^|,)([\w-]+)=([^;]*)/g,
  )) {
    setCookie(name, value);
  }
}
