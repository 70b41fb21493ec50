import { spawn } from 'node:child_process';
import { randomInt } from 'node:crypto';
import { once } from 'node:events';
import { cookies, send } from './network';

/** Another test's sandbox may have the same ports: then it tries others. */
async function startServers(tries = 3) {
  const port = randomInt(1000, 2900) * 20;
  const words = ['--import', 'tsx', 'sandbox/main.ts', '--port', `${port}`];
  const servers = spawn(process.execPath, words, { stdio: ['ignore', 'pipe', 'ignore'] });
  const ended = once(servers, 'exit');
  const isUp = await Promise.race([once(servers.stdout, 'data'), ended.then(() => false)]);
  if (isUp) return { port, servers, ended };
  if (tries === 1) throw new Error('The sandbox does not start');
  return startServers(tries - 1);
}

/** Starts the sandbox in a process of its own, with its returning player signed in. */
export async function startSandbox(mobile = '9000000001') {
  const { port, servers, ended } = await startServers();
  const at = (place: number, protocol = 'http') => `${protocol}://localhost:${port + place}`;
  const { headers } = await send(`${at(9)}/sign-in?mobile=${mobile}`, {});
  for (const cookie of headers['set-cookie'] ?? []) {
    const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
    cookies[name] = value;
  }
  return {
    endpoints: {
      APP_ENV: 'development',
      REST_API: at(1),
      STATIC_API: at(2),
      CDN_BASE_URL: at(3),
      LOGS_API: at(4),
      WS_API: at(6, 'ws'),
    },
    async stop() {
      servers.kill();
      await ended;
    },
  };
}
