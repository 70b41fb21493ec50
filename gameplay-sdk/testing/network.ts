import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { text } from 'node:stream/consumers';
import { WebSocket } from 'ws';

// Lets the SDK reach real servers from a test, with the cookies that a phone would send by itself.

export const cookies: Record<string, string> = {};

/** What a phone would read from its cookie store. */
export const readCookies = async () => cookies;

export async function send(url: string, options: object, body?: string): Promise<IncomingMessage> {
  const cookie = Object.entries(cookies).map((pair) => pair.join('='));
  const question = request(url, options).setHeader('cookie', cookie.join('; '));
  question.end(body);
  const [answer] = await once(question, 'response');
  return answer;
}

async function fetchWithCookies(address: string, options: RequestInit) {
  const headers = Object.fromEntries(options.headers as Headers);
  const answer = await send(address, { ...options, headers }, options.body as string | undefined);
  return { status: answer.statusCode, text: () => text(answer) };
}

globalThis.fetch = fetchWithCookies as never;
globalThis.WebSocket = WebSocket as never;
