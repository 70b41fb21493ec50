/*
 * Runs the sandbox servers as a child process on a borrowed port and signs a player in, so a test
 * gets ready endpoints and filled cookies. Whoever starts it must call stop, which ends the
 * process and returns the port.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { hostsFor } from '../../scripts/hosts';
import { borrowPorts } from '../../scripts/ports';
import { signIn } from './nativeRequests';
import { cookies } from './network';

async function startServers(situation: string, port: number) {
  const options = ['--port', `${port}`, '--situation', situation];
  const words = ['--import', 'tsx', 'sandbox/main.ts', ...options];
  const servers = spawn(process.execPath, words, { stdio: ['ignore', 'pipe', 'inherit'] });
  const ended = once(servers, 'exit');
  // The first output counts as the sign of being up; an exit before that gives false.
  const isUp = await Promise.race([once(servers.stdout, 'data'), ended.then(() => false)]);
  if (!isUp) throw new Error('The sandbox does not start');
  return { servers, ended };
}

/** Starts the sandbox in a process of its own, with its returning player signed in. */
export async function startSandbox(mobile = '9000000001', situation = 'returning-player') {
  const { port, giveBack } = await borrowPorts();
  const { servers, ended } = await startServers(situation, port);
  const hosts = hostsFor(port);
  Object.assign(cookies, await signIn(hosts.page, mobile));
  return {
    hosts,
    endpoints: {
      APP_ENV: 'development',
      REST_API: hosts.api,
      STATIC_API: hosts.static,
      CDN_BASE_URL: hosts.cdn,
      LOGS_API: hosts.log,
      WS_API: hosts.lobbyFeed.replace('http', 'ws'),
    },
    async stop() {
      servers.kill();
      // The port is given back after the exit, when the process can no longer hold it.
      await ended;
      giveBack();
    },
  };
}
