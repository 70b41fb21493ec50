import { meanwhile } from '../time';
import { readCookies } from './cookies';

const send = globalThis.fetch;

async function answerTo(address: string, options: RequestInit): Promise<Response> {
  const cookies = Object.entries(await readCookies()).map((pair) => pair.join('='));
  const headers = new Headers(options.headers);
  headers.set('cookie', cookies.join('; '));
  const answer = await send(address, { ...options, headers });
  return new Response(await answer.text(), answer);
}

// A phone sends its cookies by itself; the log is not kept.
globalThis.fetch = ((address: string, options: RequestInit) =>
  address.endsWith('/logsHandler')
    ? Promise.resolve(new Response('{}'))
    : meanwhile(answerTo(address, options))) as typeof fetch;
