import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { text } from 'node:stream/consumers';
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { WebSocket } from 'ws';

// Lets the SDK reach real servers from a test. Its clients take the adapter over when they are made,
// so a test imports this file before the SDK.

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

axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  const { method, signal, data } = config;
  const options = { method, signal, headers: config.headers.toJSON() };
  const answer = await send(axios.getUri(config), options, data);
  const { statusCode: status = 0 } = answer;
  const reply = { status, data: await text(answer), statusText: '', headers: {}, config };
  if (config.validateStatus?.(status)) return reply;
  throw new AxiosError(`status ${status}`, AxiosError.ERR_BAD_RESPONSE, config, null, reply);
};
globalThis.WebSocket = WebSocket as never;
