import { request } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { meanwhile } from '../time';
import { cookieHeader } from './cookies';

/** Node's own fetch keeps timers for each answer, which never end while the soak moves the time. */
async function answerTo(address: string, options: RequestInit): Promise<Response> {
  const headers = new Headers(options.headers);
  if (!headers.has('cookie')) headers.set('cookie', cookieHeader());
  const sent = new Response(options.body);
  // Only the one who packs a form knows what stands between its parts.
  if (options.body instanceof FormData) {
    headers.set('content-type', sent.headers.get('content-type') ?? '');
  }
  const bytes = Buffer.from(await sent.arrayBuffer());
  return new Promise((resolve, reject) => {
    const asked = request(
      address,
      { method: options.method, headers: Object.fromEntries(headers) },
      async (answer) => {
        const fields = Object.entries(answer.headers).map(([name, value]) => [name, `${value}`]);
        const body = await buffer(answer);
        resolve(
          new Response(body.length ? body : null, {
            status: answer.statusCode,
            headers: Object.fromEntries(fields),
          }),
        );
      },
    );
    asked.on('error', reject);
    asked.end(bytes);
  });
}

// A phone sends its cookies by itself; the log is not kept.
globalThis.fetch = ((address: string, options: RequestInit) =>
  address.endsWith('/logsHandler')
    ? Promise.resolve(new Response('{}'))
    : meanwhile(answerTo(address, options))) as typeof fetch;
