import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import type { EngineMemory } from '../soak/measureMemory';
import type { PushTimes } from '../soak/measurePushes';
import type { Figure } from './figure';
import { median } from './statistics';

const inMilliseconds = (time: number) => `${time.toFixed(3)} ms`;
const inKilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;

export async function measurePushes(): Promise<Figure[]> {
  const times = await measure<PushTimes>('measurePushes');
  return [
    {
      name: 'Push, from the socket to the store',
      value: `${inMilliseconds(times.median)}, one of a hundred ${inMilliseconds(times.worstOfHundred)}`,
      yardstick: `target 0.25 ms; the same ${times.pushes} pushes into a bare store ${inMilliseconds(times.bareMedian)}`,
    },
  ];
}

/** Three games apart from each other, since no moment of a game is quite like another. */
export async function measureMemory(): Promise<Figure[]> {
  const seeds = ['1', '2', '3'];
  const games = await Promise.all(
    seeds.map((seed) => measure<EngineMemory>('measureMemory', seed)),
  );
  const after = (deals: number) => inKilobytes(median(games.map((memory) => memory[deals] ?? 0)));
  return [
    {
      name: 'Memory of the engine after 1,000 deals',
      value: after(1000),
      yardstick: `after 100 deals ${after(100)}, target within 10 %`,
    },
  ];
}

/**
 * The engine runs without a phone, in a process of its own with stand-ins for the platform. The store
 * leaves out the checks that it makes for developers, as in the app that players have.
 */
async function measure<Result>(script: string, ...values: string[]): Promise<Result> {
  const { stdout } = await promisify(execFile)(
    process.execPath,
    ['--import', 'tsx', `soak/${script}.ts`, ...values],
    {
      env: {
        ...process.env,
        NODE_ENV: 'production',
        TSX_TSCONFIG_PATH: 'soak/tsconfig.json',
      },
    },
  );
  return JSON.parse(stdout);
}
