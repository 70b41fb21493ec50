import { test as base } from '@playwright/test';
import { startSandbox } from '../sandbox/main';
import { serveApp } from '../scripts/appServer';
import { buildBundle } from '../scripts/bundle';
import { hostsFor } from '../scripts/hosts';
import type { Flavour } from '../scripts/options';

interface World {
  /** Opens the app against a sandbox of its own, in a named situation. */
  start(situation: string, options?: { flavour?: Flavour }): Promise<Sandbox>;
}

export interface Sandbox {
  app: string;
  /** Turns one of the sandbox's switches, as its page documents them. */
  turn(name: string, values?: Record<string, unknown>): Promise<unknown>;
  /** Reads what the sandbox recorded. */
  read<T>(path: string): Promise<T>;
}

const firstPort = 7000;
const portsEach = 20;

export const test = base.extend<{ world: World }>({
  world: async ({ page }, use, { parallelIndex }) => {
    const port = firstPort + parallelIndex * portsEach;
    const closing: (() => Promise<unknown>)[] = [];

    await use({
      async start(situation, { flavour = 'cash' } = {}) {
        const folder = await buildBundle('web');
        const sandbox = await startSandbox({ port, situation, flavour });
        closing.push(() => sandbox.stop());
        const server = await serveApp({ port, flavour, from: { folder } });
        closing.push(async () => {
          server.closeAllConnections();
          server.close();
        });
        const hosts = hostsFor(port);
        await page.goto(hosts.app);
        return {
          app: hosts.app,
          turn: async (name, values = {}) => {
            const reply = await fetch(`${hosts.page}/switches/${name}`, {
              method: 'POST',
              headers: { 'content-type': 'application/json' },
              body: JSON.stringify(values),
            });
            if (!reply.ok) throw new Error(`The switch "${name}" answered ${reply.status}`);
            return reply.json();
          },
          read: async (path) => (await fetch(`${hosts.page}/${path}`)).json(),
        };
      },
    });

    for (const close of closing.reverse()) await close();
  },
});

export { expect } from '@playwright/test';
