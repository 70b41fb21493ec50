/*
 * Carries out React Native's network calls with Node's http client, so that code under test can
 * talk to running servers. Requests go out with the cookies of one shared object, and what the
 * answers set is written back into it. Results return as events, in the order response, data,
 * completion; the body itself waits in a map until the file reader asks for it by blob id.
 */
import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { text } from 'node:stream/consumers';
import { createGunzip } from 'node:zlib';

type Cookies = Record<string, string>;

export const cookieHeader = (cookies: Cookies): string =>
  Object.entries(cookies)
    .map((pair) => pair.join('='))
    .join('; ');

export async function send(
  url: string,
  options: object,
  cookies: Cookies,
  body?: string,
): Promise<IncomingMessage> {
  const question = request(url, options).setHeader('cookie', cookieHeader(cookies));
  // Resolves once the headers are in, with the body still to be read. A connection error rejects,
  // as once listens for 'error' too.
  const [answer] = await once(question.end(body), 'response');
  return answer;
}

function newCookies({ headers }: IncomingMessage): Cookies {
  // Keeps name and value and drops the attributes: 'id=abc; Path=/' gives id and abc.
  const pairs = (headers['set-cookie'] ?? []).map((cookie) => /^([^=]+)=([^;]*)/.exec(cookie));
  return Object.fromEntries(pairs.map((pair) => [pair?.[1], pair?.[2]]));
}

/** Gives the cookies of a player who has signed in to a sandbox before. */
export const signIn = async (page: string, mobile: string): Promise<Cookies> =>
  newCookies(await send(`${page}/sign-in?mobile=${mobile}`, {}, {}));

/**
 * What React Native's requests have below them on a phone: modules that reach real servers, and keep and send
 * cookies by themselves.
 */
export function nativeRequests(cookies: Cookies, emit: (event: string, news: unknown[]) => void) {
  const contents = new Map<string, string>();

  async function sendRequest(
    method: string,
    url: string,
    id: number,
    headers: [name: string, value: string][],
    body: { string?: string },
  ): Promise<void> {
    try {
      const options = { method, headers: Object.fromEntries(headers) };
      const answer = await send(url, options, cookies, body.string);
      // Changes the caller's object in place, so later requests and other holders of it see the
      // new cookies.
      Object.assign(cookies, newCookies(answer));
      emit('didReceiveNetworkResponse', [id, answer.statusCode, answer.headers, url]);
      const isPacked = answer.headers['content-encoding'] === 'gzip';
      const content = await text(isPacked ? answer.pipe(createGunzip()) : answer);
      // Stored before the data event, whose listener may ask for the text straight away.
      contents.set(`${id}`, content);
      const blob = { blobId: `${id}`, offset: 0, size: content.length };
      emit('didReceiveNetworkData', [id, blob]);
      emit('didCompleteNetworkResponse', [id, '', false]);
    } catch (error) {
      // A failure becomes a completion event with the error's text, and the promise still
      // resolves.
      emit('didCompleteNetworkResponse', [id, `${error}`, false]);
    }
  }

  return {
    Networking: { sendRequest },
    FileReaderModule: { readAsText: async (blob: { blobId: string }) => contents.get(blob.blobId) },
  };
}
