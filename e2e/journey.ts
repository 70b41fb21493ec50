import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { test as base } from '@playwright/test';
import { toPaise } from '../money';
import { hostsFor } from '../scripts/hosts';
import type { Flavour } from '../scripts/options';
import { borrowPorts } from '../scripts/ports';
import { keepPlayersPace } from './playersPace';

interface World {
  /** Opens the app against a sandbox of its own, in a named situation; as a player, if one is named. */
  start(
    situation: string,
    options?: { flavour?: Flavour; mobile?: string; hasEvent?: boolean },
  ): Promise<Sandbox>;
}

export interface Sandbox {
  app: string;
  page: string;
  /** Turns one of the sandbox's switches, as its page documents them. */
  turn(name: string, values?: Record<string, unknown>): Promise<unknown>;
  /** Reads what the sandbox recorded. */
  read<T>(path: string): Promise<T>;
}

type Purses = Record<'deposits' | 'winnings' | 'bonus' | 'chips', number>;

/** In rupees, as the ledger holds them. */
export async function pursesOf({ read }: Sandbox, mobile: string): Promise<Purses> {
  const players = await read<{ mobile: string; purses: Purses }[]>('players');
  const player = players.find((each) => each.mobile === mobile);
  if (!player) throw new Error(`${mobile} has no account`);
  return player.purses;
}

/** What a player could withdraw or play with, in paise. */
export async function cashOf(sandbox: Sandbox, mobile: string): Promise<number> {
  const { deposits, winnings } = await pursesOf(sandbox, mobile);
  return toPaise(deposits) + toPaise(winnings);
}

/** Starts the app with its sandbox, as `npm start` does, and returns the function that ends both. */
async function serve(options: Record<string, string | number>): Promise<() => Promise<unknown>> {
  const args = Object.entries(options).flatMap(([name, value]) => [`--${name}`, `${value}`]);
  const server = spawn(process.execPath, ['--import', 'tsx', 'scripts/serve.ts', ...args], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const ended = once(server, 'exit');
  let output = '';
  while (!output.includes('The app:')) {
    const [text] = await Promise.race([once(server.stdout, 'data'), ended]);
    if (server.exitCode !== null) throw new Error(`The sandbox did not start:\n${output}`);
    output += text;
  }
  return () => {
    server.kill();
    return ended;
  };
}

/** Journeys are played by several processes side by side, each of which keeps its ports to the end. */
let ports: ReturnType<typeof borrowPorts> | undefined;

export const test = base.extend<{ world: World }>({
  world: async ({ page }, use) => {
    keepPlayersPace(page);
    const rate = Number(process.env.SLOWDOWN ?? 1);
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate });

    ports ??= borrowPorts();
    const { port } = await ports;
    let stop: () => Promise<unknown> = async () => {};

    await use({
      async start(situation, { flavour = 'cash', mobile, hasEvent = false } = {}) {
        stop = await serve({ port, situation, flavour });
        const hosts = hostsFor(port);
        const turn: Sandbox['turn'] = async (name, values = {}) => {
          const reply = await fetch(`${hosts.page}/switches/${name}`, {
            method: 'POST',
            headers: { 'content-type': 'application/json' },
            body: JSON.stringify(values),
          });
          if (!reply.ok) throw new Error(`The switch "${name}" answered ${reply.status}`);
          return reply.json();
        };
        // Other journeys find the same offers on every day of the week.
        if (!hasEvent) {
          await turn('configuration', { record: 'event', fields: { wowState: 'noWow' } });
        }
        // Whoever plays on a slow machine needs longer for a move.
        await turn('leisure', { times: 20 });
        await page.goto(mobile ? `${hosts.page}/sign-in?mobile=${mobile}` : hosts.app);
        return {
          app: hosts.app,
          page: hosts.page,
          turn,
          read: async (path) => (await fetch(`${hosts.page}/${path}`)).json(),
        };
      },
    });

    await stop();
  },
});

export { expect } from '@playwright/test';
