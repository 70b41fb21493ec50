import type { ServerResponse } from 'node:http';

const heartbeatMs = 20_000;

/** Keeps a reply open and writes to it whatever comes, until the reader goes. */
export function openEventStream(
  response: ServerResponse,
  follow: (write: (value: unknown) => void) => () => void,
) {
  response.writeHead(200, {
    'content-type': 'text/event-stream',
    'cache-control': 'no-store',
  });
  response.write(': open\n\n');
  const heartbeat = setInterval(() => response.write(': still here\n\n'), heartbeatMs);
  const unfollow = follow((value) => response.write(`data: ${JSON.stringify(value)}\n\n`));
  response.on('close', () => {
    clearInterval(heartbeat);
    unfollow();
  });
}
