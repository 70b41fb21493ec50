/**
 * A page sees the cookies of its own host name alone, whatever the port: the servers share it.
 * Cookies that only servers may read are missing here.
 */
export async function readCookies(_origin: string): Promise<Record<string, string>> {
  const pairs = document.cookie.split('; ').filter(Boolean).map(toPair);
  return Object.fromEntries(pairs);
}

/** What other sites remember is a matter between them and the browser's owner. */
export const forgetCookies = async (): Promise<void> => {};

function toPair(text: string): [name: string, value: string] {
  const at = text.indexOf('=');
  return [text.slice(0, at), text.slice(at + 1)];
}
